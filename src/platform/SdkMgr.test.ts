/*
 * Plays rewarded videos against a scripted shell on a simulated clock and checks the rules that
 * `SdkMgr` puts in front of the host. The shell's reports go through the global
 * `AndroidManager.videoCallback` to the adapter, which ends in the `ok` or `fail` of `playVideo`;
 * `pass` moves the clock so that the planned reports and the time limits fall due in order. Other
 * tests replace the tickets or the manager's `showVideoAd` to reach the steps before and after the
 * host.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { engine, Node } from '@/engine';
import { AudioMgr, BaseData, BaseEventName, EventMgr, services } from '@/framework';
import { Platform } from './BasePlatform';
import { SwitchID } from './PlatformSetting';
import { AdType, SdkMgr } from './SdkMgr';
import { pass, startPlatform } from './testing/startPlatform';

/** Seconds after the request, and the code that the shell reports then. */
type Report = [seconds: number, code: number];

/**
 * Each request plans its own reports, counted from that request. In the table below code 0 says
 * that the video began, 1 that it earned its reward, 2 that it was closed early and -1 that it
 * can't be shown.
 */
const shell = (...reports: Report[]) => ({
  showVideoAd(path: string) {
    expect(path).toBe('window.AndroidManager.videoCallback');
    // Looked up when a video is asked for, because the shell is built before `startPlatform` runs.
    const { AndroidManager } = globalThis as unknown as { AndroidManager: { videoCallback(code: number): void } };
    for (const [seconds, code] of reports) {
      engine.host.setTimeout(() => AndroidManager.videoCallback(code), seconds * 1000);
    }
  },
});

/** Notes everything that a video does to the game, with the second of play in which it happens. */
function watch() {
  const events: string[] = [];
  const start = engine.now();
  const note = (what: string) => () => void events.push(`${what} ${(engine.now() - start) / 1000}`);
  const music = AudioMgr.getInstance();
  vi.spyOn(music, 'pauseAllMusic').mockImplementation(note('silence'));
  vi.spyOn(music, 'resumeAllMusic').mockImplementation(note('music'));
  // The event carries true when touches are free again, the opposite of what `hold` is given.
  EventMgr.getInstance().on(BaseEventName.blocktouch, events, (isFree: boolean) => note(isFree ? 'free' : 'blocked')());
  SdkMgr.getInstance().playVideo(AdType.AdFreeTime, note('ok'), note('fail'));
  return events;
}

afterEach(() => vi.restoreAllMocks());

// Columns: the case, the shell's reports, the answer with its second, and the tickets added. A
// reward at 30 is answered at 31, a failure at 4 in the same second. With no report at all the
// video fails after 6 seconds, but one that began has until 120. In the last case the caller has
// failed at 6, so the reward at 38 becomes one ticket, and its repetition at 50 adds none.
it.each<[string, Report[], string, number]>([
  [
    'is watched to the end',
    [
      [0, 0],
      [30, 1],
    ],
    'ok 31',
    0,
  ],
  [
    'is closed early',
    [
      [0, 0],
      [4, 2],
    ],
    'fail 4',
    0,
  ],
  ['can not be shown', [[1, -1]], 'fail 1', 0],
  ['never answers', [], 'fail 6', 0],
  ['begins and never ends', [[0, 0]], 'fail 120', 0],
  [
    'reports its reward twice at once',
    [
      [0, 0],
      [30, 1],
      [30.5, 1],
    ],
    'ok 31',
    0,
  ],
  [
    'reports its reward again later',
    [
      [0, 0],
      [30, 1],
      [40, 1],
    ],
    'ok 31',
    0,
  ],
  [
    'fails after its reward',
    [
      [0, 0],
      [30, 1],
      [30.5, 2],
    ],
    'ok 31',
    0,
  ],
  [
    'fails twice',
    [
      [0, 0],
      [4, 2],
      [5, 2],
    ],
    'fail 4',
    0,
  ],
  [
    'is rewarded when nobody waits any more',
    [
      [8, 0],
      [38, 1],
      [50, 1],
    ],
    'fail 6',
    1,
  ],
])('answers once and lets the game go on when a video %s', (_, reports, answer, tickets) => {
  startPlatform({ shell: shell(...reports) });
  services.tickets.add = vi.fn();
  const events = watch();
  // Runs past the 120 seconds of the longest limit, so a limit that fires after the answer would
  // show up as an extra event.
  pass(200);
  const second = answer.split(' ')[1];
  // Music and touches come back before the answer, so the caller's code already runs in a game
  // that is free.
  expect(events).toEqual(['silence 0', 'blocked 0', `music ${second}`, `free ${second}`, answer]);
  expect(services.tickets.add).toHaveBeenCalledTimes(tickets);
});

it('takes the fingers off what they hold', () => {
  startPlatform({ shell: shell() });
  const button = engine.canvas.addChild(new Node());
  button.setSize(100, 100);
  const heard: string[] = [];
  for (const type of ['touchend', 'touchcancel']) button.on(type, () => heard.push(type));
  engine.touch('start', 1, 375, 667);
  engine.step(0.02);
  SdkMgr.getInstance().playVideo(0);
  // `playVideo` has already released the touch, so lifting the finger afterwards must not count as
  // a tap on the button.
  engine.touch('end', 1, 375, 667);
  engine.step(0.02);
  expect(heard).toEqual(['touchcancel']);
});

it('keeps the watchdog of one video away from the next one', () => {
  // The reward reported at 5.5 is answered at 6.5, past the 6 seconds allowed for silence. The
  // second video starts at 6.5, is reported at 12 and answered at 13: still one answer at 11.5,
  // two at 13.5.
  startPlatform({ shell: shell([5.5, 1]) });
  const answers: string[] = [];
  const play = () =>
    SdkMgr.getInstance().playVideo(
      0,
      () => answers.push('ok'),
      () => answers.push('fail'),
    );
  play();
  pass(6.5);
  play();
  pass(5);
  expect(answers).toEqual(['ok']);
  pass(2);
  expect(answers).toEqual(['ok', 'ok']);
});

it('takes the pass, then a ticket, before it shows a video', () => {
  const manager = startPlatform();
  const video = vi.spyOn(manager, 'showVideoAd');
  const paid: boolean[] = [];
  let tickets = 1;
  let hasPass = true;
  services.tickets = {
    hasPass: () => hasPass,
    count: () => tickets,
    spend: (count) => {
      tickets -= count;
    },
    add: () => {},
    setPaidByTicket: (on) => void paid.push(on),
  };
  const ok = vi.fn();
  SdkMgr.getInstance().playVideo(0, ok);
  // The pass comes first and leaves the ticket untouched.
  expect([ok.mock.calls.length, tickets, paid]).toEqual([1, 1, [false]]);
  hasPass = false;
  SdkMgr.getInstance().playVideo(0, ok);
  expect([ok.mock.calls.length, tickets, paid.at(-1), video.mock.calls.length]).toEqual([2, 0, true, 0]);
  SdkMgr.getInstance().playVideo(AdType.AdFreeTime, ok);
  // With neither pass nor ticket left, the mark for a paid ticket is taken back and `ok` waits for
  // the video, so its count stays at 2.
  expect([ok.mock.calls.length, paid.at(-1)]).toEqual([2, false]);
  expect(video).toHaveBeenCalledWith('', AdType.AdFreeTime, expect.any(Function), expect.any(Function));
});

it('saves a reward in the moment in which it is given', () => {
  class Purse extends BaseData<{ gold: number }> {
    gameKey = 'purse';
    createData = () => ({ gold: 0 });
  }
  const storage = new Map<string, string>();
  startPlatform({ storage });
  services.tickets = { ...services.tickets, hasPass: () => true };
  const purse = new Purse();
  purse.getData();
  SdkMgr.getInstance().playVideo(0, () => {
    purse.data.gold = 5;
    purse.saveData();
  });
  // Read without moving the clock: the reward has to flush the storage before `playVideo` returns.
  expect(JSON.parse(storage.get('purse')!).gold).toBe(5);
});

it('shows the text of a failure, if there is one', () => {
  const manager = startPlatform();
  const tips: string[] = [];
  services.tip = (text) => void tips.push(text);
  // Only a text that isn't empty may reach the player; the number is what the iOS app sends.
  for (const message of ['暂无广告', '', undefined, -1 as never]) {
    vi.spyOn(manager, 'showVideoAd').mockImplementationOnce((_placement, _type, _ok, fail) => fail(message));
    SdkMgr.getInstance().playVideo(0);
  }
  expect(tips).toEqual(['暂无广告']);
});

it('is in review mode on the store without asking anybody', () => {
  startPlatform();
  const modes = () => [SwitchID.ShenHe, SwitchID.ShenHe_ABD].map((id) => SdkMgr.getInstance().getCheckVersion(id));
  expect(modes()).toEqual([true, false]);
  startPlatform({ platform: Platform.WEB_LINK });
  expect(modes()).toEqual([false, false]);
});
