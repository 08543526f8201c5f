import type { OreName } from '@content/games/dig/DigEvolutionImgs/ores';
import type { MiningRow, OreRow } from '@/games/dig/rows';
import { DigItemColor, DigItemType } from '@/games/dig/rules/ores';

const { Add, Multiple, Division, Buff, Bomb } = DigItemType;
const { None, Yellow, Blue, Red, Purple, Green } = DigItemColor;

type Row = readonly [
  id: number,
  type: DigItemType,
  color: DigItemColor,
  from: number,
  to: number,
  OreName,
  scale?: number,
];

/** Factors are 1 higher than their range. What is in a jar is seen when it is up. */
const ORES: readonly Row[] = [
  [1, Add, Yellow, 1, 4, 'potato'],
  [2, Add, Yellow, 4, 8, 'pumpkin'],
  [3, Add, Yellow, 9, 15, 'ham'],
  [4, Multiple, Blue, 0.2, 0.6, 'diamond'],
  [5, Multiple, Red, 0.5, 1.1, 'ruby'],
  [6, Multiple, Purple, 1, 2.1, 'crystal'],
  [7, Add, Green, -4, -1, 'boot'],
  [8, Division, Purple, 0.5, 1.1, 'burr'],
  [9, Add, Yellow, 16, 26, 'ham', 1.3],
  [10, Buff, None, 0, 0, 'chest'],
  [11, Bomb, None, 0, 0, 'bomb'],
  [12, Add, Yellow, 8, 13, 'pumpkin', 1.3],
  [14, Add, Yellow, -3, 18, 'jar'],
  [15, Multiple, Purple, 0, 2, 'jar'],
];

export const Ore: readonly OreRow[] = ORES.map(([id, type, color, from, to, icon1, Scale = 1]) => ({
  ...{ id, type, color, OreParametric: `${from};${to}`, icon1, Scale },
}));

type Layer = readonly [top: number, bottom: number, ores: number, ...(readonly [id: number, weight: number])[]];

/** The same six layers, richer from level to level: what a player hopes for turns up more often. */
function layers(level: number): readonly Layer[] {
  const times = (factor: number) => (id: number, weight: number) => [id, Number((weight * factor).toFixed(2))] as const;
  const rich = times(1 + 0.09 * (level - 1));
  /** Boots, burrs and bombs are rare where a newcomer digs first. */
  const harm = times(level === 1 ? 0.4 : 1);
  return [
    [8, 18, 6, [1, 8], harm(7, 2), rich(2, 2), rich(4, 1)],
    [20, 30, 8, [1, 3], [2, 4], harm(7, 2), harm(11, 1), rich(4, 2), rich(10, 0.8)],
    [32, 42, 9, [2, 5], harm(8, 1.2), harm(11, 1.2), rich(3, 1.5), rich(5, 2), rich(10, 1)],
    [44, 54, 10, [2, 3], harm(8, 1.5), harm(11, 1.5), rich(3, 3), rich(5, 2), rich(6, 0.8), rich(10, 1.2), rich(14, 1)],
    [57, 69, 12, harm(8, 2), harm(11, 2), [12, 2], rich(3, 4), rich(9, 1), rich(6, 1.5), rich(10, 1.6), rich(15, 1)],
    [72, 88, 14, harm(8, 2), harm(11, 2), rich(3, 3), rich(9, 3), rich(6, 2), rich(10, 2), rich(15, 1)],
  ];
}

export const mining = (levels: number): MiningRow[] =>
  Array.from({ length: levels }, (_, i) => ({
    id: i + 1,
    ...Object.fromEntries(
      layers(i + 1).flatMap(([top, bottom, count, ...ores], k) => [
        [`Depth${k + 1}`, `${top};${bottom}`],
        [`DepthNum${k + 1}`, count],
        [`DepthOre${k + 1}`, ores.map((pair) => pair.join(',')).join(';')],
      ]),
    ),
  }));
