/*
 * Feeds made-up source text to `importsOf` and `checkImports`, so no project file is read. The
 * first test covers how imports are sorted, the table covers one broken rule per row, and the last
 * covers what must pass.
 */
import { expect, test } from 'vitest';
import { checkImports, type Import, importsOf } from './imports';

// `D` is a value, so its import stays one although `E` is a type. The import in the comment must
// not appear, and `import()` comes last because it is searched for separately.
test('tells types, parts that come later and the rest apart', () => {
  const code = `
    import type { A } from './types';
    import { type B, type C } from './more';
    import D, { type E } from './d';
    import {
      f,
    } from './f';
    // import './old';
    import './side';
    export * from './all';
    const later = () => import('./later');`;
  const show = ({ from, later, types }: Import) => (types ? `type ${from}` : later ? `(${from})` : from);
  expect(importsOf(code).map(show)).toEqual([
    'type ./types',
    'type ./more',
    './d',
    './f',
    './side',
    './all',
    '(./later)',
  ]);
});

test.each([
  ['upwards', { 'src/engine/a.ts': "import '@/host/b';", 'src/host/b.ts': '' }, 'engine stands below host'],
  [
    'types from above',
    { 'src/engine/a.ts': "import type { B } from '@/driver/b';", 'src/driver/b.ts': '' },
    'below driver',
  ],
  [
    'a neighbour',
    { 'src/lane/a.ts': "import '@/gearboard/b';", 'src/gearboard/b.ts': '' },
    'lane stands beside gearboard',
  ],
  ['a world from the app', { 'src/app/a.ts': "import '@/worlds/b';", 'src/worlds/b.ts': '' }, 'import() only'],
  ['the renderer package', { 'src/lane/a.ts': "import 'pixi.js';" }, 'only src/engine/render/'],
  ['content from code', { 'src/lane/a.ts': "import '@content/b';", 'content/b.ts': '' }, 'by bundle and path'],
  [
    'a cycle',
    { 'src/lane/a.ts': "import './b';", 'src/lane/b.ts': "import './a';" },
    'a.ts → src/lane/b.ts → src/lane/a',
  ],
])('reports %s', (_, files, fault) => {
  const faults = checkImports(new Map(Object.entries(files)));
  // Exactly one: two files that import each other must not be reported once from each side.
  expect(faults).toHaveLength(1);
  expect(faults[0]).toContain(fault);
});

// `worlds` lies below `app`, but only `import()` makes this import allowed.
test('downwards and later is fine', () => {
  const files = {
    'src/app/a.ts': "import '@/engine'; import('@/worlds/b');",
    'src/engine/index.ts': '',
    'src/worlds/b.ts': '',
  };
  expect(checkImports(new Map(Object.entries(files)))).toEqual([]);
});
