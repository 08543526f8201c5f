type Fields = Record<string, unknown>;

const isFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Whether a value is of the example's kind. Numbers may be negative only where the example is. */
function fits(value: unknown, example: unknown): boolean {
  if (example === undefined || example === null) return true;
  if (Array.isArray(example)) return Array.isArray(value);
  if (typeof example === 'number') return Number.isFinite(value) && (value as number) >= Math.min(0, example);
  return isFields(example) ? isFields(value) : typeof value === typeof example;
}

/**
 * Puts right what a damaged save holds, value by value: from the same place of the last good copy, else from `fresh`. An
 * example shows one entry of each list; an empty object stands for counters by name.
 */
export function heal(value: unknown, example: unknown, fresh: unknown, copy: () => unknown): unknown {
  if (!fits(value, example)) {
    const good = copy();
    return good !== undefined && fits(good, example) ? heal(good, example, fresh, () => undefined) : fresh;
  }
  if (Array.isArray(example)) {
    if (example.length === 0) return value;
    const entries = (value as unknown[]).map((entry, i) =>
      heal(entry, example[0], undefined, () => (copy() as unknown[] | undefined)?.[i]),
    );
    return entries.filter((entry) => entry !== undefined);
  }
  if (!isFields(example)) return value;
  const isCounters = Object.keys(example).length === 0;
  const healed: Fields = {};
  for (const [key, field] of Object.entries(value as Fields)) {
    const model = isCounters ? 0 : example[key];
    const start = isFields(fresh) ? fresh[key] : model;
    const right = heal(field, model, structuredClone(start), () => (copy() as Fields | undefined)?.[key]);
    if (right !== undefined) healed[key] = right;
  }
  return healed;
}

/** True for a state of this record: most of its fields are of the right kind. That of another one has other fields. */
export function isStateOf(example: object, state: object): boolean {
  const known = Object.entries(example).filter(([key]) => key in state);
  const right = known.filter(([key, value]) => fits((state as Fields)[key], value));
  return Object.keys(example).length === 0 || right.length > known.length / 2;
}
