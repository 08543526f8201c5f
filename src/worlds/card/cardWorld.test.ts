import OlderDungeons from '@content/card/cardevolutionprefabs/prefabs/uiviews/UICardEvolutionDungeons';
import { beforeAll, expect, it } from 'vitest';
import { engine, instantiate, type Node, seededRandom } from '@/engine';
import { CacheUtils, EventMgr, services, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { EvoluCampType, type WorldLaneCtrl } from '@/lane';
import { DailyDungeonsID, PlayerMgr, TextConfig } from '@/player';
import { FacilityRow } from '../shared/soldiers/FacilityRow';
import { CardEvolutionApp } from './CardEvolutionApp';
import { CardEvolutionPlayerMgr } from './CardEvolutionPlayerMgr';
import { emCardEvolutionEvent, UICardEvolultionID } from './config/CardEvolutionConfig';
import { UICardEvolutionDungeons } from './hub/UICardEvolutionDungeons';
import { openCards } from './testing/openCards';

// The first opening takes in the whole hub.
beforeAll(async () => void (await openCards()), 60_000);

const user = () => CardEvolutionPlayerMgr.getInstance().getUserData();
const show = (screen: UICardEvolultionID) => UIMgr.getInstance().getUIShowNum(screen);
const tap = (button: Node) => {
  for (const event of ['touchstart', 'touchend', 'click']) button.emit(event);
};

it('sells soldiers for food, and a hand shows a newcomer how', async () => {
  const ctrl = (await openCards()).ndMain as WorldLaneCtrl;
  tap(ctrl.btnStart);
  await runHeadless(0.5);
  const { gameData } = ctrl;
  const start = gameData.foodNum;
  const shines = () => ctrl.btnBuy[0]!.getChildByName('light')!.active;
  expect([show(UICardEvolultionID.UIGuide), shines()]).toEqual([1, true]);
  tap(ctrl.btnBuy[0]!);
  const price = start - gameData.foodNum;
  expect(price).toBeGreaterThan(0);
  await runHeadless(0.5);
  expect(gameData.ourSideList.map(({ campType }) => campType)).toEqual([EvoluCampType.OurSide]);
  tap(ctrl.btnBuy[0]!);
  tap(ctrl.btnBuy[0]!);
  expect(gameData.foodNum).toBeLessThan(price);
  expect(shines()).toBe(false);
});

it('sends a soldier with every tap, however quick', async () => {
  const ctrl = (await openCards()).ndMain as WorldLaneCtrl;
  tap(ctrl.btnStart);
  await runHeadless(0.5);
  ctrl.gameData.foodNum = 100;
  const { x, y } = ctrl.btnBuy[0]!.worldPosition;
  for (let i = 0; i < 4; i++) {
    engine.touch('start', 1, x, y);
    await runHeadless(0.08);
    engine.touch('end', 1, x, y);
    await runHeadless(0.12);
  }
  expect(ctrl.gameData.ourSideList).toHaveLength(4);
});

it('pays a battle once, and carries its points to the next one and over a restart', async () => {
  const storage = new Map<string, string>();
  const ctrl = (await openCards(storage)).ndMain as WorldLaneCtrl;
  const main = PlayerMgr.getInstance().getUserData();
  const before = [main.getGoldNum(), main.getLevelMax()];
  tap(ctrl.btnStart);
  for (let second = 0; second < 120 && !show(UICardEvolultionID.UIGameResult); second++) {
    tap(ctrl.btnBuy[0]!);
    await runHeadless(1);
  }
  const { goldNum } = ctrl.gameData;
  const result = UIMgr.getInstance().getUIById(UICardEvolultionID.UIGameResult) as unknown as { btnGet: Node };
  tap(result.btnGet);
  await runHeadless(3);
  expect([user().getGoldNum(), user().getLevelMax()]).toEqual([Math.floor(goldNum), 2]);
  const points = user().getScoreNum();
  expect(points).toBeGreaterThan(0);
  expect([main.getGoldNum(), main.getLevelMax()]).toEqual(before);
  CacheUtils.flush();
  await openCards(storage);
  expect([user().getGoldNum(), user().getLevelMax(), user().getScoreNum()]).toEqual([Math.floor(goldNum), 2, points]);
}, 60_000);

it('pays what each battle owes, level, dungeon or boss, won, lost or given up', async () => {
  const ctrl = (await openCards()).ndMain as WorldLaneCtrl;
  const screens = UIMgr.getInstance();
  const random = seededRandom(5);
  const { gameData } = ctrl;
  const due = { gold: 0, diamonds: 0 };
  const settle = gameData.settle.bind(gameData);
  gameData.settle = (win) => {
    const pay = settle(win);
    due.gold += pay.gold;
    due.diamonds += pay.diamonds + (win && gameData.kind.hasPrize ? gameData.row!.luck! : 0);
    return pay;
  };
  const { DailyDungeonsStart, BossStart } = emCardEvolutionEvent;
  const kinds = [DailyDungeonsStart, BossStart].map((event, i) => () => {
    const dungeon = i ? DailyDungeonsID.Boss : DailyDungeonsID.Dungeon;
    EventMgr.getInstance().emit(event, dungeon, 1 + Math.floor(3 * random()));
  });
  const answers: [UICardEvolultionID, string][] = [
    [UICardEvolultionID.UIDungeonResult, 'btnGet'],
    [UICardEvolultionID.UIGameResult, 'btnGet'],
    [UICardEvolultionID.UIRelive, 'btnClose'],
  ];
  let ended = 0;
  for (let battle = 0; battle < 24; battle++) {
    Object.assign(user().data, { level: 1 + (battle % 12), levelMax: 12, ageNum: 2 });
    for (const role of user().data.roleInfo) role.isLock = true;
    if (battle % 3) kinds[(battle % 3) - 1]!();
    else tap(ctrl.btnStart);
    const patience = random() < 0.2 ? 20 : 400;
    for (let second = 0; gameData.isOpen && second < 500; second++) {
      if (second === patience) gameData.giveUp();
      tap(ctrl.btnBuy[Math.floor(3 * random())]!);
      await runHeadless(1);
      for (const [screen, button] of answers)
        if (show(screen)) tap((screens.getUIById(screen) as unknown as Record<string, Node>)[button]!);
    }
    if (!gameData.isOpen) ended++;
    await runHeadless(3);
  }
  expect(ended).toBe(24);
  expect({ gold: user().getGoldNum(), diamonds: user().getDiamondNum() }).toEqual(due);
  expect(engine.errors).toEqual([]);
}, 120_000);

it('raises what helps the soldiers at the price that is shown, again and again', async () => {
  const { gearAgeInfo } = await openCards();
  user().addGoldNum(10_000);
  gearAgeInfo!.active = true;
  const [row] = gearAgeInfo!.getComponentsInChildren(FacilityRow);
  const differences = [1, 2, 3].map(() => {
    const [shown, gold] = [Number(row!.labPrice.text), user().getGoldNum()];
    tap(row!.btnUp);
    return gold - user().getGoldNum() - shown;
  });
  expect(differences).toEqual([0, 0, 0]);
});

it('raises one step with each of two quick taps', async () => {
  const { gearAgeInfo } = await openCards();
  user().addGoldNum(10_000);
  gearAgeInfo!.active = true;
  await runHeadless(0.1);
  const { x, y } = gearAgeInfo!.getComponentInChildren(FacilityRow)!.btnUp.worldPosition;
  for (const phase of ['start', 'end', 'start', 'end'] as const) {
    engine.touch(phase, 1, x, y);
    await runHeadless(0.06);
  }
  await runHeadless(1);
  expect(user().getFoodLevel()).toBe(3);
});

it('a finger that still holds a button buys nothing in a tab that another finger has closed', async () => {
  const { gearAgeInfo } = await openCards();
  user().addGoldNum(10_000);
  gearAgeInfo!.active = true;
  gearAgeInfo!.getComponentInChildren(FacilityRow)!.btnUp.emit('touchstart');
  gearAgeInfo!.active = false;
  const gold = user().getGoldNum();
  await runHeadless(0.5);
  expect(user().getGoldNum()).toBe(gold);
});

it('its older dungeons tab lets nobody in a fifth time on a day', async () => {
  await openCards();
  const tips: string[] = [];
  services.tip = (text) => void tips.push(text);
  const tab = instantiate(OlderDungeons);
  engine.canvas.addChild(tab);
  tab.active = true;
  await runHeadless(0.1);
  const button = tab.getComponent(UICardEvolutionDungeons)!.ndItem1.getChildByName('btn')!;
  const daily = CardEvolutionPlayerMgr.getInstance().getDailyData();
  for (let entry = 0; entry < 4; entry++) daily.addDailyMaterials(DailyDungeonsID.Dungeon);
  button.emit('touchend');
  expect(tips).toEqual([TextConfig.Tips28]);
  tab.destroy();
});

it('lets potions run out, also while the player is elsewhere', async () => {
  await openCards();
  const potions = CardEvolutionPlayerMgr.getInstance().getMedicineData();
  potions.addVideo(1, 1);
  const left = [potions.getMedicine(1)!.time];
  for (const leave of [() => {}, () => CardEvolutionApp.getInstance().exit()]) {
    leave();
    await runHeadless(3);
    left.push(potions.getMedicine(1)!.time);
  }
  expect(left.slice(1).map((time, i) => left[i]! - time)).toEqual([3, 3]);
});
