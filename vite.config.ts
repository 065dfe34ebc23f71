import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { loadEnv } from 'vite';
import { defineConfig } from 'vitest/config';
import { contentPolicy } from './tools/contentPolicy.ts';
import { domainVerification } from './tools/domainVerification.ts';
import { fileList } from './tools/fileList.ts';
import { firstScripts, signInAhead } from './tools/firstScripts.ts';
import { iconSprite } from './tools/iconSprite.ts';
import { licenses } from './tools/licenses.ts';
import { sampleService } from './tools/sampleService.ts';
import { scriptWeight } from './tools/scriptWeight.ts';
import { styleVocabulary } from './tools/styleVocabulary.ts';

const port = Number(process.env.PORT ?? 8080);
const { SCRIPT_HOSTS = '', DOMAIN_VERIFICATION = '' } = loadEnv('', process.cwd(), '');

/** Node.js 25 and newer have a storage of their own, always empty, that would hide the page's. */
const noNodeStorage = '--no-experimental-webstorage';

export default defineConfig({
  base: './',
  plugins: [
    react(),
    iconSprite(),
    styleVocabulary(),
    contentPolicy(SCRIPT_HOSTS),
    domainVerification(DOMAIN_VERIFICATION),
    signInAhead(),
    scriptWeight(),
    fileList(),
    licenses(),
    sampleService(),
  ],
  resolve: { alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) } },
  // Only workers ask for the last two: found when one runs, they would reload the page under it.
  optimizeDeps: { include: ['cytoscape', 'cytoscape-dagre', 'exceljs'] },
  build: {
    // The oldest browsers that docs/deploy.md names.
    target: ['chrome114', 'edge114', 'firefox125', 'safari17', 'ios17'],
    // The library for spreadsheets comes as one file, and only to who needs it.
    chunkSizeWarningLimit: 1000,
    rolldownOptions: { output: { codeSplitting: firstScripts } },
  },
  server: { port, strictPort: true },
  preview: { port, strictPort: true },
  test: {
    // They end a test that hangs; a busy machine must not reach them.
    testTimeout: 180_000,
    hookTimeout: 180_000,
    expect: { poll: { timeout: 30_000 } },
    // A version that doesn't know the flag would not start with it.
    execArgv: process.allowedNodeEnvironmentFlags.has(noNodeStorage) ? [noNodeStorage] : [],
    projects: [
      {
        extends: true,
        test: { name: 'rules', include: ['src/**/*.rules.test.ts', 'sample-service/**/*.test.ts'] },
      },
      {
        extends: true,
        test: {
          name: 'page',
          include: ['src/**/*.test.{ts,tsx}'],
          exclude: ['**/*.rules.test.ts'],
          environment: 'happy-dom',
          setupFiles: [
            'fake-indexeddb/auto',
            './tests/support/patience.ts',
            './tests/support/closePage.ts',
          ],
        },
      },
    ],
  },
});
