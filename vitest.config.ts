import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

const dir = (name: string) => fileURLToPath(new URL(name, import.meta.url));

export default defineConfig({
  resolve: { alias: { '@content': dir('content'), '@tools': dir('tools'), '@': dir('src') } },
  test: { include: ['{src,content,tools,tests}/**/*.test.ts'], testTimeout: 20_000 },
});
