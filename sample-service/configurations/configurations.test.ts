/*
 * Tests backups and restoring through requests to a sample service whose clock stands still. Each
 * test calls open for a service of its own, so a restore in one doesn't show in another. Most
 * checks compare digests instead of whole configurations.
 */
import { expect, it } from 'vitest';
import { askAs } from '../core/askAs';
import { createSampleService } from '../service';

interface Backup {
  timestamp: string;
  label: string;
  running_md5: string;
  startup_md5: string;
}
interface Event {
  event: string;
  timestamp: string;
}

const SITE = '71001/agent/107001/device';
const [POE_SWITCH, CORE_SWITCH, LOCKED, WITHOUT_ROLLBACK] = [20_002, 20_005, 20_148, 20_149];

async function open(time = '12:00') {
  const now = () => Date.parse(`2026-05-10T${time}:00Z`);
  const service = createSampleService({ sites: 1, now });
  const owner = await askAs(service, 'owner');
  const backupsOf = async (id: number): Promise<Backup[]> =>
    (await owner(`${SITE}/${id}/configuration-history`)).body;
  // The empty default body matters: ask sends a POST as soon as there is a body, and a GET without
  // one.
  const restore = (id: number, { timestamp }: Backup, body: object = {}) =>
    owner(`${SITE}/${id}/configuration/${timestamp}`, { body });
  return { owner, backupsOf, restore };
}

const labelled = (backups: Backup[], label: string): Backup => {
  const found = backups.find((backup) => backup.label === label);
  if (!found) throw new Error(`No backup is called ${label}`);
  return found;
};

it('tells a change in the history of a device where its backups differ', async () => {
  const { owner, backupsOf } = await open();
  // The history comes with the newest first. Turned round, index - 1 is the backup before, and the
  // oldest, having none before it, counts as no change.
  const backups = (await backupsOf(CORE_SWITCH)).toReversed();
  const { body } = await owner(`${SITE}/${CORE_SWITCH}/history/network/event`);
  const told = (event: string) =>
    (body as Event[]).filter((one) => one.event === event).map(({ timestamp }) => timestamp);
  const changed = backups.filter(
    ({ running_md5 }, index) => index > 0 && running_md5 !== backups[index - 1]?.running_md5,
  );
  expect(changed).toHaveLength(2);
  expect(told('CONFIGURATION_CHANGE').toReversed()).toEqual(
    changed.map(({ timestamp }) => timestamp),
  );
  // The list is oldest first by now, so the last one is the newest. What runs there differs from
  // what the device would start with.
  const latest = backups.at(-1);
  expect(latest?.running_md5).not.toBe(latest?.startup_md5);
  expect(await backupsOf(LOCKED)).toEqual([]);
});

it('backs up a device that was away at its time as soon as it is back', async () => {
  const { backupsOf } = await open('14:20');
  const [latest] = await backupsOf(CORE_SWITCH);
  // The clock stands at 14:20, yet the backup carries the time at which it was made up for.
  expect(latest?.timestamp).toBe('2026-05-10T12:10:05.000Z');
});

it('restores in part, or only when it is forced, as the device can', async () => {
  const { backupsOf, restore } = await open();
  const former = labelled(await backupsOf(POE_SWITCH), 'Before new phone VLAN');
  const { body } = await restore(POE_SWITCH, former, { label: 'Back again' });
  // VLAN 40 is missing from the backup but still in use, so restore appends its block to the
  // wanted text. That is why the digest below differs from that of the backup.
  expect(body.command_with_error).toEqual([expect.stringContaining('no vlan 40')]);
  const [current] = await backupsOf(POE_SWITCH);
  expect(current?.label).toBe('Back again');
  expect(current?.running_md5).not.toBe(former.running_md5);

  const other = labelled(await backupsOf(WITHOUT_ROLLBACK), 'Before new phone VLAN');
  const refusal = await restore(WITHOUT_ROLLBACK, other);
  expect(refusal).toMatchObject({
    status: 502,
    body: { error: { description: 'time-based rollback unavailable' } },
  });
  // Forced, this device takes the backup without any appended block, so the digests agree.
  await restore(WITHOUT_ROLLBACK, other, { force_unsafe: true });
  expect((await backupsOf(WITHOUT_ROLLBACK))[0]?.running_md5).toBe(other.running_md5);
});
