import type { LaneBattle } from './LaneBattle';
import type { Troop } from './Troop';

/** Where so many of ours stand, some give their strength to others. */
const CROWD = 100;
const COLUMN = 50;
const KEPT = 15;
const NEAR_GATE = 50;

/** Merges our soldiers where they stand closest, until there are fewer than a crowd. */
export function mergeCrowd(battle: LaneBattle): void {
  const { ourSideList, ourSideBase, enemyBase } = battle;
  if (ourSideList.length < CROWD) return;
  const columns = new Map<number, Troop[]>();
  for (const troop of ourSideList) {
    const column = Math.floor((troop.x - ourSideBase.gate.x) / COLUMN);
    columns.set(column, [...(columns.get(column) ?? []), troop]);
  }
  const crowded = [...columns.values()].filter(({ length }) => length > KEPT);
  for (const troops of crowded.sort((a, b) => b.length - a.length)) {
    troops.sort((a, b) => b.y - a.y);
    let heir = Math.round((troops.length - KEPT) / 2);
    const middle = troops.slice(Math.floor(troops.length * 0.25), Math.floor(troops.length * 0.75));
    for (const troop of middle.filter(({ y }) => Math.abs(y - enemyBase.gate.y) <= NEAR_GATE)) {
      if (ourSideList.length < CROWD || heir <= 0) break;
      const strong = troops[heir--]!;
      if (strong === troop || !ourSideList.includes(strong)) continue;
      strong.attack += troop.attack;
      battle.remove(troop);
    }
  }
}
