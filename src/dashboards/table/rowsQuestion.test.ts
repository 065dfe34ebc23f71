/*
 * Asks the questions of sample tables in a signed-in sample session and checks the text of the
 * query as well as the rows and keys that come back.
 */
import { expect, it } from 'vitest';
import { dashboardWidgets } from '@/requests/dashboards/dashboards';
import { signInAs } from '../../../tests/support/sampleSession';
import { deviceQuery } from './deviceRows';
import { isDevice } from './monitoredRow';
import { rowsQuestion } from './rowsQuestion';

const lifetime = new AbortController().signal;

it('the service understands what each kind of table asks', async () => {
  await signInAs('owner', { sites: 6 });
  const tables = Object.values(await dashboardWidgets().ask(lifetime)).flat();
  const types = new Set(tables.map(({ configuration }) => configuration.type));
  // Makes sure that the loop below really meets these three types; others may be among them.
  expect([...types]).toEqual(expect.arrayContaining(['OVERLAY', 'OS_INFO', 'GENERIC']));
  for (const table of tables) {
    const answer = await rowsQuestion(table)?.ask(lifetime);
    const told = answer?.rows.filter((row) => row.variable_data.length > 0) ?? [];
    // Only a VARIABLE_TABLE has to bring rows with values. For the others a row is enough, and a
    // table without a question fails here as undefined.
    const shown = table.type === 'VARIABLE_TABLE' ? told : answer?.rows;
    expect(shown?.length, table.name).toBeGreaterThan(0);
  }
});

it('an odd word of a configuration is no part of the question', () => {
  // Put in as it stands, this type would end the argument list early and turn the rest of its line
  // into a GraphQL comment.
  const text = deviceQuery({ type: 'GENERIC) { rows } #', subtype: undefined, hasPrefix: false });
  expect(text).toContain('variable_data(data_source: $data_source) {');
});

it('each line of a device is a row of its own; without values the device still has one', async () => {
  const service = await signInAs('owner', { sites: 6 });
  const [, ports] = (await dashboardWidgets().ask(lifetime))[2] ?? [];
  if (!ports) throw new Error('There is no table of ports');
  const read = async () => (await rowsQuestion(ports)?.ask(lifetime))?.rows.filter(isDevice) ?? [];

  const rows = await read();
  expect(new Set(rows.map(({ key }) => key)).size).toBe(rows.length);
  const ofSwitch = rows.filter(({ id }) => id === 20_002);
  expect(ofSwitch.length).toBeGreaterThan(1);
  expect(ofSwitch[0]?.variable_data.map(({ field }) => field)).toContain('ifOperStatus');

  // Without this link the device has no lines left, so linesOf falls back to its single row with
  // empty variable_data.
  service.records.devices.of(107_001).get(20_002)?.overlayLinks().delete(1);
  const [gone, ...others] = (await read()).filter(({ id }) => id === 20_002);
  expect(gone?.variable_data).toEqual([]);
  expect(others).toEqual([]);
});
