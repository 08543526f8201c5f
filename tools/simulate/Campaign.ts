import { engine } from '@/engine';
import { DailyDungeonsID, DataMgr, enumVentrelGearParameterCfg, PlayerMgr } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import { mainProfile } from '@/worlds/main/mainProfile';
import { playCards } from './cards';
import { type Income, note, type Source, takeGifts } from './gifts';
import { type BattleRecord, playBattle } from './playBattle';
import { spend, travel } from './spend';
import { STYLES, type Style } from './styles';

export interface Order {
  style: Style['name'];
  seed: number;
  /** The first and the last time line to play. */
  from?: number;
  lines: number;
  /** The last level to play, for a look at the beginning. */
  to?: number;
}

export interface Played extends BattleRecord {
  line: number;
  level: number;
  age: number;
  /** Minutes of play at its start. */
  at: number;
}

/** What a player remembers. Times are minutes of play. */
export interface Story {
  style: Style['name'];
  battles: Played[];
  /** Diamonds that dungeons paid for a win, 0 for a defeat. */
  dungeons: { dungeon: DailyDungeonsID; level: number; diamonds: number }[];
  /** Each time something new came: a level, an age, a soldier, a gear, a card, a feature. */
  news: number[];
  ages: { line: number; age: number; at: number; leap: number }[];
  minutes: number;
  days: number;
  /** What came from where, in the first hour and after it. */
  incomes: [Partial<Record<Source, Income>>, Partial<Record<Source, Income>>];
  /** The level that could not be won. */
  stuck?: { line: number; level: number };
}

/** Minutes of play in a day. */
const SESSION = 60;
const DAY = 86_400;
const NEW_AGE = 8;
/** Who loses a level so often in a row gives up. */
const PATIENCE = 60;

const player = () => PlayerMgr.getInstance();
const user = () => player().getUserData();

/** One player from an empty save through some time lines, with every rule of the game but without a picture. */
export class Campaign {
  readonly story: Story;
  private readonly style: Style;
  private readonly known = new Set<string>();
  private losses = 0;
  private today = 0;

  constructor(
    private readonly order: Order,
    private readonly storage = new Map<string, string>(),
  ) {
    this.style = STYLES.find(({ name }) => name === order.style)!;
    this.story = {
      style: order.style,
      battles: [],
      dungeons: [],
      news: [],
      ages: [],
      minutes: 0,
      days: 1,
      incomes: [{}, {}],
    };
  }

  async play(): Promise<Story> {
    const { from = 1, lines, to = Number.POSITIVE_INFINITY } = this.order;
    await this.start();
    if (from > 1) {
      user().setTimeLineNum(from);
      player().getGearGuideData().finishedGuide();
    }
    while (user().getTimeLineNum() <= lines && user().getLevelMax() <= to) {
      this.playLevel();
      if (this.story.stuck || (!travel() && this.isAllWon())) break;
      if (this.story.minutes - this.today >= SESSION) await this.nextDay();
    }
    user().saveNow();
    return this.story;
  }

  private async start(now?: number): Promise<void> {
    await startPlayer({ seed: 1000 * this.order.seed + this.story.days, storage: this.storage, now });
    player().initUnlocks();
  }

  private isAllWon(): boolean {
    const isLast = user().getTimeLineNum() === DataMgr.getInstance().getTimeLineMax();
    return isLast && user().getLevelMax() > user().getLevelHighestMax();
  }

  private get incomes() {
    return this.story.incomes[this.story.minutes < SESSION ? 0 : 1];
  }

  private pass(seconds: number): void {
    this.story.minutes += seconds / 60;
    engine.step(seconds);
  }

  /** Notes when something is seen for the first time. */
  private meet(what: string): void {
    if (this.known.has(what)) return;
    this.known.add(what);
    this.story.news.push(this.story.minutes);
  }

  // ---------------------------------------------------------------------------------------------- a level

  private playLevel(): void {
    const { style, story } = this;
    const [line, level, age] = [user().getTimeLineNum(), user().getLevel(), user().getAgeNum()];
    const at = story.minutes;
    const battle = this.fight((one) => one.initData());
    story.battles.push({ ...battle, line, level, age, at });
    for (const gear of battle.offered) this.meet(`gear ${gear}`);
    if (battle.win) this.meet(`line ${line}, level ${level}`);
    this.losses = battle.win ? 0 : this.losses + 1;
    if (this.losses >= PATIENCE) story.stuck = { line, level };

    const bought = spend(style, this.losses);
    this.pass(style.purchase * bought.taps + NEW_AGE * bought.ages);
    for (let reached = age + 1; reached <= user().getAgeNum(); reached++) {
      this.meet(`line ${line}, age ${reached}`);
      story.ages.push({ line, age: reached, at: story.minutes, leap: bought.leap });
    }
    for (const { id, isLock } of user().getRoleInfoList())
      if (isLock) this.meet(`line ${line}, soldier ${player().getRealRoleId(id)}`);
    if (style.gifts !== 'none') takeGifts(style.gifts === 'videos', this.incomes);
    if (style.cards) playCards(mainProfile);
    for (const { id } of player().getCardData().getCardList()) this.meet(`card ${id}`);
    for (const [feature, isOpen] of Object.entries(user().data))
      if (feature.endsWith('Lock') && isOpen) this.meet(feature);
  }

  /** A battle with its pay-out. */
  private fight(begin: Parameters<typeof playBattle>[1]): BattleRecord {
    const [gold, diamonds] = [user().getGoldNum(), user().getDiamondNum()];
    const battle = playBattle(this.style, begin);
    this.pass(battle.time + this.style.pause);
    user().payOwed();
    while (player().getTask()?.stage === 1) player().getTaskReward();
    note(this.incomes, 'playing', user().getGoldNum() - gold, user().getDiamondNum() - diamonds);
    return battle;
  }

  // ---------------------------------------------------------------------------------------------- a day

  /** Now the game stays open over midnight, now it is closed and started again. */
  private async nextDay(): Promise<void> {
    const { story, style } = this;
    this.today = story.minutes;
    story.days++;
    if (story.days % 2) {
      engine.step(DAY);
      player().upTime(1);
    } else {
      user().saveNow();
      await this.start(engine.now() + DAY * 1000);
    }
    if (!style.cards) return;
    const entries = DataMgr.getInstance().getParamCfgValue(enumVentrelGearParameterCfg.CopyFreeTime);
    for (let i = 0; i < entries; i++) {
      this.playDungeon(DailyDungeonsID.Dungeon, DataMgr.getInstance().getNewCopyLevelCfgList(DailyDungeonsID.Dungeon));
      this.playDungeon(DailyDungeonsID.Boss, DataMgr.getInstance().getBossLevelCfgList());
    }
  }

  /** The first level that isn't won yet, or the last one again. */
  private playDungeon(dungeon: DailyDungeonsID, levels: readonly { id: number; luck: number }[]): void {
    const { id, luck } = levels[Math.min(player().getDailyData().getDailyMaterialsPass(dungeon), levels.length - 1)]!;
    player().getDailyData().addDailyMaterials(dungeon);
    const { win } = this.fight((one) =>
      dungeon === DailyDungeonsID.Boss ? one.initBossData(dungeon, id) : one.initDailyCounterpartData(dungeon, id),
    );
    if (win) this.meet(`dungeon ${dungeon}, level ${id}`);
    this.story.dungeons.push({ dungeon, level: id, diamonds: win ? luck : 0 });
  }
}
