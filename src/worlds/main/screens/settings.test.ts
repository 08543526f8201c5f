/*
 * Opens the settings screen on different platforms and checks what it shows, what it keeps and
 * what it sets off: volumes, vibration, gift codes, wiping the save and changing the language. The
 * tests press the real buttons and then look at the managers, the recorded tips or the storage
 * behind them. The clock, the storage and the gift table are handed in where a result depends on
 * them.
 */
import { afterEach, describe, expect, it } from 'vitest';
import { engine, Label, type Node, type Slider } from '@/engine';
import { AudioMgr, CacheUtils, LanguageMgr, LanguageType, services, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { Platform, PlatformSetting } from '@/platform';
import { DataMgr, UIID } from '@/player';
import { openHome } from '../testing/openHome';
import { openScreen, startScreens, type TestScreens } from '../testing/openScreens';
import type { UIselectLang } from './UIselectLang';
import type { UIVentrelSet } from './UIVentrelSet';

const { GOOGLE, EDITOR, WEB_LINK, BYTEDANCE, WECHAT, ANDROID_233 } = Platform;
const open = (...params: unknown[]) => openScreen<UIVentrelSet>(UIID.UIVentrelSet, ...params);
/**
 * Setting progress and then emitting 'slide' stands for a drag; the event is what the screen is
 * expected to answer to.
 */
const slide = (slider: Slider, progress: number) => {
  slider.progress = progress;
  slider.node.emit('slide', slider);
};

afterEach(() => {
  // The platform is a static value that outlives a test, so it is put back first, before the
  // expect that may throw. That expect makes a test fail for errors the engine collected, even
  // when its own checks passed.
  PlatformSetting.currentPlatform = GOOGLE;
  expect(engine.errors).toEqual([]);
});

// Only the Google build has the short version text, such as lv1_A; on the other platforms
// something more stands between the level and the final letter.
it.each([
  [GOOGLE, ['language'], /^lv\d+_[A-D]$/],
  [EDITOR, ['language'], /^lv\d+_.*_[A-D]$/],
  [WEB_LINK, ['code', 'wipe'], /^lv\d+_.*_[A-D]$/],
  [BYTEDANCE, ['code', 'wipe'], /^lv\d+_.*_[A-D]$/],
  [WECHAT, ['wipe'], /^lv\d+_.*_[A-D]$/],
  [ANDROID_233, [], /^lv\d+_.*_[A-D]$/],
])('offers on %s what its host allows: %j', async (platform, expected, version) => {
  await startScreens();
  PlatformSetting.currentPlatform = platform;
  const screen = await open();
  const rows = {
    language: screen.btnChangeLang!.parent!.active,
    code: screen.btnExchange.parent!.active,
    wipe: screen.btnCleardata.active,
  };
  // Turns the flags into the names of the visible rows. They come in the order of the object
  // above, so the expected lists must keep the order language, code, wipe.
  expect(Object.entries(rows).flatMap(([row, isShown]) => (isShown ? row : []))).toEqual(expected);
  expect(screen.version.text).toMatch(version);
});

it('applies and keeps volumes and vibration at once, and lets the player hear the effects', async () => {
  await startScreens();
  const screen = await open();
  const audio = AudioMgr.getInstance();
  let samples = 0;
  audio.playAudioButtonClicked = () => void samples++;
  slide(screen.musicSlider, 0.25);
  expect([audio.getMusicVolume(), samples]).toEqual([0.25, 0]);
  // Four steps of one drag make two sounds, not four, while the music slider makes none: a drag
  // must not set off a click for each small move.
  for (const progress of [0.99, 0.98, 0.7, 0.5]) slide(screen.effectSlider, progress);
  expect([audio.getEffectVolume(), samples]).toEqual([0.5, 2]);

  const look = () => ['qx_sz_k', 'qx_sz_hd'].map((name) => screen.btnShark.getChildByName(name)!);
  // Three signs of one setting that have to change together: the stored value, the visible mark
  // and the position, which goes from -35 when on to 35 when off.
  const shake = () => [CacheUtils.canPlayShock(), look()[0]!.active, look()[1]!.x];
  expect(shake()).toEqual([true, true, -35]);
  screen.btnShark.emit('click');
  expect(shake()).toEqual([false, false, 35]);

  screen.btnClose.emit('click');
  await runHeadless(0.5);
  // A newly opened screen has to take its sliders and switch from what was kept, not from
  // defaults.
  const again = await open();
  const fills = [again.musicSlider, again.effectSlider].map(({ fill }) => fill!.fillRange);
  expect([fills, again.btnShark.getChildByName('qx_sz_hd')!.x]).toEqual([[0.25, 0.5], 35]);
});

it('goes on with what opened it when it is gone', async () => {
  await startScreens();
  let calls = 0;
  // The first parameter fills the code field. The second is called once the screen has gone, not
  // at the click, so that whatever follows does not start behind a closing screen.
  const screen = await open('HELLO', () => calls++);
  expect([screen.editInput.text, calls]).toEqual(['HELLO', 0]);
  screen.btnClose.emit('click');
  expect(calls).toBe(0);
  await runHeadless(0.5);
  expect(calls).toBe(1);
});

describe('gift codes', () => {
  const DAY = 86_400_000;
  const now = Date.UTC(2025, 5, 15, 12);
  // Counts whole days from the fixed clock and keeps only the day part: -5 gives the 10th, as now
  // is noon on the 15th.
  const date = (days: number) => new Date(now + days * DAY).toISOString().slice(0, 10);
  // A null leaves that end of the period open by writing an empty text; exchange_time is how often
  // one player may redeem the code.
  const gift = (gift_num: string, begin: number | null, end: number | null, exchange_time = 1) => ({
    id: 1,
    gift_num,
    gift_name: `gift ${gift_num}`,
    begin_time: begin === null ? '' : date(begin),
    end_time: end === null ? '' : date(end),
    exchange_time,
    rewards: [
      [1002, 500],
      [1003, 20],
      [1001, 9],
    ] as [number, number][],
  });
  // SOON has not begun and has also ended already, yet the refusal expected for it is the one for
  // a code that is not available yet. The start is therefore checked before the end. LATE has no
  // start and reaches the check for the end.
  const gifts = [gift('OPEN', -5, 5), gift('Always', null, null, 2), gift('SOON', 3, -3), gift('LATE', null, -3)];

  async function redeem(...codes: string[]): Promise<TestScreens> {
    const test = await startScreens({ now });
    // Replaces the gift table alone, before the screen opens; the other tables stay as they were
    // loaded.
    Object.assign(DataMgr.getInstance().getData(), { giftCfg: gifts });
    const screen = await open();
    for (const code of codes) {
      screen.editInput.text = code;
      screen.btnExchange.emit('click');
    }
    return test;
  }

  // Spaces around a code and its case do not matter, and the spellings share one count: the third
  // try of "Always" is refused although each was typed differently. The last column is the number
  // of successful tries, so two of them must leave 2 × 500 = 1000 gold and 40 diamonds.
  it.each([
    [[''], ['礼包码不能为空'], 0],
    [['nothing'], ['礼包码不存在'], 0],
    [['SOON'], ['礼包码暂不可用'], 0],
    [['LATE'], ['礼包码已过期'], 0],
    [['OPEN', 'open'], ['gift OPEN', '礼包码已达到最大领取次数'], 1],
    [[' always ', 'ALWAYS', 'Always'], ['gift Always', 'gift Always', '礼包码已达到最大领取次数'], 2],
  ])('%j: %j', async (codes, tips, gained) => {
    const test = await redeem(...codes);
    const user = test.player.getUserData();
    expect([test.tips, user.getGoldNum(), user.getDiamondNum()]).toEqual([tips, 500 * gained, 20 * gained]);
  });
});

it('deletes the save only after a question', async () => {
  const storage = new Map<string, string>();
  const { player } = await startScreens({ storage });
  PlatformSetting.currentPlatform = WEB_LINK;
  player.getUserData().addGoldNum(5);
  CacheUtils.flush();
  let restarts = 0;
  // Counts instead of restarting, so the test can go on and look at the storage afterwards.
  services.platform.restart = () => restarts++;
  const screen = await open();
  const shown = () => [screen.ndPage.active, screen.ndWipe.active];
  screen.btnCleardata.emit('click');
  expect([shown(), restarts, storage.size > 0]).toEqual([[false, true], 0, true]);
  screen.btnKeep.emit('click');
  expect(shown()).toEqual([true, false]);
  screen.btnCleardata.emit('click');
  screen.btnWipe.emit('click');
  // What is still running must not write the old player back.
  player.getUserData().addGoldNum(5);
  CacheUtils.flush();
  expect([restarts, storage.size]).toEqual([1, 0]);
});

describe('another language', () => {
  /** Every text that is shown, but numbers and what stands in its own language anyway. */
  const texts = (node: Node): string[] => {
    // A hidden node takes its whole subtree out of the search, so untranslated texts in closed
    // parts do not count.
    if (!node.active) return [];
    const own = node.getComponent(Label)?.text ?? '';
    return [own, ...node.children.flatMap(texts)].filter((text) => /\p{Script=Han}/u.test(text));
  };

  it('is spoken at once by every open screen', async () => {
    const { player } = await openHome();
    await runHeadless(3);
    const settings = await open();
    settings.btnChangeLang!.emit('click');
    await runHeadless(0.5);
    const choice = UIMgr.getInstance().getUIById<UIselectLang>(UIID.UIselectLang)!;
    const marks = () => [choice.btnZhTR, choice.btnFzTR, choice.btnEnTR].map(({ active }) => active);
    expect(marks()).toEqual([true, false, false]);

    choice.btnEn.emit('click');
    expect(marks()).toEqual([false, false, true]);
    choice.closeUI();
    await runHeadless(0.5);
    expect(texts(UIMgr.getInstance().getUIRoot())).toEqual([]);
    expect(settings.btnChangeLang!.getComponentInChildren(Label)!.text).toBe('English');

    expect(player.getUserData().getLanguage()).toBe(LanguageType.en);
    settings.btnChangeLang!.emit('click');
    await runHeadless(0.5);
    UIMgr.getInstance().getUIById<UIselectLang>(UIID.UIselectLang)!.btnZh.emit('click');
    expect(LanguageMgr.getInstance().getCurrentLanguage()).toBe(LanguageType.zh);
    // Also guards the empty list above: the same search does find Chinese texts once the language
    // is back, so the list was not empty for want of anything to look at.
    expect(texts(UIMgr.getInstance().getUIRoot()).length).toBeGreaterThan(10);
  });
});
