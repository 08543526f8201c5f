/** Sums of many frame times may fall a hair short of the time they stand for. */
export const EPSILON = 1e-6;

/** Nodes, components and assets tell when they are; any other object lives on. */
export const isDestroyed = (object: object): boolean => (object as { isValid?: boolean }).isValid === false;

export function isPlain(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
}

/** Arrays and records are copied, other objects pass through `replace`. */
export function copyValue(value: unknown, replace: (value: object) => unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map((entry) => copyValue(entry, replace));
  if (!isPlain(value)) return replace(value);
  const copy: Record<string, unknown> = {};
  for (const key in value) copy[key] = copyValue(value[key], replace);
  return copy;
}
