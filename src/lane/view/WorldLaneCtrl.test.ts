/*
 * Two headless tests drive WorldLaneCtrl through a profile built from scratch, to show that the
 * lane takes tables, event names, screens and soldiers from the profile alone. otherLane assembles
 * that profile around a started player, and the module variable `profile` hands it to the
 * controller class, so each test sets it before opening the lane. Battles are then played by
 * sending events and touches, while a replaced openUIOfCallback stands in for the screens. The
 * first test plays a battle to its pay-out, the second checks what moves after a battle given up
 * in its pause.
 */
import { expect, test } from 'vitest';
import { engine, instantiate, Label, node, part, Sprite } from '@/engine';
import { EventMgr, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import {
  type BattleRow,
  type GameTrackData,
  type Tables,
  TrackId,
  type UserState,
  type World,
  WorldPlayerMgr,
  WorldTables,
  WorldUserData,
} from '@/player';
import { eventsOf } from '@/player/testing/eventsOf';
import { startPlayer } from '@/player/testing/startPlayer';
import { LANE_ART } from '../LaneArt';
import type { LaneProfile } from '../LaneProfile';
import type { LaneLevel, LaneSoldiers } from '../LaneWorld';
import { battleTables } from '../testing/battleTables';
import { laneContent, openLane } from '../testing/laneFixture';
import { type BossStats, EvoluCampType, EvoluGameStage } from '../types';
import { ItemTroop } from './ItemTroop';
import { type TroopArt, TroopResources } from './TroopResources';
import { WorldLaneCtrl } from './WorldLaneCtrl';

// Another world: tables, records, events and screens of its own, and soldiers that are bought with food.

class OtherTables extends WorldTables {
  constructor(override data: Partial<Tables>) {
    super();
  }
}
/**
 * The level name, the 9 points of the base and the soldiers' values differ from those of
 * battleTables, so that what the test sees can be told from the usual rows.
 */
const tables = new OtherTables({
  ...battleTables(),
  LevelCfg: battleTables().LevelCfg!.map((row) => ({ ...row, name: 'other level', basehp: 9 })),
  SoldierCfg: battleTables().SoldierCfg!.map((row) => ({ ...row, atk: 5, hp: 900, needFood: 2 })),
  food1: [{ level: 1, speed: 4 }],
});
/**
 * The prefix keeps the two worlds apart on the one EventMgr: 'GameStart' becomes
 * 'Other_GameStart', and the plain name must not reach this lane.
 */
const event = (name: string) => `Other_${name}`;
const world: World = { tables, events: eventsOf('Other_') };

class OtherUser extends WorldUserData {
  gameKey = 'other';
  createData(): UserState {
    return this.newState();
  }
}

function otherLane(main: WorldPlayerMgr): LaneProfile {
  const user = new OtherUser(world);
  user.getData();
  // Only the user data is this world's own; cards, daily data, medicine and the rest are handed
  // through from the main player.
  class OtherPlayer extends WorldPlayerMgr {
    protected readonly world = world;
    protected readonly evolutionEvent = TrackId.age_evolution_X;
    getUserData = () => user;
    getCardData = () => main.getCardData();
    getDailyData = () => main.getDailyData();
    getMedicineData = () => main.getMedicineData();
    getLoginData = () => main.getLoginData();
    getSignData = () => main.getSignData();
    getExchangeCodeData = () => main.getExchangeCodeData();
    getGearGuideData = () => main.getGearGuideData();
    getTrackData = (): GameTrackData => main.getTrackData();
    isInGuideGameShop = () => main.isInGuideGameShop();
  }
  // A level without waves, experience or upgrades: hardness and coins stay at factor 1. The cast
  // to LaneLevel below hides whatever is left out here, so a method that the lane starts to call
  // has to be added by hand.
  const level: Partial<LaneLevel> = {
    data: null as BattleRow | null,
    init: () => {},
    loadData: () => {},
    setMaxWaveNum: () => {},
    getHard: () => 1,
    getWave: () => 0,
    addWave: () => {},
    getCoinUp: () => 1,
    addGearMuscle: () => {},
    addGearExp: () => {},
    isCanUpgrade: () => false,
    updateAutoExpTime: () => 0,
    updateDeltaTime: () => {},
  };
  const soldiers: Partial<LaneSoldiers> = {
    initSoldiers: () => {},
    getSoldierList: () => [1],
    addSoldierToList: () => {},
    // Looks the soldier up in this world's tables, which gives the row with 5 attack and 900
    // health.
    getSoldierData: (kind) => ({ roleCfg: tables.getSoldierCfgById(kind) }) as never,
    addNum: () => {},
    subNum: () => {},
  };
  // Each event that the controller listens to must be in this list. The cast of the finished
  // object hides a forgotten name, which would then be undefined when the controller registers it.
  const names = ['GameStart', 'GameEnd', 'DungeonsStart', 'DungeonsEnd', 'DailyDungeonsStart', 'DailyDungeonsEnd'];
  names.push('BossStart', 'BossEnd', 'UpLevelView', 'UpAge', 'CleanData', 'SendSoldierOut', 'UseSkill', 'SellGear');
  names.push('ShowPause', 'pausedGame', 'changeSpeed', 'GameStateToggle', 'GameStateChange');
  return {
    world: {
      ...{ tables, player: new OtherPlayer(), level: level as LaneLevel, soldiers: soldiers as LaneSoldiers },
      ...{ paysLevels: false, sellsSoldiers: true, tools: {}, windUps: [] },
    },
    art: LANE_ART,
    events: Object.fromEntries(names.map((name) => [name, event(name)])) as unknown as LaneProfile['events'],
    screens: {
      home: 'home',
      tips: 'tips',
      pause: 'pause',
      revive: 'revive',
      result: 'result',
      dungeonResult: 'dungeon',
    },
    ...{ hasStore: false, showsSubGames: false, reportsDungeons: true },
    trackLevel: () => {},
    trackVideo: () => {},
    playVideo: (watched) => watched(),
    shark: () => {},
  };
}

/**
 * Read by the field initialiser of OtherCtrl, thus at the moment a controller is constructed; a
 * later change doesn't reach one that exists.
 */
let profile: LaneProfile;

class OtherResources extends TroopResources {
  /**
   * The name never changes, so the cycle turns once, from the empty start value, and loaded
   * figures stay for later battles.
   */
  protected artCycle = () => 'TimeLine1';
  protected bossArt = ({ prefab }: BossStats): TroopArt => ({
    bundle: 'TroopBoss',
    prefab,
    figure: ['TroopBoss', prefab],
  });
  /**
   * Id 1 gives the prefab 'soldier/role1' and the figure 'TimeLine1/role1/role1'.
   */
  protected troopArt = (id: number): TroopArt => ({
    ...{ bundle: 'Troop', prefab: `soldier/role${id}` },
    figure: ['TroopAni', `TimeLine1/role${id}/role${id}`],
  });
}

class OtherCtrl extends WorldLaneCtrl {
  readonly profile = profile;
  protected readonly resourcesClass = OtherResources;
}

const buyButton = () =>
  instantiate(
    node(
      'buy',
      {},
      node('sprIcon', {}, part(Sprite)),
      node('ndLock'),
      node('Layout', {}, node('labNum', {}, part(Label))),
    ),
  );

test('another world with its own tables, events and soldiers plays its battles on the same lane', async () => {
  const content = { ...laneContent(), icon: { frames: { 'TimeLine1/undefined': {} } } };
  profile = otherLane(await startPlayer({ tables: {}, content }));
  const opened: unknown[][] = [];
  // No screen opens; the id and the parameters are noted, without the home screen and the
  // callbacks. A result thus arrives as its id followed by gold, diamonds and whether it was won.
  UIMgr.getInstance().openUIOfCallback = (id, _from, _answer, ...params) => void opened.push([id, ...params]);
  const btnBuy = [buyButton()];
  const { ctrl } = openLane(OtherCtrl, { gearShop: null, ndGame: instantiate(node('food')), btnBuy });
  for (const button of btnBuy) ctrl.node.addChild(button);
  await runHeadless(0.1);
  expect(ctrl.labName.text).toBe('other level');

  // The event of the usual world must leave this one in its preparation.
  EventMgr.getInstance().emit('GameStart');
  expect(ctrl.gameData.gameStage).toBe(EvoluGameStage.Preparation);
  EventMgr.getInstance().emit('Other_GameStart');
  expect([ctrl.gameData.gameStage, ctrl.ndGame?.active]).toEqual([EvoluGameStage.Start, true]);

  btnBuy[0].emit('touchend');
  expect(ctrl.gameData.ourSideList).toHaveLength(0);
  // At most 1800 steps, 30 seconds at 60 a second, and an end as soon as a screen is asked for.
  // The button is touched after every step; the await in each sixtieth gives pending promises
  // their turn, which engine.step alone can't.
  for (let i = 0; i < 60 * 30 && !opened.length; i++) {
    engine.step(1 / 60);
    btnBuy[0].emit('touchend');
    if (i % 60 === 0) await runHeadless(1 / 60);
  }
  expect(ctrl.gameData.ourSideList.length).toBeGreaterThan(3);
  // Exactly one screen: the result of a victory, with some gold and no diamonds.
  expect(opened).toEqual([['result', expect.any(Number), 0, true]]);
  // The replaced result screen sends nothing by itself, so the test ends the battle in its place.
  EventMgr.getInstance().emit('Other_GameEnd');
  expect(ctrl.gameData.gameStage).toBe(EvoluGameStage.Preparation);
});

test('after a battle that was given up in its pause the next one moves, but not in a pause or in ice', async () => {
  profile = otherLane(await startPlayer({ tables: {}, content: laneContent() }));
  // The pause screen's first parameter is the way to give up. It is called while the screen is
  // still being opened, so the stage must already be Suspend by then.
  UIMgr.getInstance().openUIOfCallback = (id, _from, _answer, giveUp) =>
    void (id === 'pause' && (giveUp as () => void)());
  const { ctrl } = openLane(OtherCtrl, { gearShop: null });
  await runHeadless(0.1);
  EventMgr.getInstance().emit('Other_GameStart');
  ctrl.btnPased.emit('touchend');
  EventMgr.getInstance().emit('Other_GameEnd');
  EventMgr.getInstance().emit('Other_GameStart');
  for (const id of [1, 1, 1]) ctrl.gameData.addTroop(id, EvoluCampType.OurSide);
  await runHeadless(0.5);
  const looks = ctrl.ndTroop.children.map((unit) => unit.getComponent(ItemTroop)!);
  // A pause left over from the battle before would show here as true.
  expect(looks.map((look) => look.spAni!.paused)).toEqual([false, false, false]);
  const places = () => looks.map((look) => look.getWpos());
  // Notes all places, lets 0.2 seconds go by and expects the same places again.
  const stand = async () => {
    const before = places();
    await runHeadless(0.2);
    expect(places()).toEqual(before);
  };
  ctrl.setStage(EvoluGameStage.Suspend);
  await stand();
  // The battle has to run again first, or the pause would hold the units and the ice would prove
  // nothing.
  ctrl.setStage(EvoluGameStage.Start);
  for (const { troop } of looks) troop.setFreeze(true);
  await stand();
});
