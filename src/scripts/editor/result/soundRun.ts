/*
 * Builds a run whose outcome, log lines, readings and table cells are all text. Gaps are filled on
 * the way: a reading without a uid gets its position, so the third one becomes '2', and a column
 * without a label shows its id. A null cell is dropped from its row altogether. Further fields of
 * the run itself are not passed on, though those of a reading are.
 */
import { soundRecords } from '@/api/soundRecords';
import type { ScriptRun } from '@/requests/scripts/scriptRecords';

/** What a script shows is up to its author: what is no text becomes one, and what has no place is left out. */
export const soundRun = ({ outcome, error_type, ...run }: ScriptRun) => ({
  outcome: asText(outcome),
  error_type: asText(error_type),
  log: soundRecords(run.log, 'The log of a script').map(asText),
  variables: soundRecords(run.variables, 'The readings of a test').map((one, place) => ({
    ...one,
    uid: asText(one.uid) || String(place),
    label: asText(one.label),
    value: asText(one.value),
    unit: asText(one.unit),
  })),
  tables: soundRecords(run.tables, 'The tables of a test').map((table) => ({
    label: asText(table.label),
    columnHeaders: soundRecords(table.columnHeaders, 'The columns of a test', ['id']).map(
      ({ id, label, unit }) => ({ id, label: asText(label) || asText(id), unit: asText(unit) }),
    ),
    rows: soundRecords(table.rows, 'The rows of a test').map((row) =>
      Object.fromEntries(
        Object.entries(row).flatMap(([id, value]) => (value === null ? [] : [[id, asText(value)]])),
      ),
    ),
  })),
});

/**
 * Objects and arrays become JSON, so { a: 1 } gives '{"a":1}'. Null and undefined give '', but 0
 * and false are kept as '0' and 'false'.
 */
const asText = (value: unknown): string =>
  typeof value === 'object' ? (value ? JSON.stringify(value) : '') : String(value ?? '');
