import { assets } from '@/engine';
import type { Answer } from '../Answer';

/** For what lasts: a lost line only delays the answer, as long as somebody wants it. */
export function askSurely<T>(ask: (answer: Answer<T>) => void, isWanted: () => boolean, use: (value: T) => void): void {
  const done = (value: T): void => {
    if (isWanted()) use(value);
  };
  const fail = (): void => assets.whenBack(() => isWanted() && ask({ done, fail }));
  ask({ done, fail });
}
