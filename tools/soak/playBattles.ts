import { engine, type Node, seededRandom, Toggle } from '@/engine';
import { EventMgr } from '@/framework';
import { settled } from '@/host/HeadlessHost';
import type { WorldLaneCtrl } from '@/lane';
import { DailyDungeonsID } from '@/player';
import { HubTab } from '@/worlds/shared/hub/HubWorld';
import type { WorldHome } from '@/worlds/shared/hub/WorldHome';
import type { WorldProfile } from '@/worlds/shared/WorldProfile';
import { SOAKED, type SoakedName } from './hubs';
import { Monkey } from './Monkey';

export interface Batch {
  /** The main world without one. */
  world?: SoakedName;
  seed: number;
  battles: number;
}

export interface Log {
  battles: number;
  /** How often something happened. */
  tally: Record<string, number>;
  /** Seconds of battle. */
  seconds: number;
  faults: string[];
}

const FRAME = 1 / 60;
/** A battle of so many seconds has no end. */
const ENDLESS = 1800;
/** Content arrives in one of so many frames. */
const LOADS = 60;
const LAST_LEVEL = 90;
/** Both dungeons are open after this level. */
const DUNGEONS_OPEN = 6;
const BACK_HOME = 1;
/** Nodes may differ by what a level shows, not by what battles leave behind. */
const GROWTH = 1.3;

/** Battles of all kinds in one run of the program, which ends early when `signal` says so. */
export async function playBattles({ world: name = 'main', seed, battles }: Batch, signal?: AbortSignal): Promise<Log> {
  const random = seededRandom(seed);
  const { profile, open, play, keepBooks } = SOAKED[name];
  const { home, alwaysOpen } = await open();
  engine.seed(seed);
  const ctrl = home.ndMain as WorldLaneCtrl;
  let root: Node = home.node;
  while (root.parent) root = root.parent;
  const monkey = new Monkey(ctrl, random, alwaysOpen, play);
  const books = keepBooks(ctrl);
  const log: Log = { battles: 0, tally: monkey.tally, seconds: 0, faults: [] };
  const run = async (seconds: number, isDone = () => false, each = () => {}): Promise<boolean> => {
    for (let time = 0; time < seconds; time += FRAME) {
      signal?.throwIfAborted();
      if (isDone()) return true;
      engine.step(FRAME);
      each();
      log.seconds += FRAME;
      if (random() * LOADS < 1) await settled();
    }
    return isDone();
  };
  await run(BACK_HOME);
  let nodes = 0;
  for (; log.battles < battles && !log.faults.length; log.battles++) {
    grow(profile, random);
    const prize = start(profile, home, ctrl, random);
    books.open();
    monkey.begin();
    const hasEnded = await run(
      ENDLESS,
      () => monkey.isHome,
      () => monkey.update(FRAME),
    );
    if (!hasEnded) books.faults.push('the battle has no end');
    if (books.close(prize)) monkey.note('won');
    if (log.battles === 1) nodes = count(root);
    else if (nodes && count(root) > nodes * GROWTH) books.faults.push('nodes are left behind');
    log.faults = [...books.faults, ...engine.errors].map(
      (fault) => `--seed ${seed}, battle ${log.battles + 1}: ${fault}`,
    );
  }
  return log;
}

/** Another level, with the soldiers that somebody has there. */
function grow({ player, tables, events }: WorldProfile, random: () => number): void {
  const user = player.getUserData();
  const levelMax = 1 + Math.floor(Math.min(LAST_LEVEL, user.getLevelHighestMax()) * random());
  const level = random() < 0.7 ? levelMax : 1 + Math.floor(levelMax * random());
  const ageNum = Math.min(tables.getTimeLimeAgeMax(1), Math.ceil(levelMax / 6.2));
  Object.assign(user.data, { level: levelMax, levelMax, ageNum });
  for (const role of user.data.roleInfo)
    Object.assign(role, { isLock: true, stage: 2 + Math.floor(8 * random()), oldAge: 0 });
  // Opens what is open to whoever has come so far, whichever level he plays again.
  user.passLevel(0);
  user.data.level = level;
  EventMgr.getInstance().emit(events.UpLevelView);
}

/** A level, or a dungeon or a boss if they are open, from the tab where it is. Returns the diamonds that a win pays beside the result. */
function start(
  { player, tables, events }: WorldProfile,
  home: WorldHome,
  ctrl: WorldLaneCtrl,
  random: () => number,
): number {
  const choose = (tab: HubTab): void => {
    home.togCon.node.getChildByName(tab)!.getComponent(Toggle)!.isChecked = true;
  };
  const [dice, choice] = [random(), random()];
  if (dice < 0.7 || player.getUserData().getLevelMax() <= DUNGEONS_OPEN) {
    choose(HubTab.Home);
    ctrl.btnStart.emit('click');
    return 0;
  }
  choose(HubTab.Dungeons);
  const isBoss = dice < 0.85;
  const dungeon = isBoss ? DailyDungeonsID.Boss : DailyDungeonsID.Dungeon;
  const rows = isBoss ? tables.getBossLevelCfgList() : tables.getNewCopyLevelCfgList(dungeon);
  const { id, luck } = rows[Math.floor(choice * rows.length)]!;
  EventMgr.getInstance().emit(isBoss ? events.BossStart : events.DailyDungeonsStart, dungeon, id);
  return luck;
}

const count = (node: Node): number => node.children.reduce((sum, child) => sum + count(child), 1);
