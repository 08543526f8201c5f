/*
 * Plays the main world's story without a picture: first the dialogue, then the mission behind it,
 * through to its payment. Every test starts a new player at chapter 1, sends touches straight to
 * the nodes and lets frames run so that screens can react. Game time is moved by hand past the
 * mission's days, and whether the goal was reached before or after that jump decides the payment.
 */
import { beforeEach, expect, it } from 'vitest';
import { Button, engine } from '@/engine';
import { UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { type StoryRow, UIID } from '@/player';
import { hasMissionNews } from '../../shared/story/missions';
import { mainProfile } from '../mainProfile';
import { openScreen, startScreens, type TestScreens } from '../testing/openScreens';
import type { UIMainLine } from './UIMainLine';
import type { UIMainLinePop } from './UIMainLinePop';

const DAY = 86_400;

let test: TestScreens;
const user = () => test.player.getUserData();
const isOpen = (screen: UIID) => UIMgr.getInstance().getUIShowNum(screen) > 0;
const days = (row = mainProfile.tables.getStoryMissionCfgById(1)!) => row.taskTime;
/**
 * Waits a second longer than `openScreen`, because a mission that has just opened doesn't react to
 * taps yet.
 */
async function open(): Promise<UIMainLinePop> {
  const screen = await openScreen<UIMainLinePop>(UIID.UIMainLinePop);
  await runHeadless(1);
  return screen;
}
/**
 * Three taps in the same frame: a mission that is over must still pay and move on just once.
 */
async function answer(screen: UIMainLinePop): Promise<void> {
  for (let i = 0; i < 3; i++) screen.btnColse.emit('touchend');
  await runHeadless(0.5);
}

beforeEach(async () => {
  test = await startScreens({ seed: 4 });
  user().setMainLineInfo(1);
});

it('a tap completes the line, the next one goes on, and the last one leads to the mission', async () => {
  const talk = await openScreen<UIMainLine>(UIID.UIMainLine, 1);
  const lines = talk.talkList.length;
  expect(lines).toBeGreaterThan(2);
  await runHeadless(2);
  talk.btnClose.emit('touchend');
  await runHeadless(0.1);
  // Read after the tap, so that the first row is the line now appearing: its text is still
  // partial, and the next tap completes it.
  const [{ Text }] = talk.talkList as [StoryRow];
  expect(talk.labTalk.text.length).toBeLessThan(talk.T(Text).length);
  talk.btnClose.emit('touchend');
  expect(talk.labTalk.text).toBe(talk.T(Text));
  // A line may take two taps, one to complete it and one to go on. The limit of four per line ends
  // the loop if the dialogue never closes.
  for (let i = 0; i < 4 * lines && isOpen(UIID.UIMainLine); i++) {
    talk.btnClose.emit('touchend');
    await runHeadless(1.1);
  }
  expect([isOpen(UIID.UIMainLine), isOpen(UIID.UIMainLinePop)]).toEqual([false, true]);
});

it('a mission that runs only closes', async () => {
  const screen = await open();
  expect(screen.btnColse.getComponent(Button)!.interactable).toBe(false);
  await answer(screen);
  expect([isOpen(UIID.UIMainLinePop), user().getDiamondNum(), user().getMainLineInfo()!.id]).toEqual([false, 0, 1]);
});

it('who taps through the dialogue still gets to read the mission behind it', async () => {
  // Opened without the extra second of `open`, so these taps come too early and must not close the
  // mission.
  const screen = await openScreen<UIMainLinePop>(UIID.UIMainLinePop);
  screen.node.getChildByName('bg')!.emit('touchend');
  screen.btnColse.emit('touchend');
  await runHeadless(0.5);
  expect(isOpen(UIID.UIMainLinePop)).toBe(true);
});

it('a tap beside the panel closes a mission that runs, and no other', async () => {
  const tapBeside = async (): Promise<boolean> => {
    const { node } = await open();
    node.getChildByName('bg')!.emit('touchend');
    await runHeadless(0.5);
    return isOpen(UIID.UIMainLinePop);
  };
  expect(await tapBeside()).toBe(false);
  // One second past the mission's days: now it waits for its answer, and a tap beside it no longer
  // closes it.
  engine.host.advance?.(days() * DAY + 1);
  expect(await tapBeside()).toBe(true);
});

it('a reached goal is paid once when the time is over, and the next chapter begins', async () => {
  user().upAge();
  // Looking at the mission while it still runs must neither pay nor use up the reward.
  await open().then(answer);
  engine.host.advance?.(days() * DAY + 1);
  expect(hasMissionNews(mainProfile)).toBe(true);
  await open().then(answer);
  const { nextTask } = mainProfile.tables.getStoryMissionCfgById(1)!;
  // `nextTask` is the number of diamonds paid here; a second payment would double the sum.
  expect([user().getDiamondNum(), user().getMainLineInfo()!.id]).toEqual([nextTask, 2]);
  expect([isOpen(UIID.UIMainLine), hasMissionNews(mainProfile)]).toEqual([true, false]);
});

it('a goal that was reached in time is paid, though nobody looked at the mission until its end', async () => {
  user().upAge();
  engine.host.advance?.(days() * DAY + 1);
  await open().then(answer);
  expect(user().getDiamondNum()).toBe(mainProfile.tables.getStoryMissionCfgById(1)!.nextTask);
});

it.each([
  ['missed', () => {}],
  ['reached too late', () => user().upAge()],
])('a goal that was %s pays nothing, and the story goes on', async (_, play) => {
  // Time runs out before `play`, so even `upAge` comes too late to count.
  engine.host.advance?.(days() * DAY + 1);
  play();
  await open().then(answer);
  expect([user().getDiamondNum(), user().getMainLineInfo()!.id]).toEqual([0, 2]);
});
