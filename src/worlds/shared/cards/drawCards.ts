import { Utils } from '@/framework';
import type { CardRow, SummonRow, WorldPlayerMgr, WorldTables } from '@/player';

/** The columns of chances by quality. */
const CHANCES = ['legendary', 'epic', 'rare', 'common'] as const;

interface Draw {
  /** In the order in which they were drawn. */
  readonly ids: number[];
  /** Those that the player didn't own before. */
  readonly fresh: Set<number>;
  /** The best quality that the player owned before; infinite without a card. */
  readonly best: number;
}

interface Deck {
  readonly player: WorldPlayerMgr;
  readonly tables: WorldTables;
}

/**
 * Draws cards and gives them to the player; fewer when too few are left. The chances of the beginning hold for all, also
 * when the summon level rises on the way.
 */
export function drawCards({ player, tables }: Deck, count: number): Draw {
  const cards = player.getCardData();
  const rows = tables.getCardsCfgList() ?? [];
  const chances = tables.getSummonLevel(cards.getCardLevel());
  const owned = rows.filter(({ id }) => cards.getCard(id));
  const fresh = new Set(rows.filter((row) => !owned.includes(row)).map(({ id }) => id));
  const best = Math.min(...owned.map(({ quality }) => quality));
  const weights = weightsOf(rows, chances);
  const isOpen = ({ id, quality }: CardRow): boolean =>
    (cards.getCard(id)?.hasSum ?? 0) < tables.getCardMaxConsumption(quality);
  const ids: number[] = [];
  while (ids.length < count) {
    const open = weights.filter(({ row }) => isOpen(row));
    if (!open.length) break;
    const { id } = Utils.weight_rand(open).row;
    ids.push(id);
    cards.addCard(id);
    cards.addCardLevelEx(1);
  }
  return { ids, fresh, best };
}

/** A quality's chance is shared by all of its cards, complete ones too: the others don't become likelier by them. */
function weightsOf(rows: readonly CardRow[], chances: SummonRow | undefined): { row: CardRow; weight: number }[] {
  const sizes = CHANCES.map((_, i) => rows.filter(({ quality }) => quality === i + 1).length);
  return rows.map((row) => {
    const chance = chances?.[CHANCES[row.quality - 1]] ?? 0;
    return { row, weight: Number((chance / sizes[row.quality - 1]).toFixed(4)) || 0 };
  });
}

/** Draws skills, all equally likely. */
export function drawSkills({ player, tables }: Deck, count: number): Draw {
  const cards = player.getCardData();
  const rows = tables.getSkillCfgList() ?? [];
  const fresh = new Set(rows.filter(({ id }) => !cards.getSkill(id)).map(({ id }) => id));
  const most = tables.getSkillMaxConsumption();
  const ids: number[] = [];
  while (ids.length < count) {
    const open = rows.filter(({ id }) => (cards.getSkill(id)?.hasSum ?? 0) < most);
    if (!open.length) break;
    const { id } = open[Utils.randomRang(0, open.length)];
    ids.push(id);
    cards.addSkill(id);
  }
  return { ids, fresh, best: 0 };
}
