export interface Measure {
  name: string;
  value: number;
  unit: string;
  /** The value may be at most this, or with `min` at least. */
  limit?: number;
  min?: boolean;
}

export const isMissed = ({ value, limit, min }: Measure): boolean =>
  limit !== undefined && !(min ? value >= limit : value <= limit);

export function line(measure: Measure): string {
  const { name, value, unit, limit, min } = measure;
  const mark = isMissed(measure) ? 'FAILED' : '      ';
  const bound = limit === undefined ? '' : `${min ? 'at least' : 'at most'} ${round(limit)}`;
  return `${mark} ${name.padEnd(66)} ${round(value).padStart(8)} ${unit.padEnd(12)} ${bound}`.trimEnd();
}

const round = (value: number): string => value.toFixed(value < 10 ? 2 : value < 100 ? 1 : 0);

/** Of sorted values the one below which this share of them lies. */
export function quantile(values: readonly number[], share: number): number {
  const sorted = [...values].sort((a, b) => a - b);
  return sorted[Math.min(sorted.length - 1, Math.floor(sorted.length * share))]!;
}

export const median = (values: readonly number[]): number => quantile(values, 0.5);
