/*
 * Supplies the boss dungeon's start event and holds back the entry until the boss prefab has been
 * asked for and answered. The inherited join pays only after done, so a row without a boss fails
 * before an entry is counted.
 */
import { type Answer, answerDone, answerFail, answerVia } from '@/framework';
import type { DungeonRow } from '@/player';
import { bossOf } from './DungeonFoes';
import { DungeonSel } from './DungeonSel';

/** Chooses the next boss. */
export abstract class DungeonBossSel extends DungeonSel {
  protected override get startEvent(): string {
    return this.world.events.BossStart;
  }

  /** The boss must be there when the battle begins. */
  protected override prepare(row: DungeonRow, answer: Answer<void>): void {
    const boss = bossOf(this.world, row);
    const loaded = answerVia(answer, () => answerDone(answer, undefined));
    if (boss) this.loadPrefab(this.world.art.bosses, boss.prefab, loaded);
    else answerFail(answer, `no boss in level ${row.id}`);
  }
}
