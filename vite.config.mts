import { resolve } from 'node:path';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';

const here = (path: string) => resolve(import.meta.dirname, path);
const extensions = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json'];

/** The browser preview: the stand-in's desk, and one frame for each container that its host opens. */
export default defineConfig(({ mode }) => ({
  root: here('standin/page'),
  plugins: [react()],
  resolve: {
    extensions,
    alias: {
      'react-native': 'react-native-web',
      'build-settings': here(process.env.BUILD_SETTINGS ?? 'settings/standin.json'),
    },
  },
  // Vite looks up no names of its own in what stands in for `__DEV__` in a dependency.
  define: { __DEV__: String(mode === 'development'), global: 'globalThis' },
  optimizeDeps: { rolldownOptions: { resolve: { extensions } } },
  build: {
    outDir: here('dist/preview'),
    emptyOutDir: true,
    chunkSizeWarningLimit: 2000,
    rolldownOptions: {
      input: ['index', 'container', 'gallery', 'galleryPhone'].map((page) => here(`standin/page/${page}.html`)),
    },
  },
}));
