/** Counts by key, as several records keep them. */
export type Counters = Record<string, number | undefined>;

/** One more; a first use starts with `first`. */
export function countUp(counters: Counters, key: string | number, first = 1): number {
  const count = counters[key] ? counters[key] + 1 : first;
  counters[key] = count;
  return count;
}
