import { EventMgr, LogMgr, Utils } from '@/framework';
import { EvoluGameStage } from '@/player';
import { BOSS, GameParameter, HOME } from '../parameters';
import type { ResultRow } from '../rows';
import { type LaneGame, SKILLS } from './LaneGame';

/** Faces 1 to 3 are soldiers. */
export enum Face {
  Home = 4,
  Boss = 5,
  Skill = 6,
}
/** What three alike a throw is drawn for; none in a free one. */
const FORCED = [undefined, Face.Boss, Face.Home, Face.Skill] as const;
const FREE = 0;

export type Faces = readonly [number, number, number];

/** Three dice or reels: what they show, and what that pays. */
export class Throw {
  /** The last faces. */
  faces: Faces | null = null;

  constructor(private readonly game: LaneGame) {}

  /** `isFirst`: the first one shows a soldier, whatever was drawn. */
  draw(isFirst = false): Faces {
    const { game } = this;
    const { triple } = game.profile.gifts;
    const forced = FORCED[this.drawKind()];
    const rows = game.profile.tables.getDicePar().filter(({ ID }) => forced === undefined || ID === forced);
    const weights = rows.map(({ ID, DiceWeight }) => ({ face: ID, weight: DiceWeight }));
    const one = () => Utils.weight_rand(weights).face;
    const faces: [number, number, number] = [isFirst ? game.oneOf([1, 2, 3]) : one(), one(), one()];
    if (triple !== undefined && game.getBuffValue(triple)) {
      game.useBuff(triple);
      faces[1] = faces[2] = faces[0];
    }
    this.faces = faces;
    return faces;
  }

  /** A free throw, or one of three alike. None of them comes too often. */
  private drawKind(): number {
    const { game } = this;
    const { tables, gifts } = game.profile;
    const weights = [...tables.getParamCfgValue<readonly number[]>(GameParameter.DrawingRules, [1, 0, 0, 0])];
    weights[HOME]! += this.spend(gifts.homeLuck);
    weights[BOSS]! += this.spend(gifts.bossLuck);
    if (game.isTopAge) weights[HOME] = 0;
    for (let kind = 0; kind < weights.length; kind++) {
      if (game.isTooSoon(kind)) weights[kind] = 0;
      game.buffTime[kind + 1] = (game.buffTime[kind + 1] ?? 0) + 1;
    }
    const drawn = weights.some((weight) => weight > 0)
      ? Utils.weight_rand(weights.map((weight, kind) => ({ kind, weight }))).kind
      : FREE;
    game.buffTime[drawn + 1] = 0;
    return drawn;
  }

  /** Uses one of each of these gifts. */
  private spend(ids: readonly number[] = []): number {
    const worth = this.game.bag.sumOf(ids);
    for (const id of ids) this.game.useBuff(id);
    return worth;
  }

  get isTriple(): boolean {
    return !!this.faces && this.faces.every((face) => face === this.faces![0]);
  }

  /** Every row of soldiers that fits counts, and one of all others. */
  due(faces: Faces): ResultRow[] {
    const { game } = this;
    const rows = game.profile.tables
      .getDiceList()
      .filter(({ Type, NumSHowTime }) => faces.filter((face) => face === Type).length === NumSHowTime);
    const soldiers = rows.filter(({ Type }) => Type < Face.Home);
    const others = rows.filter(({ Type }) => Type >= Face.Home);
    return others.length ? [...soldiers, game.oneOf(others)] : soldiers;
  }

  /** `bet`: so many times as much of everything. What stops turning after the end pays nothing. */
  pay(faces: Faces, bet = 1): void {
    if (this.game.gameStage === EvoluGameStage.End) return;
    const rows = this.due(faces);
    if (!rows.length) LogMgr.getInstance().error('未配置情况');
    for (const row of rows) this.payRow(row, bet);
  }

  private payRow({ ID, Type, EffectValue }: ResultRow, bet: number): void {
    const { game } = this;
    const { events, gifts } = game.profile;
    if (Type < Face.Home) game.onSendSoldierOut(Type, EffectValue * bet);
    else if (Type === Face.Home) game.doUpgradeBase(bet);
    else if (Type === Face.Boss) {
      game.onBossOut(EffectValue, bet);
      EventMgr.getInstance().emit(events.AniBoss, EffectValue);
    } else {
      const value = EffectValue * (1 + this.spend(gifts.skillPower));
      const skill = SKILLS[ID];
      if (skill !== undefined) for (let i = 0; i < bet; i++) game.later(i, () => game.useSkill(skill, value));
    }
  }
}
