import { climb, type SideBase, type Troop, WorldBattle } from '@/lane';
import { BlockSquareLevelDataMgr } from './BlockSquareLevelDataMgr';
import { blockLaneWorld } from './blockLane';

type Units = (give: (troop: Troop, value: number) => void) => (battle: BlockSquareGameDatas, value: number) => void;

const toLiving =
  (list: 'ourSideList' | 'enemyList', isMeant: (troop: Troop) => boolean = () => true): Units =>
  (give) =>
  (battle, value) => {
    for (const troop of battle[list]) if (!troop.isDie() && isMeant(troop)) give(troop, value);
  };
const toOwn = toLiving('ourSideList');
const toEnemies = toLiving('enemyList');
/** Shooters have no use for a better blow. */
const toFighters = toLiving('ourSideList', ({ cfg }) => !cfg.shoots);

/** Whoever never hits critically has nothing from better critical hits. */
const SOME_CHANCE = 0.1;

/** Whoever takes a gift again and again: blows still hurt, and enemies still come. */
const MOST = 0.9;
const more = (share: number, by: number): number => Math.min(share + by, MOST);

/** What a new level of the battle gives those who are on the lane, by its row. */
const BUFFS: Readonly<Record<number, (battle: BlockSquareGameDatas, value: number) => void>> = {
  10: toOwn((troop, share) => {
    troop.attackedDef = more(troop.attackedDef, share);
  }),
  12: toEnemies((troop, share) => {
    troop.slowSpeed = more(troop.slowSpeed, share);
  }),
  13: toOwn((troop, share) => troop.addAttackByRate(share)),
  14: toFighters((troop, value) => {
    troop.criticalDamage += value;
    troop.critical += SOME_CHANCE;
  }),
  17: ({ ourSideBase }, share) => ourSideBase.recoveryHp(share),
  18: toOwn((troop, share) => troop.addAttackByRate(share)),
  19: toFighters((troop, chance) => {
    troop.critical += chance;
  }),
};

/** A battle of the block world: toys on a board make the soldiers, who climb to the lane. */
export class BlockSquareGameDatas extends WorldBattle {
  constructor(...bases: [] | [SideBase, SideBase]) {
    super(blockLaneWorld, ...bases);
    this.way = climb;
  }

  buffTroops(id: number, value: number): void {
    BUFFS[id]?.(this, value);
  }

  protected override get bonus(): number {
    return super.bonus + BlockSquareLevelDataMgr.getInstance().getOverGoldAddition();
  }
}
