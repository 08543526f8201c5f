import { engine } from '@/engine';

/** Up to `count` of the values, each place in the list once, every order equally likely. */
export function drawSome<T>(values: readonly T[], count: number): T[] {
  const left = [...values];
  const drawn: T[] = [];
  while (drawn.length < count && left.length) drawn.push(...left.splice(Math.floor(engine.random() * left.length), 1));
  return drawn;
}
