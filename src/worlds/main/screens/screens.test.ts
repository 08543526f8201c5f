/*
 * Drives the shared screens (toast, touch layer, pause dialog and guide) with simulated touches
 * and simulated time. Before each test a fresh player is started and the screens are mounted;
 * after that, open() shows a screen and lets half a second pass, target() puts a counting node
 * behind it, and tap() sends a finger down and up through the engine. Most tests are about which
 * touches get through, so the seconds between the steps are part of what is tested.
 */
import { beforeEach, expect, it } from 'vitest';
import { Camera, engine, Label, Node } from '@/engine';
import { BaseEventName, EventMgr, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { UIID } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import { mountScreens } from '../testing/openScreens';
import type { UIGuide } from './UIGuide';
import type { UIPause } from './UIPause';
import type { UITips } from './UITips';
import type { UITouch } from './UITouch';

const screens = () => UIMgr.getInstance();
const send = (isAllowed: boolean) => EventMgr.getInstance().emit(BaseEventName.blocktouch, isAllowed);

/** Something to touch, 100 wide and high; the origin is the window's centre. */
function target(x: number, y: number): { node: Node; taps(): number } {
  let taps = 0;
  const node = screens().getUIRoot().addChild(new Node('target'));
  node.setPosition(x, y);
  node.setSize(100, 100);
  node.on('touchend', () => taps++);
  return { node, taps: () => taps };
}

/**
 * Takes the same centre-based coordinates as target(): (0, 0) is sent as (375, 667). The 0.02 s
 * afterwards lets the engine work on the touch, and counts in the timings of the tests below.
 */
async function tap(x: number, y: number): Promise<void> {
  engine.touch('start', 1, 375 + x, 667 + y);
  engine.touch('end', 1, 375 + x, 667 + y);
  await runHeadless(0.02);
}

async function open<T>(id: UIID, ...params: unknown[]): Promise<T> {
  screens().openUI(id, UIID.UINONE, ...params);
  await runHeadless(0.5);
  return screens().getUIById(id) as T;
}

beforeEach(async () => {
  await startPlayer();
  mountScreens();
});

// The second text comes 1 s after the first. It is still there 3.1 s later, when the first would
// have been up for 4.1 s, and gone after 3.3 s, so a new text starts the time afresh. '{0}' has to
// appear as it stands, not as a gap to be filled.
it('shows one toast; a second text replaces the first and stays as long as any', async () => {
  const toast = await open<UITips>(UIID.UITips, '暂停');
  await runHeadless(0.5);
  screens().openUI(UIID.UITips, UIID.UINONE, '{0}');
  await runHeadless(3.1);
  expect([toast.isValid, toast.tips.text]).toEqual([true, '{0}']);
  await runHeadless(0.2);
  expect(toast.isValid).toBe(false);
});

it('gives long texts room', async () => {
  const { tips, tipsNode } = await open<UITips>(
    UIID.UITips,
    'Your device is out of storage. Progress may not be saved.',
  );
  expect(tipsNode.width).toBeLessThan(700);
  expect(tipsNode.height).toBeGreaterThan(tips.getComponent(Label)!.size * 2);
});

it('shows toasts in the window wherever a small game has moved it', async () => {
  const camera = screens().getUIRoot().addChild(new Node('Main Camera'));
  camera.addComponent(Camera);
  // Moves the view by one window height. The toast's world position is therefore compared after
  // subtracting the camera's origin, which gives its place in the window.
  camera.y = -1334;
  const { tipsNode } = await open<UITips>(UIID.UITips, '暂停');
  expect(tipsNode.worldX - Camera.origin(tipsNode.group).x).toBe(engine.view.width / 2);
  expect(tipsNode.worldY - Camera.origin(tipsNode.group).y).toBeLessThan(engine.view.height);
});

it('keeps touches from the game while it is busy, and shows each of them', async () => {
  const { taps } = target(0, 0);
  const layer = await open<UITouch>(UIID.UITouch);
  const effects = () => layer.node.children.length;
  const before = effects();
  send(false);
  await tap(0, 0);
  expect(taps()).toBe(0);
  send(true);
  // The blocked tap has already left one effect, so nine more make ten, although only nine reached
  // the target. All of them come within about 0.2 s, too close together for an effect to be used
  // again.
  for (let i = 0; i < 9; i++) await tap(0, 0);
  expect([taps(), effects() - before]).toEqual([9, 10]);
  await runHeadless(0.6);
  // After 0.6 s the earlier effects have ended and their nodes are taken again: five more taps
  // leave the count of children at ten.
  for (let i = 0; i < 5; i++) await tap(0, 0);
  expect(effects() - before).toBe(10);
});

it('a touch that pauses the game leaves nothing in the still picture', async () => {
  const { node } = target(0, 0);
  const layer = await open<UITouch>(UIID.UITouch);
  const shown = () => layer.node.children.filter(({ active }) => active).length;
  const before = shown();
  // The pause comes in the middle of the touch, so an effect that was already showing would stand
  // still on the screen until the game goes on.
  node.on('touchstart', () => engine.pause());
  for (let i = 0; i < 2; i++) await tap(0, 0);
  const still = shown();
  // Resumed before the check, because a failing expect throws and would leave the shared engine
  // paused for the tests that follow.
  engine.resume();
  expect(still).toBe(before);
});

it('drops the second tap of a double tap that closed a screen, and takes the next one', async () => {
  const { taps } = target(0, 0);
  await open(UIID.UITouch);
  const dialog = await open<UIPause>(UIID.UIPause);
  dialog.node.getChildByName('bg')!.on('touchstart', dialog.closeUI, dialog);
  await tap(0, 300);
  // With the 0.02 s inside tap(), the second touch comes 0.2 s after the first. The dialog is
  // already gone by then, so without a guard the touch would land on the target. The third one
  // follows 0.22 s after the dropped one and counts, so a dropped tap does not keep the next from
  // getting through.
  await runHeadless(0.18);
  expect(dialog.isValid).toBe(false);
  await tap(0, 0);
  expect(taps()).toBe(0);
  await runHeadless(0.2);
  await tap(0, 0);
  expect(taps()).toBe(1);
});

it('drops the second tap of a double tap that opened a screen', async () => {
  const { node } = target(0, 0);
  await open(UIID.UITouch);
  node.on('touchend', () => screens().openUI(UIID.UIPause, UIID.UINONE));
  await tap(0, 0);
  await runHeadless(0.1);
  const dialog = screens().getUIById<UIPause>(UIID.UIPause)!;
  const { x, y } = dialog.btnGet.worldPosition;
  // worldPosition is measured from the window's corner, while tap() adds the centre itself, so the
  // centre is taken off first.
  const press = () => tap(x - 375, y - 667);
  await press();
  await runHeadless(0.3);
  expect(dialog.isclose).toBe(false);
  await press();
  expect(dialog.isclose).toBe(true);
});

// In both cases the press comes 0.2 s after the screen opened; what differs is how long the screen
// took to follow the last touch. After 0.62 s it comes as a surprise and the press is dropped,
// after 0.14 s it counts. A dropped press is only a delay: the one 0.3 s later closes the dialog
// either way.
it.each([
  ['drops', 'slow', 0.6],
  ['takes', 'quick', 0.12],
])('%s a tap that follows soon after a %s screen has come', async (what, _, wait) => {
  await open(UIID.UITouch);
  await tap(0, 0);
  await runHeadless(wait);
  screens().openUI(UIID.UIPause, UIID.UINONE);
  await runHeadless(0.2);
  const dialog = screens().getUIById<UIPause>(UIID.UIPause)!;
  const { x, y } = dialog.btnGet.worldPosition;
  const press = () => tap(x - 375, y - 667);
  await press();
  expect(dialog.isclose).toBe(what === 'takes');
  await runHeadless(0.3);
  await press();
  expect(dialog.isclose).toBe(true);
});

it('takes the fingers off what lies behind a new screen, but not for a toast', async () => {
  const { taps } = target(0, 0);
  await open(UIID.UITouch);
  // The same count fits both rounds. Under the toast the finger's release still reaches the target
  // and makes 1; under the dialog the touch was taken away while the finger was down, so the
  // release adds nothing.
  for (const id of [UIID.UITips, UIID.UIPause]) {
    engine.touch('start', 1, 375, 667);
    await open(id, '暂停');
    engine.touch('end', 1, 375, 667);
    await runHeadless(0.02);
    expect(taps()).toBe(1);
  }
});

it('shows that something is on its way when a touch asked for it', async () => {
  const { ndWait } = await open<UITouch>(UIID.UITouch);
  const wait = (isWaiting: boolean) => EventMgr.getInstance().emit(BaseEventName.Waiting, isWaiting);
  const shown: boolean[] = [];
  const look = async (seconds: number) => {
    await runHeadless(seconds);
    shown.push(ndWait.active);
  };
  await tap(100, 0);
  // The sign has a delay: hidden after 0.1 s, shown after 0.5 s, and gone as soon as the waiting
  // ends.
  wait(true);
  await look(0.1);
  await look(0.4);
  wait(false);
  await look(0);
  await runHeadless(1.5);
  // Here the last touch is about 2 s old, so nobody asked for what is being loaded and the sign
  // stays hidden even after 0.6 s.
  wait(true);
  await look(0.6);
  wait(false);
  expect(shown).toEqual([false, true, false, false]);
});

it.each([
  ['btnVideo', 'give up'],
  ['btnGet', 'resume'],
] as const)('answers once when the pause dialog is gone: %s', async (button, expected) => {
  const answers: string[] = [];
  const answer = (text: string) => () => answers.push(text);
  const dialog = await open<UIPause>(UIID.UIPause, answer('give up'), answer('resume'));
  dialog[button].emit('click');
  // A second button pressed while the dialog is closing must not add an answer or change the first
  // one. The callback runs only after the dialog has gone, which is why the list is still empty
  // right after the clicks.
  dialog.btnGet.emit('click');
  expect(answers).toEqual([]);
  await runHeadless(0.3);
  expect(answers).toEqual([expected]);
  expect(screens().getUIShowNum(UIID.UIPause)).toBe(0);
});

it('lets the battle go on when somebody else closes the pause dialog', async () => {
  const answers: string[] = [];
  await open<UIPause>(
    UIID.UIPause,
    () => answers.push('give up'),
    () => answers.push('resume'),
  );
  // Closing from outside presses no button, so the dialog falls back to its second callback.
  // Without that, whoever waits for an answer would wait for good.
  screens().closeById(UIID.UIPause);
  await runHeadless(0.3);
  expect(answers).toEqual(['resume']);
});

it('lets only the target be touched while it guides the player', async () => {
  const wanted = target(200, -300);
  const other = target(-200, 100);
  const guide = await open<UIGuide>(UIID.UIGuide, { distNode: wanted.node, tipstring: 'here' });
  // A touch beside the target is swallowed without ending the step; the touch on the target both
  // reaches it and closes the guide.
  await tap(-200, 100);
  expect([other.taps(), guide.isclose]).toEqual([0, false]);
  await tap(200, -300);
  expect([wanted.taps(), guide.isclose]).toEqual([1, true]);
});

it('ends a step without a target with any touch, which reaches nothing else', async () => {
  const { taps } = target(0, 0);
  const guide = await open<UIGuide>(UIID.UIGuide, { tipstring: 'welcome' });
  await tap(0, 0);
  expect([taps(), guide.isclose]).toEqual([0, true]);
});
