/**
 * Writes messages to the console from a chosen level upwards and keeps errors as text. An error is
 * stored before the level is checked, so it's kept even when the level is 'off'; beyond 500 the
 * oldest goes. Values that JSON can't express, such as circular objects, fall back to `String`, so
 * logging them doesn't throw.
 */
type Level = 'debug' | 'info' | 'warn' | 'error';

const RANK: Record<Level | 'off', number> = { debug: 0, info: 1, warn: 2, error: 3, off: 4 };
const KEPT = 500;

const text = (value: unknown): string => {
  if (value instanceof Error) return value.stack ?? value.message;
  if (typeof value === 'string') return value;
  try {
    return JSON.stringify(value) ?? String(value);
  } catch {
    return String(value);
  }
};

/** The engine's log. Everything logged as an error is kept in `errors`, where tests and reports look. */
class Log {
  level: Level | 'off' = 'info';
  errors: string[] = [];

  debug(...args: unknown[]): void {
    this.write('debug', args);
  }
  info(...args: unknown[]): void {
    this.write('info', args);
  }
  warn(...args: unknown[]): void {
    this.write('warn', args);
  }
  error(...args: unknown[]): void {
    if (this.errors.length >= KEPT) this.errors.shift();
    this.errors.push(args.map(text).join(' '));
    this.write('error', args);
  }

  private write(level: Level, args: unknown[]): void {
    if (RANK[level] >= RANK[this.level]) console[level](...args);
  }
}

export const log = new Log();
