/*
 * Checks side bar, shortcut, feed present and rating on a headless host, with the screens started
 * anew for each test. `gain` repeats an act three times and returns the diamonds won, so that a
 * second payment shows as a wrong sum. Methods of the platform are replaced by ones that answer at
 * once.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { engine } from '@/engine';
import { CacheUtils } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { Platform, PlatformManager, PlatformSetting, SdkMgr } from '@/platform';
import { UIID } from '@/player';
import { openScreen, startScreens, type TestScreens } from '../testing/openScreens';
import type { UIDesktop } from './UIDesktop';
import type { UIExclusive } from './UIExclusive';
import type { UIScore } from './UIScore';
import type { UISideBoard } from './UISideBoard';

const DAY = 86_400;
/**
 * Read before a test changes it. The setting is static and would otherwise carry over into the
 * next test.
 */
const usual = PlatformSetting.currentPlatform;

let test: TestScreens;
const diamonds = () => test.player.getUserData().getDiamondNum();

beforeEach(async () => {
  test = await startScreens({ seed: 5 });
});
afterEach(() => {
  PlatformSetting.currentPlatform = usual;
});

async function gain(act: () => void): Promise<number> {
  const before = diamonds();
  for (let i = 0; i < 3; i++) act();
  // Pay that arrives a little after the tap is counted too.
  await runHeadless(0.5);
  return diamonds() - before;
}

it.each([
  [Platform.BYTEDANCE, [true, false, false]],
  [Platform.BiliBili, [true, false, true]],
])('the side bar pays once, on BiliBili once a day: %s', async (platform, expected) => {
  PlatformSetting.currentPlatform = platform;
  SdkMgr.getInstance().isFromBroadside = () => true;
  const paid: boolean[] = [];
  // Two openings on the same day and one 86,400 seconds later: the second must pay nothing, the
  // third pays where the present is daily.
  for (const wait of [0, 0, DAY]) {
    engine.host.advance?.(wait);
    const screen = await openScreen<UISideBoard>(UIID.UISideBoard);
    paid.push((await gain(() => screen.btnReward.emit('click'))) > 0);
    if (screen.isValid) screen.closeUI();
    await runHeadless(0.5);
  }
  expect(paid).toEqual(expected);
});

it('a shortcut pays once', async () => {
  PlatformSetting.currentPlatform = Platform.BYTEDANCE;
  PlatformManager.getInstance().addShortcut = (_data, answer) => answer?.('桌面图标添加成功');
  const screen = await openScreen<UIDesktop>(UIID.UIDesktop);
  const { labNum } = screen;
  // The label must promise what is paid: a gain of 50 has to read `x50`.
  expect(`x${await gain(() => screen.btnGo.emit('click'))}`).toBe(labNum.text);
});

it('the present of the feed is paid once, also when the screen closes at once', async () => {
  let closed = 0;
  const screen = await openScreen<UIExclusive>(UIID.UIExclusive, () => closed++);
  // Three clicks, each with a closing right after it, may bring one present and one call of the
  // callback.
  const paid = await gain(() => {
    screen.btnGet.emit('click');
    screen.closeUI();
  });
  expect([paid, closed]).toEqual([screen.num, 1]);
});

it('good ratings lead to the store, others are thanked for; each closes the screen', async () => {
  let visits = 0;
  SdkMgr.getInstance().score = () => void visits++;
  // These are indexes: 4 is the fifth star, 1 the second. The counts run on, so the second round
  // still sees the store visit of the first.
  for (const [star, expected] of [
    [4, [1, 0]],
    [1, [1, 1]],
  ] as const) {
    const screen = await openScreen<UIScore>(UIID.UIScore);
    screen.scoreLayout.children[star]!.emit('touchend');
    await runHeadless(2);
    expect([visits, test.tips.length]).toEqual(expected);
    expect(screen.isValid).toBe(false);
    expect(CacheUtils.getData('score')).toBe('1');
  }
});
