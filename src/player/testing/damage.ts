import { engine } from '@/engine';

type Json = Record<string, unknown>;

/** Every place in a value that holds something. */
function* places(value: unknown, path: string[] = []): Generator<string[]> {
  if (path.length) yield path;
  if (typeof value === 'object' && value) {
    for (const key of Object.keys(value)) yield* places((value as Json)[key], [...path, key]);
  }
}

function damage(text: string, path: string[], wrong: unknown): string {
  const state = JSON.parse(text) as Json;
  const parent = path.slice(0, -1).reduce((value, key) => value[key] as Json, state);
  parent[path.at(-1)!] = wrong;
  return JSON.stringify(state);
}

const numbers = (value: unknown): number[] =>
  typeof value === 'number' ? [value] : typeof value === 'object' && value ? Object.values(value).flatMap(numbers) : [];

export interface Look {
  /** All that a player may see a number of. */
  seen: unknown;
  /** The gold is as it was. */
  gold: boolean;
}

/**
 * Damages every field of a save, one after the other, and starts with it; returns what went wrong. `gold` is the place of
 * the gold, the end of its key and the field.
 */
export async function tryDamaged(
  save: ReadonlyMap<string, string>,
  gold: string,
  start: (storage: Map<string, string>) => Promise<Look>,
): Promise<string[]> {
  const faults: string[] = [];
  for (const [field, wrong, storage] of damages(save)) {
    const fault = (what: unknown) => void faults.push(`${field} = ${JSON.stringify(wrong)}: ${what}`);
    try {
      const look = await start(storage);
      if (numbers(look.seen).some((n) => !Number.isFinite(n) || n < -1)) fault('senseless');
      if (!look.gold && !field.endsWith(gold)) fault('the gold is gone');
      // Of a record with two fields a wrong one is too much: all of it counts as damaged.
      const errors = engine.errors.filter((error) => !error.includes('存档损坏'));
      if (errors.length) fault(errors[0]);
    } catch (error) {
      fault(error);
    }
  }
  return faults;
}

/** Each field with each wrong value, and the save that holds it; the last good copy of the record is as bad. */
function* damages(save: ReadonlyMap<string, string>): Generator<[field: string, wrong: unknown, Map<string, string>]> {
  for (const [key, text] of save) {
    if (key.includes('#') || !text.startsWith('{')) continue;
    for (const path of places(JSON.parse(text))) {
      for (const wrong of ['x', -7, null, {}]) {
        const damaged = damage(text, path, wrong);
        yield [`${key} ${path.join('.')}`, wrong, new Map(save).set(key, damaged).set(`${key}#copy`, damaged)];
      }
    }
  }
}
