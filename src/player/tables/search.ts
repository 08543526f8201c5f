import type { Row } from './rows';

/** A number and its digits as text count as equal. */
const isSame = (a: unknown, b: unknown): boolean => a === b || (typeof a !== typeof b && String(a) === String(b));

/** The first row whose column has the value. Battles ask every frame, so nothing is allocated. */
export function findRow<R>(rows: readonly R[] | undefined, key: keyof R, value: unknown): R | undefined {
  if (!rows) return undefined;
  for (let i = 0; i < rows.length; i++) if (isSame(rows[i][key], value)) return rows[i];
  return undefined;
}

/** Sorts a table by `id` in place; a table without that column keeps its order. */
export function sortById(rows: unknown[]): void {
  (rows as Row[]).sort((a, b) => a.id - b.id || 0);
}

/** What was worked out once from a row, such as the numbers in its text. */
export function remember<R extends object, V>(work: (row: R) => V): (row: R) => V {
  const known = new WeakMap<R, V>();
  return (row) => {
    let value = known.get(row);
    if (value === undefined) {
      value = work(row);
      known.set(row, value);
    }
    return value;
  };
}
