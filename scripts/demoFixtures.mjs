// npm run demo-fixtures
// Writes what the demo answers from files, after a change of the catalogues.
import { mkdir, rm, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import './install.mjs';

const FOLDER = resolve('demo-fixtures');

/**
 * Vite is imported only here, after install.mjs has run: a static import would be resolved before
 * that, and fail without packages.
 */
const { runnerImport } = await import('vite');
const { module } = await runnerImport(resolve('sample-service/demo/demoFiles.ts'));
// Emptied first, so that no file stays whose name `demoFiles` has stopped giving; `force` lets a
// run without the folder pass.
await rm(FOLDER, { recursive: true, force: true });
await mkdir(FOLDER);
for (const [name, text] of await module.demoFiles()) await writeFile(join(FOLDER, name), text);

const { module: tools } = await runnerImport(resolve('tools/scriptSandbox.ts'));
const { module: scripts } = await runnerImport(resolve('sample-service/scripts/keepRuns.ts'));
const sandbox = await tools.createScriptSandbox();
await writeFile(resolve('sample-service/scripts/keptRuns.json'), scripts.keepRuns(sandbox));
