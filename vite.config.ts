import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';
import { contentPlugin } from './tools/build/plugin';

const dir = (name: string) => fileURLToPath(new URL(name, import.meta.url));

export default defineConfig({
  // The game may lie in any folder of a server.
  base: './',
  publicDir: false,
  resolve: { alias: { '@content': dir('content'), '@tools': dir('tools'), '@': dir('src') } },
  plugins: [contentPlugin()],
  server: {
    watch: { ignored: ['**/.build/**', '**/dist/**'] },
    // A fine clock and shared memory need an isolated page.
    headers: { 'Cross-Origin-Opener-Policy': 'same-origin', 'Cross-Origin-Embedder-Policy': 'require-corp' },
  },
  optimizeDeps: { include: ['pixi.js', 'planck', 'opencc-js/cn2t'] },
  build: {
    target: 'es2022',
    assetsInlineLimit: 0,
    chunkSizeWarningLimit: 1000,
    // Each piece costs a way to the server and back.
    rollupOptions: { output: { experimentalMinChunkSize: 20_000 } },
  },
});
