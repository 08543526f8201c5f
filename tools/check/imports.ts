/*
 * Checks the layering of the source by its text alone, with regular expressions instead of a
 * parser. `importsOf` lists the imports of one file; `checkImports` resolves them against the
 * given map of files, judges each by its floor and then searches the graph of imports for cycles.
 * Only `checkProjectImports` reads the disk, so the rest works on any map.
 */
import { existsSync, readFileSync } from 'node:fs';
import { join, posix } from 'node:path';
import { filesIn, HOME } from '../build/files';

/** The rooms of `src/` from below: each may import from itself and from lower floors. */
const FLOORS = [
  ['engine'],
  ['host'],
  ['framework'],
  ['platform'],
  ['standins', 'player'],
  ['lane', 'gearboard'],
  ['worlds', 'games'],
  ['app'],
  ['driver'],
];
/**
 * Room to floor number: `engine` is 0, `host` 1, and `lane` and `gearboard` share 5.
 */
const floors = new Map(FLOORS.flatMap((rooms, floor) => rooms.map((room) => [room, floor])));
/** Packages that only one folder may know. */
const PRIVATE: Record<string, string> = { 'pixi.js': 'src/engine/render/', planck: 'src/engine/physics/' };

export interface Import {
  /** As written. */
  from: string;
  /** `import()`: loaded when it is needed. */
  later: boolean;
  /** Gone when the program runs. */
  types: boolean;
}

export function importsOf(code: string): Import[] {
  // Commented-out imports must not count. Line comments go only where they start the line, so a
  // `//` inside a string survives.
  const bare = code.replace(/\/\*[\s\S]*?\*\/|^\s*\/\/.*$/gm, '');
  const found: Import[] = [];
  for (const [, what, from] of bare.matchAll(/^\s*(?:import|export)\s+([^'"`;]*?from\s*)?['"]([^'"]+)['"]/gm)) {
    const names = /\{([^}]*)\}/
      .exec(what ?? '')?.[1]
      ?.split(',')
      .map((name) => name.trim())
      .filter(Boolean);
    // `{ type B, type C }` is only types, but one plain name, or a default import before the
    // braces, makes it a real import.
    const onlyTypes = !!names?.length && names.every((name) => name.startsWith('type ')) && !/^\s*\w+\s*,/.test(what!);
    found.push({ from: from!, later: false, types: onlyTypes || /^type\s/.test(what ?? '') });
  }
  // Finds literal paths only, not those put together at run time.
  for (const [, from] of bare.matchAll(/\bimport\(\s*(?:\/\*.*?\*\/\s*)?['"]([^'"]+)['"]\s*\)/g)) {
    found.push({ from: from!, later: true, types: false });
  }
  return found;
}

/** One line for each import that breaks the architecture, given the code of all files by path. */
export function checkImports(files: Map<string, string>): string[] {
  const faults: string[] = [];
  const graph = new Map<string, string[]>();
  for (const [file, code] of files) {
    const targets: string[] = [];
    graph.set(file, targets);
    for (const { from, later, types } of importsOf(code)) {
      const home = PRIVATE[from];
      // Types are exempt, as they do not load the package.
      if (home && !types && !file.startsWith(home) && !file.startsWith('tools/')) {
        faults.push(`${file}: only ${home} may import ${from}`);
      }
      const target = resolve(file, from, files);
      if (!target) continue;
      // Only what runs on loading can close a harmful cycle; types vanish and `import()` waits.
      if (!later && !types) targets.push(target);
      const fault = file.startsWith('src/') && upwards(file, target, later || types);
      if (fault) faults.push(`${file}: ${fault}`);
    }
  }
  for (const cycle of cycles(graph)) faults.push(`a cycle: ${cycle.join(' → ')}`);
  return faults;
}

/**
 * Types and `import()` must keep to the floors too; `isLight` matters only for the last rule. Null
 * means allowed.
 */
function upwards(file: string, target: string, isLight: boolean): string | null {
  const [from, to] = [file, target].map((path) => /^src\/(\w+)\//.exec(path)?.[1]) as [string?, string?];
  // Tests may open what stands above.
  if (/\/testing\/|\.test\.ts$/.test(file)) return null;
  if (target.startsWith('content/')) return `code reaches content by bundle and path only, not ${target}`;
  if (from === 'engine' && target.startsWith('src/engine/render/') && !file.startsWith('src/engine/render/')) {
    return `the engine runs without its renderer, ${target}`;
  }
  const [low, high] = [floors.get(from ?? ''), floors.get(to ?? '')];
  // A file directly in `src/`, or outside of it, belongs to no room and has no floor to compare.
  if (low === undefined || high === undefined) return null;
  if (high > low) return `${from} stands below ${to}, ${target}`;
  if (high === low && from !== to) return `${from} stands beside ${to}, ${target}`;
  if (from === 'app' && (to === 'worlds' || to === 'games') && !isLight)
    return `${target} is loaded with import() only`;
  return null;
}

/**
 * `@/host/b` becomes `src/host/b` and is found as `src/host/b.ts`, while `@/engine` ends at
 * `src/engine/index.ts`. Packages match no file and give null.
 */
function resolve(file: string, from: string, files: Map<string, string>): string | null {
  const path = from.startsWith('.')
    ? posix.join(posix.dirname(file), from)
    : from.replace(/^@\//, 'src/').replace(/^@(content|tools)\//, '$1/');
  return [path, `${path}.ts`, `${path}/index.ts`].find((candidate) => files.has(candidate)) ?? null;
}

/** The shortest way around from each group of files that import each other. */
function cycles(graph: Map<string, string[]>): string[][] {
  const found: string[][] = [];
  const seen = new Set<string>();
  for (const start of graph.keys()) {
    if (seen.has(start)) continue;
    const way = wayBack(graph, start);
    if (!way) continue;
    // Files on a reported way do not start another search, so a cycle of two is named once.
    for (const file of way) seen.add(file);
    found.push(way);
  }
  return found;
}

/**
 * Searches breadth first, so the first return to `start` is a shortest one. The loop also visits
 * files pushed while it runs, and `before` holds the file each was first reached from. For a and b
 * that import each other, `way` grows from [a] to [b, a], and the result is [a, b, a].
 */
function wayBack(graph: Map<string, string[]>, start: string): string[] | null {
  const before = new Map<string, string>();
  const queue = [start];
  for (const file of queue) {
    for (const next of graph.get(file) ?? []) {
      if (next === start) {
        const way = [start];
        for (let at = file; at !== start; at = before.get(at)!) way.unshift(at);
        return [start, ...way];
      }
      if (!before.has(next)) {
        before.set(next, file);
        queue.push(next);
      }
    }
  }
  return null;
}

/** Reads the project's own files. */
export function checkProjectImports(): string[] {
  // Keys begin with the folder and use the form that `resolve` produces, or no import would be
  // found.
  const files = new Map<string, string>();
  for (const dir of ['src', 'content', 'tools']) {
    if (!existsSync(join(HOME, dir))) continue;
    for (const file of filesIn(join(HOME, dir), '.ts'))
      files.set(`${dir}/${file}`, readFileSync(join(HOME, dir, file), 'utf8'));
  }
  return checkImports(files);
}
