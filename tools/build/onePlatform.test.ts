/*
 * Builds the platform folder in memory through `onePlatform`, once for each host in the adapters'
 * registry, and looks at which source files left code in the output. Hosts and adapters are read
 * from the registry's text, so a new entry there is tested without a change here.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { build, type Rollup } from 'vite';
import { expect, it } from 'vitest';
import { Platform } from '../../src/platform/BasePlatform';
import { HOME } from './files';
import { hostsIn, onePlatform } from './onePlatform';

const registry = readFileSync(join(HOME, 'src/platform/adapters/registry.ts'), 'utf8');
const hosts = hostsIn(registry);
/**
 * Written like the paths from `filesFor`, so that the two can be compared.
 */
const classes = [...registry.matchAll(/from '\.\/(\w+)'/g)].map(([, file]) => `adapters/${file}`);

/** What a build holds of the platform room. */
async function filesFor(platform: string): Promise<string[]> {
  const built = (await build({
    configFile: false,
    logLevel: 'silent',
    resolve: { alias: { '@': join(HOME, 'src') } },
    plugins: [onePlatform(platform)],
    build: {
      write: false,
      minify: false,
      lib: { entry: join(HOME, 'src/platform/index.ts'), formats: ['es'] },
      // The rooms below are the same for every host.
      rollupOptions: { external: /^@\/(engine|framework)/ },
    },
  })) as Rollup.RollupOutput[];
  const modules = built.flatMap(({ output }) => output.flatMap((one) => (one.type === 'chunk' ? [one.modules] : [])));
  // A module can be listed though all its code was dropped; only what was really rendered counts.
  const files = modules.flatMap((all) => Object.keys(all).filter((id) => all[id]!.renderedLength > 0));
  return files.map((id) => /src\/platform\/(.*)\.ts$/.exec(id)?.[1] ?? '').filter(Boolean);
}

it.each(hosts)('a build for %s holds its own adapter and no other one', async (platform) => {
  const files = await filesFor(platform);
  expect(files.filter((file) => classes.includes(file))).toHaveLength(1);
  const hasCloud = [Platform.WECHAT, Platform.BYTEDANCE].includes(platform);
  expect(files.filter((file) => /^cloud\/\w+ServerMgr$/.test(file)).length).toBe(hasCloud ? 2 : 0);
  expect(files.includes('feed/DirectPlay')).toBe(platform === Platform.BYTEDANCE);
});

// `hostsIn` doesn't list these, so the plugin throws when it meets the adapters' registry, and
// that rejects the whole build.
it.each([Platform.EDITOR, Platform.HwIos, 'no such host'])('no release is built for %s', async (platform) => {
  await expect(filesFor(platform)).rejects.toThrow('no adapter');
});
