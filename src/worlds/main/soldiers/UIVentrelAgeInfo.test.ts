/*
 * Plays the soldiers' panel of the home screen: buying and raising soldiers, raising the base,
 * moving on to the next age and jumping to the next time line. open() starts the home screen, lets
 * a test prepare the player's data and then taps the tab, so the panel is used as it looks to a
 * player. The tests press buttons by their node paths and compare the player's data with what the
 * panel shows. hub, user and panel are shared and replaced by each open().
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Button, Label, type Node } from '@/engine';
import { CacheUtils, EventMgr, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { BtnInfo, EvoluEventName, type GameUserData, UIID } from '@/player';
import { tap } from '@/worlds/main/testing/openBoard';
import { HubTab } from '../../shared/hub/HubWorld';
import type { AgeList } from '../../shared/soldiers/AgeList';
import { SoldierHead } from '../../shared/soldiers/SoldierHead';
import { openHome, type TestHome } from '../testing/openHome';
import { UIVentrelAgeInfo } from './UIVentrelAgeInfo';

let hub: TestHome;
let user: GameUserData;
let panel: UIVentrelAgeInfo;

async function open(setUp?: (user: GameUserData) => void, storage?: Map<string, string>): Promise<void> {
  hub = await openHome({ storage });
  user = hub.player.getUserData();
  // Runs before the tab is tapped, so the first view of the panel already shows the prepared
  // state.
  setUp?.(user);
  panel = hub.home.gearAgeInfo!.getComponent(UIVentrelAgeInfo)!;
  await tap(hub.home.togCon.node.getChildByName(HubTab.Soldiers)!.worldPosition);
}
const child = (path: string): Node => panel.node.getChildByPath(path)!;
const text = (path: string): string => child(path).getComponent(Label)!.text;
const press = (path: string, seconds = 0.3) => tap(child(path).worldPosition, seconds);
const isOpen = (screen: UIID): boolean => UIMgr.getInstance().getUIById(screen) !== null;
const setGold = (gold: number): void => {
  // Takes everything away first, so the sum is exact whatever the player had before.
  user.subGoldNum(user.getGoldNum());
  user.addGoldNum(gold);
};
const isPayable = (path: string) => child(path).getComponent(Button)!.interactable;
/**
 * The price the button carries in its data, as a plain number and not as the label's text. It
 * changes with each purchase, so tests read it before they press.
 */
const priceOf = (path: string) => child(path).data[BtnInfo.Info1] as number;

describe('a soldier', () => {
  /** What the second row shows. */
  const row = (slot = 2) => {
    // The first row is called RoleItem without a number; the others have theirs, as in RoleItem2.
    const shown = (name: string) => child(`roles/RoleItem${slot > 1 ? slot : ''}/${name}`).active;
    return ['btn', 'fulltag', 'text', 'text_lock', 'ndHead2', 'ndInfo/ndAttrList'].filter(shown);
  };
  const button = 'roles/RoleItem2/btn';

  it.each([0.16, 0.25])('who is trained %s s after he came is seen whole', async (seconds) => {
    await open();
    setGold(1e9);
    await press(button, 3);
    const head = child('roles/RoleItem2').getComponentsInChildren(SoldierHead)[0]!;
    const look = () => [head.figure.node.scaleX, head.figure.node.scaleY, head.figure.node.opacity];
    const whole = look();
    // Starts the entrance again and buys a stage in the middle of it. If the two animations
    // disturbed each other, the figure could be left too small or half transparent, so scale and
    // opacity are compared with those of a figure at rest. The two times hit the entrance at
    // different moments.
    head.enter();
    await runHeadless(seconds);
    await press(button, 3);
    expect(look()).toEqual(whole);
  });

  it('is bought, raised to the top, and followed by the next age’s', async () => {
    await open();
    setGold(1e9);
    expect(row()).toEqual(['btn', 'text_lock']);
    const first = priceOf(button);
    await press(button, 1.1);
    // isLock is true for a soldier the player owns, whatever the name suggests; stage starts at 1
    // with the purchase.
    expect([user.getGoldNum(), user.getRoleInfo(2)]).toMatchObject([1e9 - first, { isLock: true, stage: 1 }]);
    expect(row()).toEqual(['btn', 'ndInfo/ndAttrList']);
    await press(button);
    expect(user.getRoleInfo(2)!.stage).toBe(2);
    expect(text('roles/RoleItem2/ndInfo/ndAttrList/attack/texts/text_add')).toMatch(/^\+\d/);

    // 18 is the top stage: the button gives way to the full tag, and the text for the next gain
    // disappears. The stage is written directly into the data, so the panel has to be refreshed by
    // hand.
    user.getRoleInfo(2)!.stage = 18;
    panel.onRefreshView();
    expect(row()).toEqual(['fulltag', 'ndInfo/ndAttrList']);
    expect(child('roles/RoleItem2/ndInfo/ndAttrList/attack/texts/text_add').active).toBe(false);

    user.upAge();
    panel.onRefreshView();
    // After the change of age the old soldier keeps his attributes on show while his successor is
    // offered beside him. Buying that one starts again at stage 1 and sets oldAge back to 0.
    expect(row()).toEqual(['btn', 'text', 'ndHead2', 'ndInfo/ndAttrList']);
    setGold(1e9);
    await press(button);
    expect(user.getRoleInfo(2)).toMatchObject({ isLock: true, stage: 1, oldAge: 0 });
    expect(row()).toEqual(['btn', 'ndInfo/ndAttrList']);
  });

  it('who is too dear leads to the gold offer, but not while the player taps on after a purchase', async () => {
    await open();
    // Just enough for one purchase. The tap 0.1 s later finds no gold, but still belongs to the
    // same quick tapping and must not open the offer. The one half a second after that is meant as
    // a new wish and does.
    setGold(priceOf(button));
    await press(button, 0.1);
    await press(button, 0.5);
    expect([user.getRoleInfo(2)!.stage, user.getGoldNum(), isOpen(UIID.UIBusinessGold)]).toEqual([1, 0, false]);
    await press(button, 0.5);
    expect([user.getRoleInfo(2)!.stage, isOpen(UIID.UIBusinessGold)]).toEqual([1, true]);
  });
});

it('raises the base up to its top', async () => {
  await open();
  setGold(1e9);
  const price = priceOf('ndHomeBase/btn');
  await press('ndHomeBase/btn');
  expect([user.getBaseLevel(), user.getGoldNum()]).toEqual([2, 1e9 - price]);
  // Far beyond the table: the level has to come back cut to the top one, which lies below 30.
  user.setBaseLevel(999);
  panel.onRefreshView();
  expect(user.getBaseLevel()).toBeLessThan(30);
  expect([child('ndHomeBase/btn').active, child('ndHomeBase/fulltag').active]).toEqual([false, true]);
});

describe('the ages', () => {
  const EVOLVE = 'ages/ndMid/btnEvo';
  const shown = () => ['ndLeft', 'ndMid', 'ndRight', 'ndTimeLine'].filter((name) => child(`ages/${name}`).active);
  let news = 0;
  beforeEach(async () => {
    await open();
    news = 0;
    // Registered after open(), so that only changes of age within the test are counted.
    EventMgr.getInstance().on(EvoluEventName.UpAge, {}, () => news++);
  });

  it('one payment and one step for a double tap, and the way there is shown', async () => {
    setGold(1e9);
    // Soldier 3 is the player's before the step and soldier 2 is not. Afterwards only the owned
    // one has oldAge 1, which marks him as left over from the age before.
    user.lockRoleInfo(3);
    const price = priceOf(EVOLVE);
    expect([shown(), text('ages/ndLeft/plate/labName')]).toEqual([['ndLeft', 'ndMid', 'ndRight'], '石器时代']);
    await press(EVOLVE, 0.02);
    // The second press comes while the first is still being carried out. Counted again, it would
    // show as a third age, a second payment or a second event.
    await press(EVOLVE, 0.6);
    expect([user.getAgeNum(), user.getGoldNum(), news]).toEqual([2, 1e9 - price, 1]);
    expect([user.getRoleInfo(2)!.oldAge, user.getRoleInfo(3)!.oldAge]).toEqual([0, 1]);
    expect(UIMgr.getInstance().getUIById<AgeList>(UIID.UIAgeInfo)?.isEvo).toBe(true);
    expect(text('ages/ndLeft/plate/labName')).toBe('古代帝国');
  });

  it('that are too dear lead to the gold offer', async () => {
    setGold(priceOf(EVOLVE) - 1);
    // Not interactable only means too dear here: the tap is still answered, with the offer instead
    // of the step.
    expect(isPayable(EVOLVE)).toBe(false);
    await press(EVOLVE, 0.5);
    expect([user.getAgeNum(), news, isOpen(UIID.UIBusinessGold)]).toEqual([1, 0, true]);
  });

  it('end with the last age of the last time line', async () => {
    // Fourteen on from the first time line is the last one. With its last age reached there is
    // nothing left to go to, so the current age stands alone and moves to the middle.
    user.setTimeLineNum(hub.player.getUserData().getTimeLineNum() + 14);
    user.data.ageNum = user.getTimeLineMaxAgeCfg()!.age;
    panel.onRefreshView();
    expect([shown(), child('ages/ndLeft').x]).toEqual([['ndLeft'], 0]);
  });
});

describe('the next time line', () => {
  const TRAVEL = 'ages/ndTimeLine/btnTimeLine';
  const lastAge = (one: GameUserData) => {
    one.data.ageNum = one.getTimeLineMaxAgeCfg()!.age;
  };
  // Puts the highest level won past the last one there is, which makes the jump free.
  const winAll = (one: GameUserData) => {
    lastAge(one);
    one.data.levelMax = one.getLevelHighestMax() + 1;
  };
  // Layout and labName together are the caption with a price, labName1 the one without.
  const captions = () => ['Layout', 'labName', 'labName1'].filter((name) => child(`${TRAVEL}/${name}`).active);

  it('costs the last age’s price, once, in the moment of the jump', async () => {
    await open(lastAge);
    setGold(priceOf(TRAVEL) + 5);
    expect(captions()).toEqual(['Layout', 'labName']);
    await press(TRAVEL, 0.02);
    await press(TRAVEL, 0.7);
    // Nothing is paid while the jump is still on its way, even after two taps. The gold goes with
    // the jump itself, and the 5 left over go too, so the new time line starts at 0 gold.
    expect([user.getTimeLineNum(), user.getGoldNum()]).toEqual([1, priceOf(TRAVEL) + 5]);
    await runHeadless(4);
    expect([user.getTimeLineNum(), user.getAgeNum(), user.getGoldNum()]).toEqual([2, 1, 0]);
    expect([isOpen(UIID.UITipsTimeLine), isOpen(UIID.UIAgeInfo)]).toEqual([false, true]);
  });

  it('costs nothing when the game is closed on the way', async () => {
    const storage = new Map<string, string>();
    await open(lastAge, storage);
    setGold(priceOf(TRAVEL));
    // Kept in a variable because the second open() replaces user. The save is written 0.7 s into
    // the jump and must still hold the old time line with its gold, as payment and jump belong
    // together.
    const gold = user.getGoldNum();
    await press(TRAVEL, 0.7);
    CacheUtils.flush();
    await open(undefined, storage);
    expect([user.getTimeLineNum(), user.getGoldNum()]).toEqual([1, gold]);
  });

  it('is free for whoever has won everything, and a reason for a red dot', async () => {
    await open(winAll);
    // Without any gold, only the free jump can be the reason for the red dot.
    setGold(0);
    expect([captions(), isPayable(TRAVEL), panel.showRed()]).toEqual([['labName1'], true, true]);
    await press(TRAVEL, 4);
    expect([user.getTimeLineNum(), isOpen(UIID.UIBusinessGold)]).toEqual([2, false]);
  });

  it('is too dear for most', async () => {
    await open(lastAge);
    setGold(priceOf(TRAVEL) - 1);
    await press(TRAVEL, 4);
    expect([user.getTimeLineNum(), isOpen(UIID.UIBusinessGold)]).toEqual([1, true]);
  });
});

it('knows before it was ever shown whether there is something to buy', async () => {
  // Does without open(), since that would tap the tab and show the panel; showRed() has to work
  // from the player's data alone. With 0 gold nothing can be bought, with 60 something can.
  hub = await openHome();
  const hidden = hub.home.gearAgeInfo!.getComponent(UIVentrelAgeInfo)!;
  user = hub.player.getUserData();
  setGold(0);
  expect(hidden.showRed()).toBe(false);
  setGold(60);
  expect(hidden.showRed()).toBe(true);
});
