/*
 * Follows one monitoring profile from its creation over the routes to the message in its channel.
 * The variable's readings are replaced by a value the test sets, first below the limit of 2 MiB
 * and then at 3 MiB.
 */
import { expect, it } from 'vitest';
import { OWNER_ID } from '../accounts/people';
import { askAs } from '../core/askAs';
import { createSampleService } from '../service';
import type { Variable } from '../variables/variables.records';

const MINUTE = 60_000;
const SITE = 107_001;

it('tells a channel once when a value begins to meet its condition', async () => {
  let time = Date.parse('2026-05-10T12:00:00Z');
  const service = createSampleService({ sites: 1, devices: 20, now: () => time, isCalm: true });
  const { records } = service;
  const [device] = records.devices.of(SITE).values();
  const variable = (device && records.variables.get(device)[0]) as Variable;
  const { id, metric, path } = variable;
  let value = 1024 ** 2;
  // The time is ignored, so the present and the former reading are equal. No crossing can be found
  // between them, and an alert can come only from an evaluation that is due.
  variable.valueAt = () => String(value);

  const owner = await askAs(service, 'owner');
  const profile = `${OWNER_ID}/monitoring-profile`;
  const condition = { name: 'Full', function_id: 2, operands: ['2'], operands_unit: 'MiB' };
  const body = { ...condition, variable_path: path, variable_metric: metric };
  const address = `${profile}/${(await owner(profile, { body })).headers.get('Location')?.split('/').at(-1)}`;
  await owner(`${address}/variable/${id}`, { method: 'POST' });
  await owner(`${address}/channel/301`, { method: 'POST' });
  await owner(`${address}/evaluation`, { method: 'POST' });
  const told = () => records.sentAlerts().map(({ event, to }) => `${event} ${to}`);
  expect(told()).toEqual([]);

  value = 3 * 1024 ** 2;
  await owner(`${address}/evaluation`, { method: 'POST' });
  expect(told()).toEqual(['value On-call mailbox']);
  // The value still meets the condition, but nothing is due and nothing begins, so the list stays
  // at one.
  time += 30 * MINUTE;
  expect(told()).toHaveLength(1);
});
