/*
 * Opens one connection that the service accepts and one that it refuses, and compares the log
 * before and after.
 */
import { expect, it } from 'vitest';
import { OWNER_ID } from '../accounts/people';
import { askAs } from '../core/askAs';
import { createSampleService } from '../service';

const SITE = 107_001;
const LOG = `${OWNER_ID}/agent/${SITE}/activity-log`;

it('tells what people have done, and nothing that was refused', async () => {
  // When calm, the invented story of the colleagues ends at the start of the world, so none of
  // their entries can appear between the two readings.
  const service = createSampleService({ sites: 1, devices: 20, isCalm: true });
  const [device] = [...service.records.devices.of(SITE).values()].filter(
    ({ status }) => status === 'ONLINE',
  );
  const owner = await askAs(service, 'owner');
  const { body: before } = await owner(`${LOG}/enriched`);
  const c2e = `${OWNER_ID}/agent/${SITE}/device/${device?.id}/c2e`;
  await owner(c2e, { body: { schema: 'ssh', authentication: 'RSA', port: 22 } });
  // This schema is to be refused, so the log may grow by one entry, not two.
  await owner(c2e, { body: { schema: 'pigeon', authentication: 'RSA', port: 22 } });

  const { body: log } = await owner(`${LOG}/enriched?category=remote-connection`);
  const { body: all } = await owner(`${LOG}/enriched`);
  expect(all).toHaveLength(before.length + 1);
  expect(log.at(-1)).toMatchObject({
    user: 'Maria Brandt',
    type: 'click2enter',
    subtype: 'ssh',
    device_name: device?.name,
  });
});
