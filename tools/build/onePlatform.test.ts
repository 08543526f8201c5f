import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { HOME } from './files';
import { onePlatform } from './onePlatform';

const FILE = 'src/platform/adapters/registry.ts';

it("keeps one host's adapter, and refuses a platform that has none", () => {
  const source = readFileSync(join(HOME, FILE), 'utf8');
  const lines = (platform: string): string[] => {
    const { transform } = onePlatform(platform) as unknown as { transform(code: string, id: string): { code: string } };
    return transform(source, FILE).code.match(/^ +\[Platform.*$/gm) ?? [];
  };
  expect(lines('Google')).toEqual(['  [Platform.GOOGLE]: AndroidManager,']);
  expect(() => lines('no such host')).toThrow('no adapter');
});
