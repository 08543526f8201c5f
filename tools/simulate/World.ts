/*
 * Puts three games behind one interface, so that a simulation can play any of them without knowing
 * which it has. A caller picks an entry of `WORLDS`, awaits its `start`, which fills tables and
 * player data, and then calls `play` with a style and a way to begin. The two gear worlds hand
 * themselves to `playBattle`, while the block world passes a hand to `playBoard`. Player, tables
 * and board are shared instances, not state of these objects.
 */
import { engine } from '@/engine';
import type { GearBoard } from '@/gearboard';
import { type HeadlessOptions, runHeadless } from '@/host/HeadlessHost';
import type { LaneWorld, WorldBattle } from '@/lane';
import { DataMgr, PlayerMgr, type WorldPlayerMgr, type WorldTables } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import { BlockSquaresPlayerMgr } from '@/worlds/block/BlockSquaresPlayerMgr';
import { blockLaneWorld } from '@/worlds/block/battle/blockLane';
import { blockProfile } from '@/worlds/block/blockProfile';
import { blockWorld } from '@/worlds/block/blockWorld';
import { gooseLaneWorld } from '@/worlds/goose/battle/gooseLane';
import { QQEvoluGameData } from '@/worlds/goose/battle/QQEvoluGameData';
import { GooseBoard } from '@/worlds/goose/gears/GooseBoard';
import { gooseProfile } from '@/worlds/goose/gooseProfile';
import { QQDataMgr } from '@/worlds/goose/QQDataMgr';
import { QQPlayerMgr } from '@/worlds/goose/QQPlayerMgr';
import { QQVentrelDataMgr } from '@/worlds/goose/QQVentrelDataMgr';
import { EvoluGameData } from '@/worlds/main/battle/EvoluGameData';
import { mainLaneWorld } from '@/worlds/main/battle/mainLane';
import { MainBoard } from '@/worlds/main/gears/MainBoard';
import { mainProfile } from '@/worlds/main/mainProfile';
import type { WorldProfile } from '@/worlds/shared/WorldProfile';
import { HANDS } from './block/hands';
import { playBoard } from './block/playBoard';
import type { Gift } from './gifts';
import { type BattleRecord, playBattle } from './playBattle';
import type { Style } from './styles';

/** Tasks are not everywhere. */
type Player = WorldPlayerMgr &
  Pick<PlayerMgr, 'initUnlocks' | 'isInGuideGameShop'> &
  Partial<Pick<PlayerMgr, 'getTask' | 'getTaskReward' | 'addTask'>>;

/** A world as somebody plays it. */
export interface World {
  readonly profile: WorldProfile;
  readonly lane: LaneWorld;
  /**
   * `getTask`, `getTaskReward` and `addTask` may be undefined here, so check for them before a
   * call.
   */
  readonly player: Player;
  readonly tables: WorldTables;
  /** What the home screen gives. */
  readonly gifts: readonly Gift[];
  /** Starts the program and goes there. */
  start(options: HeadlessOptions): Promise<void>;
  /** A battle from its start to the pay-out. `begin` is one of its ways to start. */
  play(style: Style, begin: (battle: WorldBattle) => boolean): BattleRecord;
}

/** One in which a gear board makes the soldiers. */
export interface GearWorld extends World {
  readonly board: GearBoard;
  createBattle(): WorldBattle;
}

/**
 * Without `as const` the entries would widen to `string` and no longer fit `Gift`.
 */
const ALL_GIFTS = ['sign-in', 'wheel', 'idle', 'milestones', 'missions'] as const;

const main: GearWorld = {
  profile: mainProfile,
  lane: mainLaneWorld,
  gifts: ALL_GIFTS,
  // A getter asks for the instance at each access; a plain property would ask while this module
  // loads, before `start` has run.
  get player() {
    return PlayerMgr.getInstance();
  },
  get tables() {
    return DataMgr.getInstance();
  },
  get board() {
    return MainBoard.getInstance();
  },
  createBattle: () => new EvoluGameData(),
  async start(options) {
    await startPlayer(options);
  },
  play: (style, begin) => playBattle(main, style, begin),
};

const geese: GearWorld = {
  profile: gooseProfile,
  lane: gooseLaneWorld,
  gifts: ALL_GIFTS,
  get player() {
    return QQPlayerMgr.getInstance();
  },
  get tables() {
    return QQDataMgr.getInstance();
  },
  get board() {
    return GooseBoard.getInstance();
  },
  createBattle: () => new QQEvoluGameData(),
  async start(options) {
    const { default: tables } = await import('@content/goose/QQventlrecfgs/tables/GameJsonCfg');
    const content = { QQventlrecfgs: { tables: { GameJsonCfg: tables.GameJsonCfg() } } };
    // `content` comes after the spread, so it replaces any `content` in the options.
    await startPlayer({ ...options, content });
    let isReady = false;
    const loadPlayer = () =>
      QQPlayerMgr.getInstance().preloadData(() => {
        isReady = true;
      });
    // Each step starts in the callback of the one before: configuration, then tables, then player.
    // Only the last sets `isReady`.
    QQVentrelDataMgr.getInstance().loadCfg(() => QQDataMgr.getInstance().preload(loadPlayer));
    // Advances a sixtieth of a second per turn until the player is loaded. An engine error also
    // ends the wait, so `start` can resolve with `isReady` still false.
    while (!isReady && !engine.errors.length) await runHeadless(1 / 60);
  },
  play: (style, begin) => playBattle(geese, style, begin),
};

const blocks: World = {
  profile: blockProfile,
  lane: blockLaneWorld,
  gifts: ['wheel', 'missions'],
  get player() {
    return BlockSquaresPlayerMgr.getInstance();
  },
  get tables() {
    return blockWorld.tables;
  },
  async start(options) {
    const { blockSet } = await import('@content/block/blocksquarecfg/set');
    await startPlayer(options);
    // The tables get their data after the program has started, but before the player preloads.
    blockWorld.tables.data = blockSet();
    BlockSquaresPlayerMgr.getInstance().preloadData();
  },
  // Only the name of the style counts here: it picks the hand, and flags such as `merges` or
  // `weighs` are not passed on.
  play: (style, begin) => playBoard(HANDS[style.name], begin),
};

/**
 * Left without a type annotation, so `main` and `geese` keep `board` and `createBattle`, which a
 * plain `World` lacks.
 */
export const WORLDS = { main, geese, blocks };

export type WorldName = keyof typeof WORLDS;
