import { engine } from '@/engine';
import type { WorldBattle } from '@/lane';
import { DailyDungeonsID } from '@/player';
import { playCards } from './cards';
import { type Income, note, type Source, takeGifts } from './gifts';
import type { BattleRecord } from './playBattle';
import { spend, travel } from './spend';
import { STYLES, type Style } from './styles';
import { WORLDS, type World, type WorldName } from './World';

export interface Order {
  /** The main world without one. */
  world?: WorldName;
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
    private readonly world: World = WORLDS[order.world ?? 'main'],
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
      this.user.setTimeLineNum(from);
      this.player.getGearGuideData().finishedGuide();
    }
    while (this.user.getTimeLineNum() <= lines && this.user.getLevelMax() <= to) {
      this.playLevel();
      if (this.story.stuck || (!travel(this.world) && this.isAllWon())) break;
      if (this.story.minutes - this.today >= SESSION) await this.nextDay();
    }
    this.user.saveNow();
    return this.story;
  }

  private async start(now?: number): Promise<void> {
    await this.world.start({ seed: 1000 * this.order.seed + this.story.days, storage: this.storage, now });
    this.player.initUnlocks();
  }

  private isAllWon(): boolean {
    const isLast = this.user.getTimeLineNum() === this.world.tables.getTimeLineMax();
    return isLast && this.user.getLevelMax() > this.user.getLevelHighestMax();
  }

  private get player() {
    return this.world.player;
  }

  private get user() {
    return this.player.getUserData();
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
    const [line, level, age] = [this.user.getTimeLineNum(), this.user.getLevel(), this.user.getAgeNum()];
    const at = story.minutes;
    const battle = this.fight((one) => one.initData());
    story.battles.push({ ...battle, line, level, age, at });
    for (const gear of battle.offered) this.meet(`gear ${gear}`);
    if (battle.win) this.meet(`line ${line}, level ${level}`);
    this.losses = battle.win ? 0 : this.losses + 1;
    if (this.losses >= PATIENCE) story.stuck = { line, level };

    const bought = spend(this.world, style, this.losses);
    this.pass(style.purchase * bought.taps + NEW_AGE * bought.ages);
    for (let reached = age + 1; reached <= this.user.getAgeNum(); reached++) {
      this.meet(`line ${line}, age ${reached}`);
      story.ages.push({ line, age: reached, at: story.minutes, leap: bought.leap });
    }
    for (const { id, isLock } of this.user.getRoleInfoList())
      if (isLock) this.meet(`line ${line}, soldier ${this.player.getRealRoleId(id)}`);
    if (style.gifts !== 'none') takeGifts(this.world, style.gifts === 'videos', this.incomes);
    if (style.cards) playCards(this.world.profile);
    for (const { id } of this.player.getCardData().getCardList()) this.meet(`card ${id}`);
    for (const [feature, isOpen] of Object.entries(this.user.data))
      if (feature.endsWith('Lock') && isOpen) this.meet(feature);
  }

  /** A battle with its pay-out. */
  private fight(begin: (battle: WorldBattle) => boolean): BattleRecord {
    const [gold, diamonds] = [this.user.getGoldNum(), this.user.getDiamondNum()];
    const battle = this.world.play(this.style, begin);
    this.pass(battle.time + this.style.pause);
    this.user.payOwed();
    while (this.player.getTask?.()?.stage === 1) this.player.getTaskReward?.();
    note(this.incomes, 'playing', this.user.getGoldNum() - gold, this.user.getDiamondNum() - diamonds);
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
      this.player.upTime(1);
    } else {
      this.user.saveNow();
      await this.start(engine.now() + DAY * 1000);
    }
    if (!style.cards) return;
    const entries = this.world.tables.getParam('CopyFreeTime', 0);
    for (let i = 0; i < entries; i++) {
      this.playDungeon(DailyDungeonsID.Dungeon, this.world.tables.getNewCopyLevelCfgList(DailyDungeonsID.Dungeon));
      this.playDungeon(DailyDungeonsID.Boss, this.world.tables.getBossLevelCfgList());
    }
  }

  /** The first level that isn't won yet, or the last one again. */
  private playDungeon(dungeon: DailyDungeonsID, levels: readonly { id: number; luck: number }[]): void {
    const { id, luck } =
      levels[Math.min(this.player.getDailyData().getDailyMaterialsPass(dungeon), levels.length - 1)]!;
    this.player.getDailyData().addDailyMaterials(dungeon);
    const { win } = this.fight((one) =>
      dungeon === DailyDungeonsID.Boss ? one.initBossData(dungeon, id) : one.initDailyCounterpartData(dungeon, id),
    );
    if (win) this.meet(`dungeon ${dungeon}, level ${id}`);
    this.story.dungeons.push({ dungeon, level: id, diamonds: win ? luck : 0 });
  }
}
