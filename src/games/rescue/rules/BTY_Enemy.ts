import type { EnemyRow } from '../BTY_DataMgr';
import { STREET } from './layout';
import type { RescueBattle } from './RescueBattle';
import { Target } from './Target';

/** Seconds until somebody who was beaten, or has struck, has left; until then he keeps his place in the lane. */
const LEAVES = { beaten: 0.9, struck: 0.2 };

/** One of the gang: it walks down its lane, strikes the barricade once, and is gone. */
export class BTY_Enemy extends Target {
  readonly size = { w: 120, h: 130 };
  state: 'move' | 'attack' | 'die' = 'move';
  isGone = false;
  readonly row: EnemyRow;
  /** A gate comes when it is beaten. */
  readonly hasGift: boolean;

  /** `text`: "kind,hit points", and a third field if it has a gift; `round`: its wave. */
  constructor(
    battle: RescueBattle,
    text: string,
    readonly round: number,
    monsterID: number,
    lane: number,
  ) {
    super(battle, monsterID, STREET.lanes[lane]!, battle.top);
    const [kind, hp, gift] = text.split(',');
    this.row = battle.tables.getEnemyByType(Number(kind))!;
    this.hp = Number(hp);
    this.hasGift = gift !== undefined;
  }

  get isBeaten(): boolean {
    return this.state === 'die';
  }

  onUpdate(way: number): void {
    if (this.state !== 'move') return;
    this.y -= way;
    if (this.y <= STREET.wall) this.doAttack();
  }

  private doAttack(): void {
    this.leave(LEAVES.struck);
    this.battle.loseWallBlood(this);
  }

  protected hurt(): void {
    this.battle.street.enemyHurt(this);
    if (this.hp > 0) return;
    this.leave(LEAVES.beaten);
    this.battle.street.enemyFell(this);
    if (this.hasGift) this.battle.dropGift(this.round);
  }

  private leave(seconds: number): void {
    this.state = 'die';
    this.battle.later(seconds, () => {
      this.isGone = true;
    });
  }
}
