import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

const dir = (name: string) => fileURLToPath(new URL(name, import.meta.url));

export default defineConfig({
  resolve: { alias: { '@content': dir('content'), '@tools': dir('tools'), '@': dir('src') } },
  test: {
    projects: [
      {
        extends: true,
        test: {
          name: 'unit',
          include: ['{src,content,tools}/**/*.test.ts'],
          exclude: ['**/speed.test.ts'],
          globalSetup: 'tools/beforeTests.ts',
          // Stops what hangs; a busy machine may take its time.
          testTimeout: 180_000,
          hookTimeout: 180_000,
        },
      },
      {
        // Measures time, so it needs the machine for itself.
        extends: true,
        test: { name: 'speed', include: ['{src,content,tools}/**/speed.test.ts'], testTimeout: 60_000 },
      },
      {
        // Plays the built game in a browser.
        extends: true,
        test: {
          name: 'browser',
          include: ['tests/**/*.test.ts'],
          globalSetup: 'tests/setup.ts',
          testTimeout: 60_000,
          hookTimeout: 60_000,
        },
      },
    ],
  },
});
