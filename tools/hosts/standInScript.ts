import { join } from 'node:path';
import { build } from 'esbuild';
import { HOME } from '../build/files';

/** A pretend host as a script of its own: to be run by a page before a game that was built for that host. */
export async function standInScript(platform: string): Promise<string> {
  const result = await build({
    entryPoints: [join(HOME, 'tools/hosts/standIn.ts')],
    bundle: true,
    write: false,
    target: 'es2022',
    alias: { '@': join(HOME, 'src') },
    define: { PLATFORM: JSON.stringify(platform) },
  });
  return result.outputFiles[0]!.text;
}
