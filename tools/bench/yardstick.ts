/** Milliseconds that the fixed piece of work below took on the machine for which the limits were set. */
const THEN = 14;
const SIZE = 20_000;
const ROUNDS = 8;

interface Thing {
  x: number;
  next: Thing | null;
}

/** Small objects all over the memory, as a battle has them. */
function work(things: Thing[]): number {
  let sum = 0;
  for (let round = 0; round < 40; round++) {
    for (let thing: Thing | null = things[0]!; thing; thing = thing.next) {
      thing.x = Math.hypot(thing.x, round) % 97;
      sum += thing.x;
    }
  }
  return sum;
}

/** How fast this machine is at the moment, 1 for the one of the limits: other work on it slows everything down. */
export function machinePace(): number {
  const things = Array.from({ length: SIZE }, (_, i): Thing => ({ x: i, next: null }));
  for (let i = 0; i < SIZE; i++)
    things[(i * 7919) % SIZE]!.next = i < SIZE - 1 ? things[((i + 1) * 7919) % SIZE]! : null;
  const times = Array.from({ length: ROUNDS }, () => {
    const start = performance.now();
    if (!(work(things) > 0)) throw new Error('nothing was done');
    return performance.now() - start;
  });
  return THEN / Math.min(...times);
}
