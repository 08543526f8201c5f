/*
 * Checks what the currency bar writes while gold flies in, after a payment, while hidden and
 * around a battle. Each test opens the hub, changes the player's money or sends events, and reads
 * the labels at chosen moments. Number() works on the label only while it shows plain digits, as a
 * text like "2万" becomes NaN and fails the comparison.
 */
import { beforeAll, expect, it } from 'vitest';
import { EventMgr, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { EvoluEventName, emVentrelEvent, UIID } from '@/player';
import { openHome } from '../testing/openHome';
import type { UITop } from './UITop';

// The first opening takes in the whole hub.
beforeAll(async () => void (await openHome()), 60_000);

it('writes what is spent at once, and counts up what flies in', async () => {
  const { player, top } = await openHome();
  const user = player.getUserData();
  const flying = () => top.goldLayout.children.filter(({ active }) => active).length;
  user.addGoldNum(20_000, { x: 100, y: 100 });
  await runHeadless(0.3);
  // The icons set out from the place where the gold was earned.
  expect(top.goldLayout.worldPosition).toEqual({ x: 100, y: 100 });
  expect(flying()).toBeGreaterThan(2);
  expect(Number(top.goldNum.text)).toBeLessThan(20_000);
  await runHeadless(1.5);
  expect([top.goldNum.text, flying()]).toEqual(['2万', 0]);
  user.subGoldNum(5_000);
  // 20,000 less 5,000 stands there without any time passing, and nothing flies for a payment.
  expect([top.goldNum.text, flying()]).toEqual(['1.5万', 0]);
  user.addGoldNum(10_000);
  await runHeadless(1);
  // A second later the label is still on its way from 15,000 to 25,000.
  expect(Number(top.goldNum.text)).toBeGreaterThan(15_000);
  expect(Number(top.goldNum.text)).toBeLessThan(25_000);
});

// The two delays let the payment fall into different moments of the gain's animation.
it.each([0.3, 1])('is right at once when the player pays %f seconds after a gain', async (delay) => {
  const { player, top } = await openHome();
  const user = player.getUserData();
  user.addGoldNum(20_000);
  await runHeadless(delay);
  user.subGoldNum(5_000);
  // Watches for two more seconds, so that a late step of the animation can't overwrite the right
  // number unnoticed.
  for (let time = 0; time < 2; time += 0.05) {
    expect(top.goldNum.text).toBe('1.5万');
    await runHeadless(0.05);
  }
});

it('knows what happened while it was hidden', async () => {
  const { player, top } = await openHome();
  const send = (event: string, ...values: unknown[]) => EventMgr.getInstance().emit(event, ...values);
  send(emVentrelEvent.ShowUITop, false);
  player.getUserData().addDiamondNum(30);
  await runHeadless(1.5);
  expect([top.node.active, top.diamondNum.text]).toEqual([false, '30']);
  send(emVentrelEvent.ShowUITop, true);
  player.cleanData();
  // The event makes the bar read the emptied data; hidden or not, the label must follow.
  send(EvoluEventName.CleanData);
  expect([top.node.active, top.diamondNum.text]).toEqual([true, '0']);
});

it('stays away from a battle, also when it comes late or cards are closed over it', async () => {
  const { home } = await openHome();
  const screens = UIMgr.getInstance();
  // Undefined when the bar isn't open, so the checks for false also prove that it is there.
  const isSeen = () => screens.getUIById<UITop>(UIID.UITop)?.node.active;
  screens.closeById(UIID.UITop);
  home.ndMain.node.getChildByPath('ndPreDown/btnStart')!.emit('click');
  screens.openUI(UIID.UITop, UIID.UIHome);
  await runHeadless(0.5);
  expect(isSeen()).toBe(false);
  // During a battle even an explicit request must not bring the bar back; only the battle's end
  // does.
  EventMgr.getInstance().emit(emVentrelEvent.ShowUITop, true);
  expect(isSeen()).toBe(false);
  EventMgr.getInstance().emit(EvoluEventName.GameEnd);
  expect(isSeen()).toBe(true);
});
