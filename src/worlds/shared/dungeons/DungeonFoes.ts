/*
 * Dresses the figures that stand for a level's enemies. show() sets the boss's name plate, turns
 * the level into a list of bundle and path pairs, and hands one to each place; dress() hides the
 * place, loads its skeleton and fades it in. The key in shown ties these together: it skips
 * repeated calls and lets late loads be dropped.
 */
import { type Label, type Skeleton, SkeletonData, tween } from '@/engine';
import { BaseCtrl } from '@/framework';
import { type BossRow, DailyDungeonsID, type DungeonRow } from '@/player';
import type { DungeonWorld } from './DungeonWorld';

type Figure = readonly [bundle: string, path: string];
const ENEMY = 'enemy';
const FADE = 0.2;

/** Those who wait for the player in a level. */
export class DungeonFoes extends BaseCtrl {
  boss: Skeleton | null = null;
  /** One for each kind of soldier, the first for the strongest. */
  soldiers: Skeleton[] = [];
  /** The boss's name; its plate hides when no boss is there. */
  labBoss: Label | null = null;
  /**
   * Time line, dungeon and row id of the figures asked for last, joined to one key.
   */
  private shown = '';

  show(world: DungeonWorld, dungeon: DailyDungeonsID, row: DungeonRow): void {
    const isBoss = dungeon === DailyDungeonsID.Boss;
    if (this.labBoss) {
      this.labBoss.node.parent!.active = isBoss;
      this.labBoss.text = this.T(bossOf(world, row)?.name ?? '');
    }
    // In another time line they look different.
    const name = `${world.player.getUserData().getTimeLineNum(true)}/${dungeon}/${row.id}`;
    // Screens call show() on each refresh; without this the same figures would vanish and fade in
    // again. The label above is still written each time.
    if (name === this.shown) return;
    this.shown = name;
    const figures = isBoss ? bosses(world, row) : soldiers(world, row);
    const places = isBoss && this.boss ? [this.boss] : this.soldiers;
    // Two leave the middle free.
    const first = figures.length === 2 ? 1 : 0;
    // With two figures, place 0 reads index -1, gets undefined and stays hidden, while places 1
    // and 2 get figures 0 and 1. Places beyond the list are hidden the same way.
    for (const [i, place] of places.entries()) this.dress(place, figures[i - first]);
  }

  private dress(place: Skeleton, figure?: Figure): void {
    place.node.active = false;
    if (!figure) return;
    // Keeps the key of this request, so that a skeleton arriving after the player has moved on no
    // longer counts as wanted.
    const { shown } = this;
    const isWanted = () => shown === this.shown;
    this.loadLasting(...figure, SkeletonData, isWanted, (data) => {
      place.data = data;
      place.skin = ENEMY;
      place.setAnimation(0, 'idle', true);
      tween(place.node).set({ active: true, opacity: 0 }).to(FADE, { opacity: 255 }).start();
    });
  }
}

const idsOf = ({ tables }: DungeonWorld, row: DungeonRow): number[] => [
  ...new Set(tables.getWaves(row).flatMap(({ units }) => units.map(([id]) => id))),
];

/** Boss levels have one enemy. */
export const bossOf = (world: DungeonWorld, row: DungeonRow): BossRow | undefined =>
  idsOf(world, row)
    .map((id) => world.tables.getBossCfgById(id))
    .find((boss) => boss !== undefined);

function bosses(world: DungeonWorld, row: DungeonRow): Figure[] {
  const boss = bossOf(world, row);
  return boss ? [[world.art.bosses, boss.prefab]] : [];
}

function soldiers(world: DungeonWorld, row: DungeonRow): Figure[] {
  const line = world.player.getUserData().getTimeLineNum(true);
  // The higher id counts as the stronger soldier, so it goes first. Ids without a figure in this
  // time line drop out before the places are dealt.
  return idsOf(world, row)
    .sort((a, b) => b - a)
    .map((id) => world.tables.getTroopTimeResCfg(line, id)?.spineRes)
    .filter((figure) => figure !== undefined);
}
