import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';
import { Platform } from './src/platform/BasePlatform';
import { onePlatform } from './tools/build/onePlatform';
import { contentPlugin } from './tools/build/plugin';
import { notices } from './tools/notices';

const dir = (name: string) => fileURLToPath(new URL(name, import.meta.url));

/** A release is for one host; play tests run as any of them unless they name one. */
function hostOf(command: string, mode: string): string | undefined {
  if (command !== 'build') return undefined;
  return process.env.VITE_PLATFORM || (mode === 'production' ? Platform.GOOGLE : undefined);
}

const platformPlugin = (platform?: string) => (platform ? [onePlatform(platform)] : []);

export default defineConfig(({ command, mode }) => ({
  // The game may lie in any folder of a server.
  base: './',
  publicDir: false,
  resolve: { alias: { '@content': dir('content'), '@tools': dir('tools'), '@': dir('src') } },
  plugins: [contentPlugin(), notices(), ...platformPlugin(hostOf(command, mode))],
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
}));
