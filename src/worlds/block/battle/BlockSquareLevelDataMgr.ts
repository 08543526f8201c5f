import { OVCMSingleBase } from '@/framework';
import { type BoardRow, type LevelBoard, VentrelLevelDataMgr } from '@/gearboard';
import type { LaneLevel } from '@/lane';
import type { BattleRow } from '@/player';
import { BlockSquaresPlayerMgr } from '../BlockSquaresPlayerMgr';
import { blockWorld } from '../blockWorld';
import { BlockSquaresSoldierMgr } from './BlockSquaresSoldierMgr';

const BOARD: LevelBoard = {
  world: {
    get tables() {
      return blockWorld.tables;
    },
    get player() {
      return BlockSquaresPlayerMgr.getInstance();
    },
    get prizes() {
      return BlockSquaresPlayerMgr.getInstance().getUserData();
    },
    events: blockWorld.events,
  },
  get soldiers() {
    return BlockSquaresSoldierMgr.getInstance();
  },
};

/** What a battle of the block world gathers: meat for toys, points and experience for what a new level offers. */
export class BlockSquareLevelDataMgr extends VentrelLevelDataMgr implements LaneLevel {
  static readonly getInstance = OVCMSingleBase.getInstance;
  /** The points of this battle; prizes come on top. */
  score = 0;
  /** How often each offer was taken in this battle, by its id. */
  readonly buffSelectMaps = new Map<number, number>();
  /** A share of the gold, which they add at the end. */
  overGoldAddition = 0;

  constructor() {
    super(BOARD);
  }

  override init(): void {
    super.init();
    this.buffSelectMaps.clear();
    this.overGoldAddition = 0;
  }

  override setData(row: BoardRow): void {
    super.setData(row);
    this.score = row.FirstScore ?? 0;
  }

  /** The walls on the board. */
  getPartitions(): NonNullable<BattleRow['PartitionPos']> {
    return this.data?.PartitionPos ?? [];
  }

  addScore(points: number): void {
    if (!this.isKept('points', points)) this.score += points;
  }

  /** False, and nothing changes, when there are fewer. */
  subScore(points: number): boolean {
    const left = this.pay(points, this.score, 'points');
    if (left === undefined) return false;
    this.score = left;
    return true;
  }

  getScore(): number {
    return this.score + this.prizeOf('points');
  }

  addBuffToMap(buff: number): void {
    this.buffSelectMaps.set(buff, (this.buffSelectMaps.get(buff) ?? 0) + 1);
  }

  addOverGoldAddition(share: number): void {
    this.overGoldAddition += share;
  }

  getOverGoldAddition(): number {
    return this.overGoldAddition;
  }

  override endClear(): void {
    super.endClear();
    this.score = 0;
  }
}
