/** Milliseconds in which a piece of code has to come. */
const PATIENCE = 15_000;

/** A browser waits for ever when the line dies. It goes on loading, so a later try may find the code there. */
export function inTime<T>(code: Promise<T>, name: string): Promise<T> {
  const late = new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error(`the code of '${name}' does not come`)), PATIENCE);
  });
  return Promise.race([code, late]);
}
