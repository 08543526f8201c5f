/** Who waits for something that can fail. A plain function hears only of success, an object of exactly one of both. */
export type Answer<T> = ((value: T) => void) | { done?(value: T): void; fail?(error: string): void };

export function answerDone<T>(answer: Answer<T> | null | undefined, value: T): void {
  if (typeof answer === 'function') answer(value);
  else answer?.done?.(value);
}

export function answerFail<T>(answer: Answer<T> | null | undefined, error: string): void {
  if (typeof answer !== 'function') answer?.fail?.(error);
}

/** An answer that passes failures on to `answer` and successes to `done`. */
export function answerVia<T, R>(answer: Answer<R> | null | undefined, done: (value: T) => void): Answer<T> {
  return { done, fail: (error) => answerFail(answer, error) };
}
