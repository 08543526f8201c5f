import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

const dir = (name: string) => fileURLToPath(new URL(name, import.meta.url));

export default defineConfig({
  resolve: { alias: { '@content': dir('content'), '@tools': dir('tools'), '@': dir('src') } },
  test: {
    projects: [
      {
        extends: true,
        test: { name: 'unit', include: ['{src,content,tools}/**/*.test.ts'], testTimeout: 20_000 },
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
