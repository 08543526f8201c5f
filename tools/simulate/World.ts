import { engine } from '@/engine';
import type { GearBoard } from '@/gearboard';
import { type HeadlessOptions, runHeadless } from '@/host/HeadlessHost';
import type { LaneWorld, WorldBattle } from '@/lane';
import { DataMgr, PlayerMgr } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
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

/** A world in which a gear board makes the soldiers. */
export interface World {
  readonly profile: WorldProfile;
  readonly lane: LaneWorld;
  readonly player: PlayerMgr | QQPlayerMgr;
  readonly tables: DataMgr | QQDataMgr;
  readonly board: GearBoard;
  createBattle(): WorldBattle;
  /** Starts the program and goes there. */
  start(options: HeadlessOptions): Promise<void>;
}

export const WORLDS = {
  main: {
    profile: mainProfile,
    lane: mainLaneWorld,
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
  },
  geese: {
    profile: gooseProfile,
    lane: gooseLaneWorld,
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
      const { default: tables } = await import('@content/QQventlrecfgs/tables/GameJsonCfg');
      const content = { QQventlrecfgs: { tables: { GameJsonCfg: tables.GameJsonCfg() } } };
      await startPlayer({ ...options, content });
      let isReady = false;
      const loadPlayer = () =>
        QQPlayerMgr.getInstance().preloadData(() => {
          isReady = true;
        });
      QQVentrelDataMgr.getInstance().loadCfg(() => QQDataMgr.getInstance().preload(loadPlayer));
      while (!isReady && !engine.errors.length) await runHeadless(1 / 60);
    },
  },
} satisfies Record<string, World>;

export type WorldName = keyof typeof WORLDS;
