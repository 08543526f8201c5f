/*
 * Tests the gifts of the main world, partly through the shared functions of the wheel and partly
 * through the opened screens. Most screen tests start at noon of a fixed day, tap by emitting
 * clicks and decide themselves when a video counts as watched. What they guard is chiefly that a
 * gift is paid once: after several taps, after a restart in the middle and across midnight. Prizes
 * are read as differences of purse, or from the meat of the board.
 */
import { describe, expect, it } from 'vitest';
import { Button, engine, Label, type Node } from '@/engine';
import { CacheUtils } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { PlatformManager, SdkMgr } from '@/platform';
import { emVentrelUIID, enumVentrelGoodsCfg, PlayerMgr, UIID } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import { foldAngle, prizes, spin, takePrize, turnTo } from '../../shared/gifts/wheel';
import { EvoluGameData } from '../battle/EvoluGameData';
import { MainBoard } from '../gears/MainBoard';
import { mainProfile } from '../mainProfile';
import { openScreen, startScreens, type TestScreens } from '../testing/openScreens';
import type { UIOffLine } from './UIOffLine';
import type { UIVentrelMedicine } from './UIVentrelMedicine';
import type { UIVentrelSign } from './UIVentrelSign';
import type { UIVentrelTurntable } from './UIVentrelTurntable';
import type { UIVideoTime } from './UIVideoTime';

const HOUR = 3600;
/**
 * Built in local time, so the next midnight is 12 hours away wherever the tests run.
 */
const noon = new Date(2027, 0, 5, 12).getTime();
const player = () => PlayerMgr.getInstance();
const user = () => player().getUserData();
const words = (node: Node, path: string) => node.getChildByPath(path)!.getComponent(Label)!.text;
const meat = () => MainBoard.getInstance().level.getGearMuscle();
/**
 * Gold first, then diamonds; the tests that need diamonds alone skip the first.
 */
const purse = () => [user().getGoldNum(), user().getDiamondNum()];
/** Lets the clock of the game run on, midnight included. */
async function wait(seconds: number): Promise<void> {
  // The clock jumps in one go; upTime then lets the player data notice the new time, and the 0.1 s
  // of frames let open screens follow.
  engine.host.advance?.(seconds);
  player().upTime(1);
  await runHeadless(0.1);
}

describe('the wheel', () => {
  it('pays what it shows, and more with every spin of a time line', async () => {
    await startPlayer({ seed: 3 });
    const { prize, sector } = spin(mainProfile);
    expect(prize).toEqual([mainProfile.tables.getData().LuckySpinCfg[sector]!.Type, expect.any(Number)]);
    const next = prizes(mainProfile);
    const { Num, Var_UP } = mainProfile.tables.getData().LuckySpinCfg[0]!;
    // One spin raises the first prize from Num to Num * Var_UP, rounded down; a new time line
    // below brings it back to Num.
    expect(next[0]![1]).toBe(Math.floor(Num * Var_UP));
    user().upTimeLine();
    expect(prizes(mainProfile)[0]![1]).toBe(Num);
  });

  it('always turns the same way round, and ends on the sector', async () => {
    await startPlayer({ seed: 1 });
    for (const from of [0, -45, -359])
      for (let sector = 0; sector < 8; sector++) {
        const way = turnTo(sector, 8, from);
        // At least four full turns of 360 degrees, and always negative, whatever angle the wheel
        // has stopped at before.
        expect(way).toBeLessThanOrEqual(-1440);
        // Eight sectors are 45 degrees each, so sector 2 has to end at 90. Both sides are folded,
        // because whole turns make no difference.
        expect(foldAngle(from + way)).toBe(foldAngle(45 * sector));
      }
  });

  it('stops on a sector as often as its weight says', async () => {
    await startPlayer({ seed: 2 });
    const weights = mainProfile.tables.getData().LuckySpinCfg.map(({ Weight }) => Weight);
    const all = weights.reduce((sum, weight) => sum + weight);
    const stops = weights.map(() => 0);
    for (let i = 0; i < 2000; i++) stops[spin(mainProfile).sector]!++;
    // Precision 1 accepts a difference below 0.05, far more than chance makes of 2000 spins.
    for (const [sector, weight] of weights.entries()) expect(stops[sector]! / 2000).toBeCloseTo(weight / all, 1);
  });

  it('pays diamonds once when the game ends while it turns', async () => {
    const storage = new Map<string, string>();
    await startPlayer({ seed: 7, storage });
    let spun = spin(mainProfile);
    // Earlier prizes are taken, so that the diamonds of the last spin are the one thing still
    // owed.
    while (spun.prize[0] !== enumVentrelGoodsCfg.Diamond) {
      takePrize(mainProfile, spun);
      spun = spin(mainProfile);
    }
    // Read after the spin and before the restart: the spin by itself has not paid yet, and the
    // second payOwed below must add nothing.
    const [, before] = purse();
    await startPlayer({ storage });
    user().payOwed();
    user().payOwed();
    expect(purse()[1]! - before!).toBe(spun.prize[1]);
    expect(player().getSignData().getLuckyNumValue()).toBeGreaterThan(0);
  });

  it('is free once a day and has five spins; a tap while it turns asks for no video', async () => {
    const { videos } = await startScreens({ now: noon });
    const wheel = await openScreen<UIVentrelTurntable>(UIID.UIVentrelTurntable);
    const spins = () => player().getSignData().getLuckyNumValue();
    wheel.btnTrun.emit('click');
    // The wheel is still turning from the first tap. This one must neither count as a spin nor ask
    // for a video.
    wheel.btnTrun.emit('click');
    expect([spins(), videos.length]).toEqual([1, 0]);
    // The screen cannot be closed during the turn either; 5 s later it is still there, and now
    // shows that the next spin costs a video.
    wheel.btnClose.emit('click');
    await runHeadless(5);
    expect([wheel.isValid, wheel.ndVideoIcon.active]).toEqual([true, true]);
    for (let i = 2; i <= 5; i++) {
      wheel.btnTrun.emit('click');
      // The tap alone counts nothing: for i = 2 the day still has one spin, and the second is
      // added when the video has been watched.
      expect([spins(), videos.length, engine.errors]).toEqual([i - 1, 1, []]);
      videos.pop()!.watched();
      await runHeadless(5);
    }
    wheel.btnTrun.emit('click');
    expect([spins(), videos.length, wheel.btnTrun.getComponent(Button)!.interactable]).toEqual([5, 0, false]);
    // From noon this passes midnight, and the open screen itself must offer the free spin again.
    await wait(13 * HOUR);
    expect([spins(), wheel.ndVideoIcon.active, wheel.btnTrun.getComponent(Button)!.interactable]).toEqual([
      0,
      false,
      true,
    ]);
  });
});

describe('sign-in', () => {
  let test: TestScreens;
  const open = async () => {
    test = await startScreens({ now: noon });
    return openScreen<UIVentrelSign>(emVentrelUIID.UISign);
  };
  // Reads the marks on the screen and not the saved data, so it also notices a screen that was not
  // redrawn.
  const taken = (sign: UIVentrelSign) =>
    [1, 2, 3, 4, 5, 6, 7].filter((day) => sign.node.getChildByPath(`root/days/${day}/getted`)!.active);

  it('pays a day once, and one more for a video', async () => {
    const sign = await open();
    const [gold, diamonds] = purse();
    // Three taps, but 100 diamonds once, and day 1 alone is marked.
    for (let taps = 0; taps < 3; taps++) sign.btnGet.emit('click');
    expect([purse(), taken(sign), sign.btnGet.active]).toEqual([[gold, diamonds! + 100], [1], false]);
    // However many videos the two taps have asked for, all are reported as watched. Day 2 is still
    // paid once, with 30 meat and no diamonds.
    for (let taps = 0; taps < 2; taps++) sign.btnGetOnceMore.emit('click');
    for (const { watched } of test.videos) watched();
    expect([purse(), meat(), taken(sign)]).toEqual([[gold, diamonds! + 100], 30, [1, 2]]);
  });

  it('asks for no video when somebody taps twice', async () => {
    const { x, y } = (await open()).btnGet.worldPosition;
    // Real touches instead of emitted clicks, because it is the place that matters: after the
    // first tap, a button that asks for a video stands where btnGet was.
    const tap = async () => {
      for (const phase of ['start', 'end'] as const) {
        engine.touch(phase, 1, x, y);
        await runHeadless(0.06);
      }
    };
    await tap();
    await tap();
    expect(test.videos).toHaveLength(0);
    // After this pause the same tap is meant for the new button, so now a video is asked for.
    await runHeadless(0.3);
    await tap();
    expect(test.videos).toHaveLength(1);
  });

  it('begins again after the seventh day, also when midnight passes over the open screen', async () => {
    const sign = await open();
    for (let day = 1; day <= 7; day++) {
      sign.btnGet.emit('click');
      // The screen stays open through seven midnights. After the last one the marks are gone, and
      // day 1 can be taken once more.
      await wait(24 * HOUR);
    }
    expect([taken(sign), sign.btnGet.active]).toEqual([[], true]);
    sign.btnGetDouble.emit('click');
    // Read before the video is reported as watched, so the 200 are exactly twice the 100 of day 1.
    const [, diamonds] = purse();
    test.videos.pop()!.watched();
    expect([purse()[1], taken(sign)]).toEqual([diamonds! + 200, [1]]);
  });
});

it('a video that ends after midnight takes nothing of the new day', async () => {
  await startScreens({ now: noon });
  // Puts the real playVideo back, which startScreens has replaced, and answers one level lower at
  // the platform. That way the manager's own handling of a video takes part in the test.
  SdkMgr.getInstance().playVideo = SdkMgr.prototype.playVideo;
  const videos: (() => void)[] = [];
  PlatformManager.getInstance().showVideoAd = (_place, _type, watched) => void videos.push(watched);
  const watchOverMidnight = async (button: Node, night: number) => {
    // Waits until 10 s before the chosen midnight: with night 0 it is the one 12 hours after noon,
    // with night 1 the one 36 hours after. The 20 s below then end 10 s into the new day.
    await wait((noon - engine.now()) / 1000 + (12 + 24 * night) * HOUR - 10);
    button.emit('click');
    await wait(20);
    videos.pop()!();
    await wait(1);
  };
  const signData = player().getSignData();
  const sign = await openScreen<UIVentrelSign>(emVentrelUIID.UISign);
  sign.btnGet.emit('click');
  await watchOverMidnight(sign.btnGetOnceMore, 0);
  // Day 2 is next and its button still works: the late video has not used it up.
  expect([signData.getSevenSignDay(), sign.btnGet.active]).toEqual([2, true]);
  await watchOverMidnight(sign.btnGetDouble, 1);
  expect([signData.getSevenSignDay(), sign.btnGet.active]).toEqual([3, true]);
  const wheel = await openScreen<UIVentrelTurntable>(UIID.UIVentrelTurntable);
  wheel.btnTrun.emit('click');
  await runHeadless(5);
  await watchOverMidnight(wheel.btnTrun, 2);
  // The video was asked for on the old day, so the new one still has all its spins, the free one
  // included.
  expect(signData.getLuckyNumValue()).toBe(0);
});

it('a potion works for its time, and every so many videos raise it', async () => {
  const { videos } = await startScreens({ now: noon });
  const screen = await openScreen<UIVentrelMedicine>(emVentrelUIID.UIVentrelMedicine);
  // The first visible row; hidden children of the list are passed over.
  const row = screen.ndList.getChildByPath('content')!.children.find(({ active }) => active)!;
  const drink = () => {
    row.getChildByName('btn')!.emit('click');
    videos.pop()!.watched();
  };
  expect([words(row, 'lblDesc'), words(row, 'progress/lblBar')]).toEqual(['士兵攻击+20%', '0/2']);
  drink();
  expect([row.getChildByName('btn')!.active, words(row, 'time/lblTime'), player().getMedicineBuffValue(1)]).toEqual([
    false,
    '05:00',
    0.2,
  ]);
  await runHeadless(2);
  // The second video fills the bar of 2, so the potion rises from 20 % to 25 % and a new count
  // begins, this time to 3.
  drink();
  expect([words(row, 'lblDesc'), words(row, 'progress/lblBar')]).toEqual(['士兵攻击+25%', '0/3']);
});

describe('the idle reward', () => {
  const open = async (hours: number) => {
    const test = await startScreens({ now: noon });
    // Set back after the start and before the screen opens, so the screen finds exactly this many
    // hours.
    user().data.OffLineTime = noon - hours * HOUR * 1000;
    return { ...test, screen: await openScreen<UIOffLine>(UIID.UIOffLine) };
  };

  // 2 hours bring 20 diamonds, 10 an hour, but 10 hours bring 40 and not 100: the reward does not
  // grow on with the hours.
  it.each([
    [2, 20],
    [10, 40],
  ])('of %i hours is %i diamonds, once', async (hours, diamonds) => {
    const { screen } = await open(hours);
    const [, before] = purse();
    for (let taps = 0; taps < 2; taps++) screen.btnGet.emit('click');
    await runHeadless(2);
    expect([purse()[1], screen.isValid]).toEqual([before! + diamonds, false]);
    // Taking the reward sets the time forward, so the same hours cannot be paid again.
    expect(user().getOffLineTime()).toBeGreaterThanOrEqual(noon);
  });

  it('is doubled by a video, and waits while there is nothing', async () => {
    const { screen, videos } = await open(2);
    const [, before] = purse();
    screen.btnVideo.emit('click');
    screen.btnVideo.emit('click');
    for (const { watched } of videos) watched();
    // Twice the 20 of two hours, and once, although two taps have come before the videos.
    expect(purse()[1]).toBe(before! + 40);
    // 0.09 hours are about five and a half minutes, too short for a reward.
    const empty = await open(0.09);
    const { btnGet } = empty.screen;
    expect(btnGet.getComponent(Button)!.interactable).toBe(false);
    // A disabled button sends no click, so the hint has to come from the touch itself, and the
    // screen must stay open.
    for (const event of ['touchstart', 'touchend']) btnGet.emit(event);
    expect([empty.tips, empty.screen.isclose]).toEqual([['暂无奖励~'], false]);
  });
});

it('meat that was won between two battles stays until it is spent, through restarts, dungeons and lost battles', async () => {
  const storage = new Map<string, string>();
  const begin = async (): Promise<EvoluGameData> => {
    await startPlayer({ storage });
    player().getGearGuideData().finishedGuide();
    return new EvoluGameData();
  };
  await begin();
  let won = spin(mainProfile).prize;
  // The prizes before the meat are not taken; the last spin alone matters here.
  while (won[0] !== enumVentrelGoodsCfg.Meat) won = spin(mainProfile).prize;
  const [, prize] = won;
  // The game ends while the wheel still turns.
  CacheUtils.flush();
  const battle = await begin();
  // The values are read from left to right: the prize before the dungeon, then its 90 on top of
  // the prize.
  expect([meat(), battle.initDailyCounterpartData(1, 1), meat()]).toEqual([prize, true, 90 + prize]);
  MainBoard.getInstance().close();
  battle.initData();
  expect(meat()).toBe(25 + prize);
  // Spends 30: the battle's own 25 go first and then 5 of the won meat, so prize - 5 remains after
  // the close.
  MainBoard.getInstance().level.subGearMuscle(25 + 5);
  MainBoard.getInstance().close();
  expect(meat()).toBe(prize - 5);
});

it('video milestones pay what is reached, once', async () => {
  await startScreens({ now: noon });
  for (let i = 0; i < 5; i++) player().getDailyData().addVideoTime();
  // The first milestone is already taken before the screen opens, so the button pays the second,
  // cfgList[1].
  player().getDailyData().getReward(1);
  const screen = await openScreen<UIVideoTime>(UIID.UIVideoTime);
  const { cfgList } = screen;
  const [, before] = purse();
  expect([screen.sprPro.fillRange, screen.btnGet.getComponent(Button)!.interactable]).toEqual([0.35, true]);
  screen.btnGet.emit('click');
  screen.btnGet.emit('click');
  expect([purse()[1], screen.btnGet.getComponent(Button)!.interactable]).toEqual([before! + cfgList[1]!.reward, false]);
});
