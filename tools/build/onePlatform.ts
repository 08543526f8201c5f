import type { Plugin } from 'vite';
import { Platform } from '../../src/platform/BasePlatform';

const REGISTRY = /src[\\/]platform[\\/]adapters[\\/]registry\.ts$/;
const LINE = /^ *\[Platform\.(\w+)\]: \w+,\n/gm;

/** Leaves every other host's adapter out of a build for one platform. */
export function onePlatform(platform: string): Plugin {
  return {
    name: 'one platform',
    enforce: 'pre',
    transform(code, id) {
      if (!REGISTRY.test(id)) return;
      let isKnown = false;
      const kept = code.replace(LINE, (line, name: keyof typeof Platform) => {
        const isOwn = Platform[name] === platform;
        isKnown ||= isOwn;
        return isOwn ? line : '';
      });
      if (!isKnown) throw new Error(`there is no adapter for the platform '${platform}'`);
      return { code: kept, map: null };
    },
  };
}
