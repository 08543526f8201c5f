import { engine } from '@/engine';
import { DailyDungeonsID, DataMgr, PlayerMgr } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import { playCards } from './cards';
import { type BattleRecord, playBattle } from './playBattle';
import { spend, travel } from './spend';
import { STYLES, type Style } from './styles';

/** A day's play, in minutes. */
const SESSION = 60;
const DAY = 86_400;
/** Who loses a level so often in a row gives up. */
const STUCK = 60;

export interface Played extends BattleRecord {
  line: number;
  level: number;
  age: number;
  /** Minutes of play at the battle's end. */
  at: number;
}

export type News = 'level' | 'age' | 'soldier' | 'gear' | 'card' | 'feature' | 'dungeon' | 'line';

export interface Story {
  style: Style['name'];
  seed: number;
  battles: Played[];
  dungeons: (Played & { boss: boolean })[];
  /** Minutes of play at which something new came. */
  news: { at: number; what: News }[];
  ages: { line: number; age: number; at: number; level: number }[];
  /** The level that could not be won. */
  stuck?: { line: number; level: number };
}

export interface Order {
  style: Style['name'];
  seed: number;
  /** The first and the last time line to play. */
  from?: number;
  lines: number;
  /** Diamonds that earlier time lines have left. */
  diamonds?: number;
  /** The last level to play, for a look at the beginning. */
  to?: number;
}

const player = () => PlayerMgr.getInstance();
const user = () => player().getUserData();

/** One player from an empty save through some time lines. */
export async function playCampaign({
  style: name,
  seed,
  from = 1,
  lines,
  diamonds = 0,
  to = Number.POSITIVE_INFINITY,
}: Order): Promise<Story> {
  const style = STYLES.find((one) => one.name === name)!;
  await startPlayer({ seed });
  player().initUnlocks();
  if (from > 1) {
    user().setTimeLineNum(from);
    player().getGearGuideData().finishedGuide();
  }
  user().addDiamondNum(diamonds);
  const story: Story = { style: name, seed, battles: [], dungeons: [], news: [], ages: [] };
  const seen = { gears: new Set<number>(), features: 0, levelMax: 1 };
  let seconds = 0;
  let losses = 0;
  let today = 0;
  const now = () => seconds / 60;
  const tell = (what: News, count = 1) => {
    if (count > 0) story.news.push({ at: now(), what });
  };
  const pass = (time: number): void => {
    seconds += time;
    engine.step(time);
  };
  const collect = ({ gold, diamonds }: BattleRecord): void => {
    user().addGoldNum(gold);
    user().addDiamondNum(diamonds);
    while (player().getTask()?.stage === 1) player().getTaskReward();
  };
  const features = () =>
    ['dungeonLock', 'cardLock', 'luckyLock', 'medicineLock', 'signLock'].filter((key) => (user().data as never)[key])
      .length;

  while (user().getTimeLineNum() <= lines && user().getLevelMax() <= to) {
    const [line, level, age] = [user().getTimeLineNum(), user().getLevel(), user().getAgeNum()];
    const battle = playBattle(style, (one) => one.initData());
    pass(battle.time + style.pause);
    story.battles.push({ ...battle, line, level, age, at: now() });
    collect(battle);
    losses = battle.win ? 0 : losses + 1;
    tell('gear', [...battle.seen].filter((gear) => !seen.gears.has(gear)).length);
    for (const gear of battle.seen) seen.gears.add(gear);
    if (battle.win && user().getLevelMax() > seen.levelMax) tell('level');
    seen.levelMax = user().getLevelMax();
    if (features() > seen.features) tell('feature');
    seen.features = features();

    const bought = spend(style, losses);
    pass(style.purchase * (bought.levels + bought.soldiers) + 8 * bought.ages);
    tell('soldier', bought.soldiers);
    tell('age', bought.ages);
    for (let i = bought.ages; i > 0; i--)
      story.ages.push({ line, age: user().getAgeNum() - i + 1, at: now(), level: user().getLevelMax() });
    if (style.cards) tell('card', playCards());
    if (losses >= STUCK) {
      story.stuck = { line, level };
      return story;
    }
    if (travel()) {
      tell('line');
      seen.levelMax = 1;
    }
    if (now() - today < SESSION) continue;
    engine.step(DAY);
    today = now();
    player().upTime(1);
    if (style.cards) playDungeons();
  }
  return story;

  /** The free entries of a day: the next level, as long as it can be won. */
  function playDungeons(): void {
    for (const dungeon of [DailyDungeonsID.Dungeon, DailyDungeonsID.Boss]) {
      const isBoss = dungeon === DailyDungeonsID.Boss;
      const rows = isBoss
        ? DataMgr.getInstance().getBossLevelCfgList()
        : DataMgr.getInstance().getNewCopyLevelCfgList(dungeon);
      for (let entry = 0; entry < 2; entry++) {
        const row = rows[Math.min(player().getDailyData().getDailyMaterialsPass(dungeon), rows.length - 1)]!;
        const before = player().getDailyData().getDailyMaterialsPass(dungeon);
        const battle = playBattle(style, (one) =>
          isBoss ? one.initBossData(dungeon, row.id) : one.initDailyCounterpartData(dungeon, row.id),
        );
        pass(battle.time + style.pause);
        story.dungeons.push({
          ...battle,
          line: user().getTimeLineNum(),
          level: row.id,
          age: user().getAgeNum(),
          at: now(),
          boss: isBoss,
        });
        collect(battle);
        if (battle.win) user().addDiamondNum(row.luck);
        if (player().getDailyData().getDailyMaterialsPass(dungeon) > before) tell('dungeon');
      }
    }
  }
}
