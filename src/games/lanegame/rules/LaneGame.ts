import type { Vec2 } from '@/engine';
import { EventMgr, LogMgr, services, Utils } from '@/framework';
import {
  type BossStats,
  type EvolutionTroopItem,
  fighterOf,
  LaneBattle,
  SHAPES,
  type SideBase,
  type SkillEntry,
  type Troop,
  type TroopStats,
  WIND_UPS,
} from '@/lane';
import { EvoluCampType, EvoluGameStage, EvoluParameter, edition, GameConfig, GameSkillType } from '@/player';
import type { LaneGameEvents, LaneGameProfile } from '../LaneGameProfile';
import { GameParameter } from '../parameters';
import type { GameLevelRow } from '../rows';
import { GiftBag } from './GiftBag';

const { OurSide, Enemy } = EvoluCampType;
const LINE = 1;
const SHOOTER = 2;
const HEART = 40;
const WRONG_TABLE = '配置错误2 :0-0';

/** Skills by their rows. */
export const SKILLS: Readonly<Record<number, GameSkillType>> = {
  10: GameSkillType.Freeze,
  11: GameSkillType.Sentiment,
  12: GameSkillType.Star,
  13: GameSkillType.Back,
};

/** What a cell says like "4,10;5,2". */
export const pairsIn = (text: string): { id: number; num: number }[] =>
  text
    .split(GameConfig.splitCount)
    .map((group) => group.split(GameConfig.splitNum).map(Number))
    .map(([id = 0, num = 0]) => ({ id, num }));

/**
 * The battle of a small game on the lane: both sides grow through the ages, beaten enemies fill a bar, and a full one
 * brings a gift. Soldiers come from the game's own machine, which says `onSendSoldierOut`.
 */
export class LaneGame extends LaneBattle {
  readonly bag = new GiftBag(this);
  override readonly buffList = this.bag.held;
  /** Row of the enemy's present level. */
  level = 1;
  ourSideBaseID = 1;
  enemyBaseID = 1;
  /** Seconds until the enemy's next level; -1 for none. */
  baseUpgradeTime = 0;
  /** How long the machine rests, and still has to. */
  diceTimeMax = 10;
  diceTime = 0;
  /** Gifts can't make it rest less. */
  readonly shortestRest: number = 3;
  /** Quality of the next gifts. */
  cardPoolQuality = 1;
  /** How long ago each result of the machine was drawn, and how long it has to be at least. */
  readonly buffTime: Record<string, number> = {};
  /** Bosses on their way to our side. */
  bossList: number[] = [];
  /** Only the first one counts down. */
  skillList: { readonly id: number; time: number }[] = [];
  /** Experience counts; not while a gift is chosen. */
  canadd = true;
  /** Whoever lets this choice go gets better gifts next time, once. */
  isAddBuffLevel = true;
  /** Seconds of play, without pauses. */
  played = 0;
  /** Share of the enemy's home that was left when things went best. */
  leastLeft = 1;
  /** What a choice of gifts has interrupted: the fight, or the player's own pause. */
  private before = EvoluGameStage.Start;

  constructor(
    readonly profile: LaneGameProfile,
    ...bases: [] | [SideBase, SideBase]
  ) {
    super(...bases);
    profile.progress.ages = this;
    this.initMachine();
  }

  /** What the tables say about the machine. */
  protected initMachine(): void {
    const { tables } = this.profile;
    this.diceTimeMax = this.diceTime = Math.trunc(tables.getParamCfgValue(GameParameter.DiceCD));
    const gaps = tables.getParamCfgValue<readonly number[]>(GameParameter.DiceLeopardMin, []);
    for (const [i, gap] of gaps.entries()) this.buffTime[`${i + 1}Max`] = gap;
  }

  protected send(event: keyof LaneGameEvents, ...values: unknown[]): void {
    EventMgr.getInstance().emit(this.profile.events[event]!, ...values);
  }

  // ---------------------------------------------------------------------------------------------- course

  initData(): void {
    const { progress } = this.profile;
    progress.init();
    this.begin();
    this.buffList.length = 0;
    this.upData();
    this.gameStage = EvoluGameStage.Start;
  }

  /** Our base as its age has it, whole again. */
  showOwnBase(): void {
    this.enterAge(this.ourSideBase, this.ourSideBaseID);
  }

  protected enterAge(base: SideBase, age: number, strength = 1): void {
    const row = this.profile.tables.getTimeLineAgeCfg(LINE, age);
    if (!row) return;
    this.view.aged(base, row);
    base.setHp(row.Hp * strength);
  }

  /** The present level: its waves take the place of those that haven't come yet. */
  upData(): void {
    const { tables, progress } = this.profile;
    progress.loadData(this.level);
    const row = tables.getLevelCfgById(this.level);
    this.initTroopList(row);
    if (!row) return;
    this.enemyBaseID = row.base;
    this.baseUpgradeTime = row.EvolveTime || -1;
    this.enterAge(this.enemyBase, row.base, this.enemyStrength);
  }

  /** By how much the enemy's base is stronger than its age. */
  protected get enemyStrength(): number {
    return 1;
  }

  /** The enemy's next level, up to the last one. */
  onNextLevel(): void {
    if (!this.profile.tables.getLevelCfgById(this.level + 1)) {
      this.baseUpgradeTime = -1;
      return;
    }
    this.level++;
    this.upData();
  }

  protected initTroopList(row: GameLevelRow | null): void {
    this.troopList = [];
    this.troopMax = 0;
    if (!row) {
      this.tellWrongTable();
      return;
    }
    const waves = this.wavesIn(row);
    for (const i of waves) {
      const units = this.unitsOf(row[`battle${i}`]);
      if (units.length) this.troopList.push({ time: row[`time${i}`]!, list: units });
      for (const { num } of units) this.troopMax += num;
    }
    this.profile.progress.setMaxWaveNum(waves.length);
  }

  protected tellWrongTable(): void {
    services.tip(WRONG_TABLE);
  }

  /** Numbers of its waves; with some games they end at the first one that is missing. */
  private wavesIn(row: GameLevelRow): number[] {
    const waves = Utils.getRange(1, EvoluParameter.WaveMax).filter((i) => row[`time${i}`] !== undefined);
    return this.profile.endsAtGap ? waves.filter((wave, i) => wave === i + 1) : waves;
  }

  private unitsOf(text = ''): { id: number; num: number }[] {
    return pairsIn(text).filter(({ id, num }) => num > 0 && !edition.hidesEnemy(id));
  }

  protected beginWave(): number {
    const { progress } = this.profile;
    const wave = progress.getWave();
    progress.addWave();
    return wave;
  }

  protected override tick(dt: number): void {
    const { hp, hpMax } = this.enemyBase;
    this.played += dt;
    this.leastLeft = Math.min(this.leastLeft, hp / hpMax);
    const boss = this.bossList.shift();
    if (boss !== undefined) this.addBoss(boss, OurSide);
    this.diceTime -= dt;
    if (this.baseUpgradeTime !== -1) {
      this.baseUpgradeTime -= dt;
      if (this.baseUpgradeTime <= 0) this.onNextLevel();
    }
    this.fireSkills(dt);
  }

  private fireSkills(dt: number): void {
    const [next] = this.skillList;
    if (!next) return;
    next.time -= dt;
    if (next.time > 0) return;
    this.skillList.shift();
    const row = this.profile.tables.getDiceCfg(next.id);
    if (row && SKILLS[row.ID] !== undefined) this.useSkill(SKILLS[row.ID]!, row.EffectValue);
  }

  override useSkill(type: GameSkillType, value = 0): void {
    this.send('AniSkill', type);
    super.useSkill(type, value);
  }

  /** Meteors have been announced when they began to fall. */
  protected override endSkill(entry: SkillEntry): void {
    if (entry.id === GameSkillType.Freeze) this.send('AniSkill', entry.id);
    super.endSkill(entry);
  }

  // ---------------------------------------------------------------------------------------------- units

  protected troopStats(id: number, camp: EvoluCampType, _item: EvolutionTroopItem | null): TroopStats | null {
    const { tables, progress } = this.profile;
    const row = tables.getEnemySoldierCfgById(id);
    const figure = tables.getSoldierCfgById(id);
    if (!row || !figure) return null;
    const power = progress.getHard(camp) * (camp === OurSide ? 1 + this.getAddTroop(id) : 1);
    const shoots = figure.ATKType === SHOOTER;
    const { exp, muscle } = row;
    return {
      ...{ id, kind: figure.SoldType, shoots, exp, muscle, voice: figure.void1, windUp: WIND_UPS[figure.id - 1] },
      ...{ hp: row.hp * power, attack: row.atk * power, shape: SHAPES[fighterOf(figure.SoldType, shoots)] },
    };
  }

  protected bossStats(id: number, camp: EvoluCampType): BossStats | null {
    const row = this.profile.tables.getBossCfg(id);
    if (!row) return null;
    const power = camp === OurSide ? this.guestPower : 1;
    const { hp, atk, icon, prefab } = row;
    return { id, kind: 0, shoots: false, hp: hp * power, attack: atk * power, icon, prefab, shape: SHAPES.boss };
  }

  /** How many times as strong as in its table a boss of ours is. */
  protected get guestPower(): number {
    return (1 + this.getAddBoss()) * this.profile.progress.getHard(OurSide);
  }

  /** Soldiers of a type, 1 to 3, as our age has them. A fraction counts as one more. */
  onSendSoldierOut(type: number, count: number, age = this.ourSideBaseID): void {
    const { more, times } = this.profile.gifts;
    let soldiers = count;
    for (const id of more) {
      soldiers += this.bag.worthOf(id);
      this.spend(id);
    }
    if (this.getBuffValue(times)) soldiers *= this.bag.worthOf(times);
    const id = 3 * (age - 1) + type;
    for (let i = 0; i < soldiers; i++) this.troopBornQueue.push({ id, at: null });
  }

  /** What an order uses up of a gift that enlarges it. */
  protected spend(id: number): void {
    this.useBuff(id);
  }

  onBossOut(id: number, times = 1): void {
    for (let i = 0; i < times; i++) this.bossList.push(id);
  }

  get isTopAge(): boolean {
    return this.ourSideBaseID >= this.profile.tables.getTimeLineAgeMax(LINE);
  }

  /** Our base goes up an age, `times` times, a second apart. */
  doUpgradeBase(times = 1): void {
    for (let i = 0; i < times; i++) this.later(i, () => this.ageUp());
  }

  protected ageUp(): void {
    if (this.isTopAge) {
      LogMgr.getInstance().info('最大时间线  无法升级');
      return;
    }
    this.ourSideBaseID++;
    this.showOwnBase();
  }

  /** At once, or after some seconds of the machine's own time; nothing comes after the end. */
  later(seconds: number, fn: () => void): void {
    const act = (): void => {
      if (this.gameStage !== EvoluGameStage.End) fn();
    };
    if (seconds > 0) this.view.afterwards(seconds, act);
    else act();
  }

  protected override dieTroopDrop(troop: Troop): void {
    if (troop.campType !== Enemy) return;
    this.dropMeat({ x: troop.x, y: troop.y + HEART } satisfies Vec2, troop.getDieMuscle());
    this.dropDiceExp(troop.getDieExp());
  }

  // ---------------------------------------------------------------------------------------------- gifts

  /** A full bar brings a choice of gifts. */
  dropDiceExp(exp: number): void {
    const { progress } = this.profile;
    if (exp <= 0 || !this.canadd) return;
    progress.addDiceExp(exp);
    if (!progress.isCanUpgrade()) return;
    progress.upgradeExp();
    this.offerGifts();
  }

  /** The battle waits until `takeGifts` has the answer. */
  offerGifts(): void {
    this.canadd = this.isAddBuffLevel = false;
    this.halt(true);
    this.view.levelUp();
  }

  /** While a gift is chosen. */
  protected halt(isHalted: boolean): void {
    if (isHalted) this.before = this.gameStage;
    this.gameStage = isHalted ? EvoluGameStage.Suspend : this.before;
  }

  /** None: the next ones will be better. */
  takeGifts(ids: readonly number[]): void {
    if (this.gameStage === EvoluGameStage.End) return;
    this.halt(false);
    this.canadd = true;
    if (ids.length) {
      this.cardPoolQuality = 1;
      for (const id of ids) this.addBuff(id);
    } else if (!this.isAddBuffLevel) {
      this.isAddBuffLevel = true;
      this.cardPoolQuality++;
    }
  }

  /** Gifts that would do nothing now. */
  useless(): readonly number[] {
    return this.bag.useless();
  }

  addBuff(id: number): void {
    this.bag.take(id);
  }

  useBuff(id: number): void {
    this.bag.use(id);
  }

  getAddTroop(id: number): number {
    return this.bag.strengthOf(id);
  }

  getAddBoss(): number {
    return this.bag.sumOf(this.profile.gifts.bosses);
  }

  /** Three alike of this kind were drawn too lately for the next throw. */
  isTooSoon(kind: number): boolean {
    return (this.buffTime[kind + 1] ?? 0) < (this.buffTime[`${kind + 1}Max`] ?? 0);
  }

  oneOf<T>(values: readonly T[]): T {
    return values[Math.floor(this.random() * values.length)]!;
  }
}
