/*
 * Checks that the result screen pays a battle's reward exactly once and then ends the battle with
 * the one fitting event. open() notes the reward as owed, listens to the four ending events and
 * opens the screen. The tests then play short series of taps and video results against it. What
 * counts is the player's gold and diamonds, the events seen and whether the screen has closed.
 */
import { expect, it } from 'vitest';
import { engine } from '@/engine';
import { EventMgr, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { BOSS, COPY, DAILY, LaneCtrl, LEVEL } from '@/lane';
import { Platform, PlatformSetting } from '@/platform';
import { EvoluEventName, UIID } from '@/player';
import { agePrice } from '../../shared/soldiers/growth';
import { EvoluGameCtrl } from '../battle/EvoluGameCtrl';
import { mainProfile } from '../mainProfile';
import { openScreen, startScreens, type TestScreens } from '../testing/openScreens';
import type { UIGameResult } from './UIGameResult';

const ENDS = [
  EvoluEventName.GameEnd,
  EvoluEventName.BossEnd,
  EvoluEventName.DungeonsEnd,
  EvoluEventName.DailyDungeonsEnd,
];

interface Test extends TestScreens {
  result: UIGameResult;
  /** The events that ended the battle, each with the gold that its listeners found. */
  ends: [string, number][];
}

async function open(gold: number, diamonds: number, isWin = true): Promise<Test> {
  const test = await startScreens();
  const ends: Test['ends'] = [];
  const user = test.player.getUserData();
  // Noted as owed before the screen opens, so that the test can later ask whether the debt is
  // gone.
  user.setOwed(gold, diamonds);
  // Each listener notes the gold at the moment of the event, which shows whether the payment came
  // first.
  for (const end of ENDS) EventMgr.getInstance().on(end, ends, () => ends.push([end, user.getGoldNum()]));
  return { ...test, ends, result: await openScreen(UIID.UIGameResult, gold, diamonds, isWin) };
}

type Step = (test: Test) => void;
const get: Step = ({ result }) => result.btnGet.emit('click');
const video: Step = ({ result }) => result.btnVideo.emit('click');
/**
 * Takes the latest video, because after a failure the next try asks for a new one.
 */
const watched: Step = ({ videos }) => videos.at(-1)!.watched();
const failed: Step = ({ videos }) => videos.at(-1)!.failed();

// The number says how many times the reward is paid: 2 when a video doubled it, 0 when nothing was
// taken.
it.each<[string, Step[], number]>([
  ['taken', [get], 1],
  ['taken by a hasty player', [get, get, video], 1],
  ['doubled', [video, watched], 2],
  ['tapped while the video plays', [video, get, video, watched], 2],
  ['taken after a video that failed', [video, failed, get], 1],
  ['doubled at the second try', [video, failed, video, watched, get], 2],
  ['left alone', [video, failed], 0],
])('pays once when it is %s', async (_, steps, times) => {
  const test = await open(40, 3);
  for (const step of steps) step(test);
  const user = test.player.getUserData();
  // Doubled, 40 gold and 3 diamonds become 80 and 6, however often the buttons were tapped.
  expect([user.getGoldNum(), user.getDiamondNum()]).toEqual([40 * times, 3 * times]);
  // The event must find the gold already paid, and must not come at all while the reward lies
  // untaken.
  expect(test.ends).toEqual(times ? [[EvoluEventName.GameEnd, 40 * times]] : []);
  await runHeadless(1);
  expect(UIMgr.getInstance().getUIShowNum(UIID.UIGameResult)).toBe(times ? 0 : 1);
  // The next start pays what was not taken, and nothing else.
  user.payOwed();
  // Taking the reward settles the debt, so payOwed() adds nothing then; left alone, it pays the
  // single reward, 40 and 3.
  expect([user.getGoldNum(), user.getDiamondNum()]).toEqual([40 * (times || 1), 3 * (times || 1)]);
  expect(engine.errors).toEqual([]);
});

it('is taken by itself on the testers’ build, unless somebody was quicker', async () => {
  // The platform is shared by all tests in this process, so it is put back even when an
  // expectation fails.
  const before = PlatformSetting.currentPlatform;
  try {
    const test = await startScreens();
    PlatformSetting.currentPlatform = Platform.WEB_LINK;
    const { player } = test;
    for (const isQuick of [false, true]) {
      // Each round starts with the automatic play switched on and its time at 0.
      player.autoInfo = { isopen: true, type: -1, time: 0, fun: null };
      const gold = player.getUserData().getGoldNum();
      player.getUserData().setOwed(10, 0);
      const result = await openScreen<UIGameResult>(UIID.UIGameResult, 10, 0);
      if (isQuick) result.btnGet.emit('click');
      // Drives the player's clock by hand for six seconds, enough for the screen to act by itself.
      for (let second = 0; second < 6; second++) player.upTime(1);
      // Left alone, the screen takes the doubled reward, 20 for the 10 owed; after a quick tap the
      // clock adds nothing to the 10.
      expect(player.getUserData().getGoldNum() - gold).toBe(isQuick ? 10 : 20);
      await runHeadless(1);
    }
  } finally {
    PlatformSetting.currentPlatform = before;
  }
});

it.each([
  ['a level', LEVEL, EvoluEventName.GameEnd],
  ['a boss', BOSS, EvoluEventName.BossEnd],
  ['an older dungeon', COPY, EvoluEventName.DungeonsEnd],
  ['the daily dungeon', DAILY, EvoluEventName.DailyDungeonsEnd],
])('ends the battle of %s as everybody expects', async (_, kind, end) => {
  const test = await open(1, 0);
  const ctrl = new EvoluGameCtrl();
  // The kind of battle decides which event ends it; the controller gets just a few fields and
  // never runs a battle.
  Object.assign(ctrl, { gameData: { kind, killNum: 1, troopMax: 2 } });
  LaneCtrl.instance = ctrl;
  get(test);
  // Taken away again, since the other tests expect no battle to be running.
  LaneCtrl.instance = null;
  expect(test.ends).toEqual([[end, 1]]);
});

it('shows what was earned, and after a defeat what helps', async () => {
  const { result } = await open(0, 5);
  // An amount of 0 hides its item, so here only the diamonds are seen.
  expect([result.ndItemGold.active, result.ndItemDiamond.active, result.ndDefeat.active]).toEqual([false, true, false]);
  const lost = (await open(7, 0, false)).result;
  expect([lost.ndItemGold.active, lost.ndItemDiamond.active, lost.ndDefeat.active]).toEqual([true, false, true]);
  expect(lost.labAdvice.text).not.toBe('');
  const price = agePrice(mainProfile)!;
  // The advice to evolve appears from the exact price on: one gold less must not bring it.
  expect((await open(price - 1, 0, false)).result.labAdvice.text).not.toContain('进化');
  expect((await open(price, 0, false)).result.labAdvice.text).toContain('进化');
});
