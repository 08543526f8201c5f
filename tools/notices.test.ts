/*
 * Calls the plugin's generateBundle hook without running a build, on a made-up bundle holding one
 * module for each runtime dependency, and checks the text it emits. Names and licence files come
 * from the installed packages, so node_modules must be there.
 */
import { join } from 'node:path';
import { expect, it, vi } from 'vitest';
import { dependencies, devDependencies } from '../package.json';
import { HOME } from './build/files';
import { notices } from './notices';

it('names everybody whose work is in a release, with the licence', () => {
  const modules = Object.keys(dependencies).map((name) => [join(HOME, 'node_modules', name, 'lib/index.js'), {}]);
  const chunk = { type: 'chunk', modules: Object.fromEntries(modules.map(([id]) => [id, { renderedLength: 1 }])) };
  const emitFile = vi.fn();
  const { generateBundle } = notices() as unknown as { generateBundle(options: object, bundle: object): void };
  generateBundle.call({ emitFile }, {}, { chunk });
  const parts: string[] = emitFile.mock.calls[0]![0].source.split(/^-{80}$/m);
  const fonts = Object.keys(devDependencies).filter((name) => name.startsWith('@fontsource/'));
  // The one extra part is the instrument bank's notice, appended whatever the bundle holds.
  expect(parts).toHaveLength(fonts.length + modules.length + 1);
  expect(parts.filter((part) => !/copyright/i.test(part) || part.length < 500)).toEqual([]);
});
