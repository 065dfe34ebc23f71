import kept from './keptRuns.json';
import type { Run } from './runScript';
import type { Script } from './scripts.records';

const NOTHING: Run = { outcome: 'success', log: [], tables: [], variables: [] };

/**
 * What a ready-made script has read on another day, for where no code runs. `npm run demo-fixtures`
 * writes it.
 */
export const keptRun = ({ template_id }: Pick<Script, 'template_id'>): Run =>
  (kept as Record<string, Run>)[String(template_id)] ?? NOTHING;

/** Whoever tests a script learns that it did not run. */
export const toldAsKept = (run: Run): Run => ({
  ...run,
  log: [
    'W: The demo runs no code. This is what the ready-made script has read elsewhere.',
    ...run.log,
  ],
});
