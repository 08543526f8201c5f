/*
 * Turns bonuses into lines of rich text with an icon, words and percentages. cardBonuses takes
 * them from a card's row and allBonuses from the sums of the player, and both leave the single
 * line to bonusText.
 */
import { LanguageMgr, Utils } from '@/framework';
import { CardBuffType, type CardRow, GameConfig, TextConfig, type WorldPlayerMgr } from '@/player';

const LOOKS: Record<CardBuffType, [text: string, icon: string]> = {
  [CardBuffType.buffType01]: [TextConfig.Tips30, 'sword'],
  [CardBuffType.buffType02]: [TextConfig.Tips31, 'heart'],
  [CardBuffType.buffType03]: [TextConfig.Tips32, 'shield'],
  [CardBuffType.buffType04]: [TextConfig.Tips33, 'meat'],
  [CardBuffType.buffType05]: [TextConfig.Tips34, 'coin'],
  [CardBuffType.buffType06]: [TextConfig.Tips36, 'target'],
  [CardBuffType.buffType07]: [TextConfig.Tips37, 'bolt'],
  [CardBuffType.buffType08]: [TextConfig.Tips38, 'coinBag'],
};

/**
 * Parts become whole percents: 0.15 gives "+15%", 0.126 gives "+13%".
 */
const percent = (part: number): string => `+${(100 * part).toFixed(0)}%`;

/** A bonus, and what the next level adds to it. */
export function bonusText(kind: CardBuffType, value: number, next?: number): string {
  const [text, icon] = LOOKS[kind];
  // `next` is the full value of the next level, not the gain: from 0.1 to 0.15 it reads "(+5%)".
  // Without it, or with 0, nothing is added.
  const more = !next ? '' : `(${percent(next - value)})`;
  const words = Utils.StringFormat(LanguageMgr.getInstance().T(text), percent(value), more);
  return `<img src='interface:icon/${icon}'/> ${words}`;
}

/** One line for each bonus of a card; `canRise` also tells what its next level adds. */
export function cardBonuses(row: CardRow, level: number, canRise: boolean): string[] {
  // The cells are parallel lists: the first kind in `influence` belongs to the first value of the
  // level. String() is there for a cell that holds a bare number, and an empty cell gives an empty
  // list.
  const split = (cell = ''): string[] => (cell ? String(cell).split(GameConfig.splitNum) : []);
  const next = canRise ? split(row[`level${level + 1}`]) : [];
  const values = split(row[`level${level}`]);
  return split(row.influence).map((kind, i) =>
    bonusText(Number(kind), Number(values[i]), next[i] === undefined ? undefined : Number(next[i])),
  );
}

/** What all cards in battle give together, of the first kinds. */
export function allBonuses(player: WorldPlayerMgr, kinds: number): string[] {
  const sums: [CardBuffType, number][] = [
    [CardBuffType.buffType01, player.getAddAttack()],
    [CardBuffType.buffType02, player.getAddHp()],
    [CardBuffType.buffType03, player.getAddBaseHp()],
    [CardBuffType.buffType04, player.getAddSpeedFood()],
    [CardBuffType.buffType05, player.getAddGold()],
    [CardBuffType.buffType06, player.getCtiRates()],
    [CardBuffType.buffType07, player.getCtiDamages()],
    [CardBuffType.buffType08, player.getCardGoldResultAddtion()],
  ];
  // Cut first, then filtered: with `kinds` at 6 and one sum at zero five lines remain, and the
  // seventh kind doesn't move up. The order of `sums` therefore matters.
  const lines = sums
    .slice(0, kinds)
    .filter(([, sum]) => sum > 0)
    .map(([kind, sum]) => bonusText(kind, sum));
  return lines.length ? lines : [LanguageMgr.getInstance().T(TextConfig.Tips35)];
}
