import { defineConfig, mergeConfig } from 'vite';
import application from './vite.config.ts';

/** Builds the gallery for the browser tests. It never ships. */
export default mergeConfig(
  application,
  defineConfig({
    build: {
      outDir: 'dist-gallery',
      rolldownOptions: { input: 'gallery/index.html' },
      chunkSizeWarningLimit: Number.POSITIVE_INFINITY,
    },
  }),
);
