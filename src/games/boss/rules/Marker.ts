import type { FeastRound, HeroPools } from '../HUGE_DataMgr';

/** Hangs on the king's bar: a chest with cards, or a heart. It is the party's when so much of that life is gone. */
export class Marker {
  isTaken = false;

  constructor(
    readonly position: number,
    /** The pools of a chest's cards, and what heroes add to them. */
    readonly box: { readonly pools: string; readonly more: HeroPools } | null,
    /** The share of its hit points that a heart gives the party. */
    readonly heals: number,
  ) {}
}

/** One of the king's lives. */
export interface Life {
  hp: number;
  readonly markers: Marker[];
}

/** The lives that the rounds of the table are made of. */
export function livesOf(rounds: readonly FeastRound[]): Life[] {
  const lives: Life[] = [{ hp: 0, markers: [] }];
  for (const round of rounds) {
    if (round.BossHpType === lives.length + 1) lives.push({ hp: 0, markers: [] });
    const life = lives.at(-1)!;
    if (round.BossHpType === lives.length) life.hp += round.BossHp;
    if (round.BossBox) life.markers.push(new Marker(life.hp, { pools: round.BossBox, more: round }, 0));
    if (round.BloodPack) life.markers.push(new Marker(life.hp, null, round.BloodPack));
  }
  return lives;
}
