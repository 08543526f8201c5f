/*
 * Brings up a fresh headless game for a test and hands back its loaded player. Old engine state
 * and instances go first, then the host starts with the tables as content, and the managers load
 * one after the other until the loading event arrives.
 */
import { engine } from '@/engine';
import { BaseEventName, EventMgr, resetInstances, services } from '@/framework';
import { HeadlessHost, type HeadlessOptions, runHeadless } from '@/host/HeadlessHost';
import { global } from '../config/EvoluEnum';
import { PlayerMgr } from '../PlayerMgr';
import { playerServices } from '../playerServices';
import { DataMgr } from '../tables/DataMgr';
import type { Tables } from '../tables/Tables';
import { VentrelDataMgr } from '../tables/VentrelDataMgr';

interface Options extends HeadlessOptions {
  /** Tables of the gear set in place of the game's; the main set is empty then. */
  tables?: Partial<Tables>;
}

type MemoryContent = NonNullable<HeadlessOptions['content']>;

/**
 * Without `tables` the real sets are imported on demand, so tests with their own tables don't load
 * them.
 */
async function tablesOf(tables?: Partial<Tables>): Promise<MemoryContent> {
  const bundle = (assets: Record<string, unknown>) => ({ tables: assets });
  if (tables) {
    return { ventlrecfgsGoogle: bundle({ GameJsonCfg: { ...tables } }), configs: bundle({ GameJsonCfg: {} }) };
  }
  const { gearSet, mainSet } = await import('@content/main/configs/sets');
  const gears = gearSet(true);
  return {
    ventlrecfgsGoogle: bundle({ GameJsonCfg: gears }),
    configs: bundle({ GameJsonCfg: mainSet(), SubGameJsonCfg: { SubGameCfg: gears.SubGameCfg } }),
  };
}

/**
 * For tests: starts the game (again) without a screen, with all tables loaded and the player that `storage` holds. Later
 * time passes with `runHeadless`.
 */
export async function startPlayer({ tables, ...options }: Options = {}): Promise<PlayerMgr> {
  engine.reset();
  resetInstances();
  Object.assign(global, { isPay: false, isPayStore: false, isUesAdPost: false });
  engine.log.level = 'off';
  // Bundles merge by name only: one in `options.content` replaces the whole bundle of that name,
  // not single tables in it.
  engine.start(new HeadlessHost({ ...options, content: { ...(await tablesOf(tables)), ...options.content } }));
  Object.assign(services, playerServices());
  const player = PlayerMgr.getInstance();
  let isReady = false;
  // Listens before loading begins, so the event can't be missed.
  EventMgr.getInstance().on(BaseEventName.Loading, player, () => {
    isReady = true;
  });
  VentrelDataMgr.getInstance().loadCfg(() => DataMgr.getInstance().preload(() => player.preload()));
  // Gives up after 60 frames, one second of game time; the error then lists what the engine noted.
  for (let frame = 0; frame < 60 && !isReady; frame++) await runHeadless(1 / 60);
  if (!isReady) throw new Error(`the player didn't load: ${engine.errors.join('; ')}`);
  return player;
}
