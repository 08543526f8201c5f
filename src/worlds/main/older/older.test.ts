/*
 * Drives the main world's older panels headlessly, by events sent straight to their nodes. Each
 * test gets freshly started screens with the same seed, kept in the shared variable that the
 * helpers read. The tests open a panel, give the player money, tap, let simulated time pass and
 * then compare the player's data with what the labels show.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Button, engine, Label, type Node } from '@/engine';
import { UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { EvoTaskType, UIID } from '@/player';
import { facilityState } from '../../shared/soldiers/facilities';
import { mainProfile } from '../mainProfile';
import { openPanel } from '../testing/openPanel';
import { startScreens, type TestScreens } from '../testing/openScreens';

let test: TestScreens;
/**
 * A function, since beforeEach replaces the screens and with them the player.
 */
const user = () => test.player.getUserData();
const isOpen = (screen: UIID) => UIMgr.getInstance().getUIShowNum(screen) > 0;
const words = (node: Node, path: string) => node.getChildByPath(path)!.getComponent(Label)!.text;
async function tap(node: Node): Promise<void> {
  for (const event of ['touchstart', 'touchend']) node.emit(event);
  // A disabled button gets the touches but no click, and so does a node without a Button.
  if (node.getComponent(Button)?.interactable) node.emit('click');
  await runHeadless(0.2);
}

beforeEach(async () => {
  test = await startScreens({ seed: 2 });
});

describe('the soldier tab without gears', () => {
  const groups = (letter: string) => {
    test.player.getAbType = () => letter;
  };

  it('raises as long as the finger stays, and offers gold once', async () => {
    groups('a');
    const tasks: EvoTaskType[] = [];
    // Records the tasks instead of passing them on, so that they can be counted below.
    test.player.addTask = (task) => void tasks.push(task);
    const panel = await openPanel('AgeInfoCtrl');
    user().addGoldNum(40);
    await runHeadless(0.1);
    const button = panel.getChildByPath('food/btnUp')!;
    button.emit('touchstart');
    // The finger stays down long enough to use up the 40 gold; the offer must open once, not again
    // at each failed raise.
    await runHeadless(2);
    button.emit('touchend');
    const level = user().getFoodLevel();
    expect(level).toBeGreaterThan(2);
    // Levels begin at 1, so reaching level 4 takes three raises, and each reports one task of both
    // kinds.
    expect(tasks.filter((task) => task === EvoTaskType.Task12)).toHaveLength(level - 1);
    expect(tasks.filter((task) => task === EvoTaskType.Task10)).toHaveLength(level - 1);
    expect(UIMgr.getInstance().getUIShowNum(UIID.UIBusinessGold)).toBe(1);
    expect(panel.getChildByName('btnGold')!.active).toBe(false);
    expect(engine.errors).toEqual([]);
  });

  it('a tap that spends the last gold isn’t answered with an offer', async () => {
    groups('a');
    const panel = await openPanel('AgeInfoCtrl');
    // Exactly the price of one raise: the level goes from 1 to 2 and nothing is left for another.
    Object.assign(user().data, { goldNum: facilityState(mainProfile, 'food').price });
    const button = panel.getChildByPath('food/btnUp')!;
    button.emit('touchstart');
    await runHeadless(0.15);
    button.emit('touchend');
    await runHeadless(1);
    expect([user().getFoodLevel(), isOpen(UIID.UIBusinessGold)]).toEqual([2, false]);
  });

  it('gives gold for three videos a day to groups without the offer', async () => {
    groups('b');
    const panel = await openPanel('AgeInfoCtrl');
    expect(['food', 'base', 'coin', 'diamond'].map((row) => panel.getChildByName(row)!.active)).toEqual([
      ...[true, true],
      ...[false, false],
    ]);
    // This group gets a tip where the other one gets the offer screen.
    await tap(panel.getChildByPath('food/btnUp')!);
    expect([test.tips.length, isOpen(UIID.UIBusinessGold)]).toEqual([1, false]);

    const button = panel.getChildByName('btnGold')!;
    const gained: number[] = [];
    // Ends only when the button hides itself, which must happen after the third video.
    while (button.active) {
      const before = user().getGoldNum();
      await tap(button);
      test.videos.shift()!.watched();
      await runHeadless(0.1);
      gained.push(user().getGoldNum() - before);
    }
    // Divided by the first payment, the gains show the growth whatever the soldier costs: 1, then
    // 1.5, then 2.
    expect(gained.map((gold) => gold / gained[0]!)).toEqual([1, 1.5, 2]);
  });
});

it('diamonds raise the chosen soldier, and only him', async () => {
  const panel = await openPanel('RoleInfoCtrl');
  user().addDiamondNum(5000);
  // Kept as the text of an unraised soldier, for the comparison with the second one at the end.
  const before = words(panel, 'ndLevelHp/labInfo');
  await tap(panel.getChildByName('ndLevelHp')!);
  expect(words(panel, 'ndLevelHp/labInfo')).not.toBe(before);
  expect(user().getDiamondNum()).toBeLessThan(5000);
  // Enough to unlock the second soldier, who can't be chosen before that.
  user().addGoldNum(1e6);
  await runHeadless(0.1);
  await tap(panel.getChildByPath('role2/ndLock/btnLock')!);
  await tap(panel.getChildByName('role2')!);
  // The second soldier still shows the starting value, so the raise stayed with the first.
  expect(words(panel, 'ndLevelHp/labInfo')).toBe(before);
});

it.each(['ShopCtrl', 'DungeonsCtrl', 'DrawCardNewCtrl'])('%s opens without a fault', async (name) => {
  await openPanel(name);
  // Faults are collected in this list, so opening a panel without an exception proves too little.
  expect(engine.errors).toEqual([]);
});
