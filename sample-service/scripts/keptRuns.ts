import kept from './keptRuns.json';
import type { Run } from './runScript';
import type { Script } from './scripts.records';

const NOTHING: Run = {
  outcome: 'success',
  log: ['W: The demo runs no code. Ready-made scripts show here what they read elsewhere.'],
  tables: [],
  variables: [],
};

/**
 * What a ready-made script has read on another day, for where no code runs. `npm run demo-fixtures`
 * writes it.
 */
export const keptRun = ({ template_id }: Pick<Script, 'template_id'>): Run =>
  (kept as Record<string, Run>)[String(template_id)] ?? NOTHING;
