/*
 * Plays a week of daily presents on a headless host and checks that each is paid as often as the
 * calendar allows, also when the clock jumps back. `start` boots the screens on one shared
 * storage, and `visit` opens sign-in, wheel, video milestones and idle reward in turn, tapping
 * more often than can pay. What was really taken adds up in `got` over the whole run. The diamonds
 * announced by events are held against the balance, within a visit and over the week.
 */
import { expect, it } from 'vitest';
import { Button, engine, type Node } from '@/engine';
import { EventMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { SdkMgr } from '@/platform';
import { EventName, emVentrelUIID, PlayerMgr, UIID } from '@/player';
import { openScreen, startScreens } from '../testing/openScreens';
import type { UIOffLine } from './UIOffLine';
import type { UIVentrelSign } from './UIVentrelSign';
import type { UIVentrelTurntable } from './UIVentrelTurntable';
import type { UIVideoTime } from './UIVideoTime';

const HOUR = 3_600_000;
/**
 * Hours are added to local midnight and may be fractions: `at(3, 22.5)` is half past ten in the
 * evening of the third.
 */
const at = (day: number, hour: number) => new Date(2027, 0, day, 0).getTime() + hour * HOUR;
const player = () => PlayerMgr.getInstance();
const isOpen = (button: Node) => button.active && button.getComponent(Button)!.interactable;

const got = { signs: 0, more: 0, spins: 0, milestones: 0, idle: 0, diamonds: 0 };

/** Takes all that can be had now, and taps on. */
async function visit(): Promise<void> {
  SdkMgr.getInstance().playVideo = (_type, watched) => watched?.();
  const earned = { diamonds: 0 };
  EventMgr.getInstance().on(EventName.RefreshDiamond, earned, (amount: number, isGain: boolean) => {
    if (isGain) earned.diamonds += amount;
  });
  const user = player().getUserData();
  const before = user.getDiamondNum();

  const sign = await openScreen<UIVentrelSign>(emVentrelUIID.UISign);
  const day = () => player().getSignData().getSevenSignDay();
  for (const [kind, button] of [
    ['signs', sign.btnGet],
    ['more', sign.btnGetOnceMore],
  ] as const)
    for (let taps = 0; taps < 3; taps++) {
      // A tap counts when the sign-in day has moved, not because the button could be pressed.
      const last = day();
      if (isOpen(button)) button.emit('click');
      if (day() !== last) got[kind]++;
    }
  sign.closeUI();
  await runHeadless(0.5);

  const wheel = await openScreen<UIVentrelTurntable>(UIID.UIVentrelTurntable);
  const spins = () => player().getSignData().getLuckyNumValue();
  // Up to seven taps are tried; 35 spins in seven days mean that five a day are had.
  for (let taps = 0; taps < 7 && isOpen(wheel.btnTrun); taps++) {
    const last = spins();
    wheel.btnTrun.emit('click');
    got.spins += spins() - last;
    await runHeadless(5);
  }
  wheel.closeUI();
  await runHeadless(0.5);

  for (let videos = 0; videos < 4; videos++) player().getDailyData().addVideoTime();
  const milestones = await openScreen<UIVideoTime>(UIID.UIVideoTime);
  const paid = () => player().getDailyData().getVideoTime().getNum;
  const had = paid();
  for (let taps = 0; taps < 2; taps++) milestones.btnGet.emit('click');
  got.milestones += paid() - had;
  milestones.closeUI();
  await runHeadless(0.5);

  const idle = await openScreen<UIOffLine>(UIID.UIOffLine);
  got.idle += idle.diaNum;
  for (let taps = 0; taps < 2; taps++) idle.btnGet.emit('click');
  await runHeadless(1);
  // Taking the reward may have closed the screen already.
  if (idle.isValid) idle.closeUI();
  await runHeadless(0.5);

  got.diamonds += earned.diamonds;
  expect(user.getDiamondNum()).toBe(before + earned.diamonds);
}

it('seven days with everything that is daily, and a clock that goes back over midnight and right again', async () => {
  const storage = new Map<string, string>();
  const start = async (now: number): Promise<void> => {
    // Before the first start the storage is empty and there is no player to save.
    if (storage.size) player().getUserData().saveNow();
    await startScreens({ now, storage, seed: now % 1000 });
  };
  await start(at(1, 9));
  const user = () => player().getUserData();
  // The idle time begins at the very hour of the first visit, which therefore finds nothing
  // waiting.
  Object.assign(user().data, { level: 8, levelMax: 8, OffLineTime: at(1, 9) });
  const first = user().getDiamondNum();
  for (let day = 1; day <= 7; day++) {
    if (day > 1) {
      // Now the game stays open over midnight, now it is closed and started again.
      if (day % 2) await start(at(day, 9));
      else {
        // The host's clock takes seconds: from eight in the evening to nine the next morning it
        // moves on by about 46,800.
        engine.host.advance?.((at(day, 9) - engine.now()) / 1000);
        player().upTime(1);
      }
    }
    await visit();
    await start(at(day, 20));
    await visit();
    if (day !== 3) continue;
    // Half past midnight on the fourth, back to the evening of the third, then one o'clock on the
    // fourth: what was taken first must not come again in the later visits.
    await start(at(4, 0.5));
    await visit();
    await start(at(3, 22.5));
    await visit();
    await start(at(4, 1));
    await visit();
  }
  expect(got).toMatchObject({ signs: 7, more: 7, spins: 35, milestones: 28 });
  // An hour gives ten, and four hours are kept: 14 long waits, and two and a half hours after the clock was put right.
  expect(got.idle).toBe(14 * 40 + 25);
  expect(user().getDiamondNum()).toBe(first + got.diamonds);
}, 120_000);
