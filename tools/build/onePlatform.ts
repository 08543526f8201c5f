import { basename, posix } from 'node:path';
import type { Plugin } from 'vite';
import { Platform } from '../../src/platform/BasePlatform';

/** Files that name a class for each host. The adapters' one has every host that a release can be built for. */
const REGISTRY = /src[\\/](platform|standins)[\\/](\w+[\\/])?registry\.ts$/;
const ADAPTERS = /adapters[\\/]registry\.ts$/;
const LINE = /^ *\[Platform\.(\w+)\]: (\w+),\n/gm;
const IMPORT = /^import \{ (\w+) \} from '\.\/(\w+)';\n/gm;

/** Everything is free there: it is for people who work on the game. */
const UNSAFE: readonly string[] = [Platform.EDITOR];

/** Hosts that a release can be built for, as the adapters' registry names them. */
export const hostsIn = (registry: string): Platform[] =>
  [...registry.matchAll(LINE)]
    .map(([, name]) => Platform[name as keyof typeof Platform])
    .filter((platform) => !UNSAFE.includes(platform));

/** Leaves the code of every other host out of a build for one platform, and stops a build that has some all the same. */
export function onePlatform(platform: string): Plugin {
  const foreign = new Set<string>();
  return {
    name: 'one platform',
    enforce: 'pre',
    transform(code, id) {
      if (!REGISTRY.test(id)) return;
      if (ADAPTERS.test(id) && !hostsIn(code).includes(platform as Platform))
        throw new Error(`there is no adapter for the platform '${platform}'`);
      const own = code.replace(LINE, (line, name: keyof typeof Platform) => (Platform[name] === platform ? line : ''));
      // Even a class that nobody uses may leave something behind.
      const used = own.replace(IMPORT, (line, name: string, file: string) => {
        if (own.split(name).length > (name === file ? 3 : 2)) return line;
        foreign.add(posix.join(posix.dirname(id), `${file}.ts`));
        return '';
      });
      return { code: used, map: null };
    },
    generateBundle(_options, bundle) {
      const modules = Object.values(bundle).flatMap((one) => (one.type === 'chunk' ? Object.entries(one.modules) : []));
      const found = modules.filter(([id, { renderedLength }]) => renderedLength > 0 && foreign.has(id));
      if (found.length) this.error(`this belongs to other hosts: ${found.map(([id]) => basename(id)).join(', ')}`);
    },
  };
}
