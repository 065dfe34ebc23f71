/*
 * Drives the sample service through its own requests as the account's owner, and checks
 * connecting, syncing and matching. Each test opens a service of its own with its own clock, so
 * what one changes does not reach the next. Syncing and matching go through itglue, which is
 * connected from the start, while connecting is tried on syncromsp-doc, which is not.
 */
import { expect, it } from 'vitest';
import { OWNER_ID } from '../accounts/people';
import { askAs } from '../core/askAs';
import { createSampleService } from '../service';

const SITE = 107_001;
const SYSTEM = `${OWNER_ID}/documentation-system`;

async function open() {
  // The clock stands still until wait moves it, so a sync stays under way for as long as a test
  // needs.
  let time = Date.parse('2026-05-10T12:00:00Z');
  const now = () => time;
  const service = createSampleService({ sites: 8, devices: 200, isCalm: true, now });
  const owner = await askAs(service, 'owner');
  const device = (id: number) => service.records.devices.of(SITE).get(id);
  const assets = async () =>
    (await owner(`${SYSTEM}/itglue/organization/501/asset?page_size=100&page_number=1`)).body;
  const wait = (duration: number) => {
    time += duration;
  };
  return { owner, device, assets, wait };
}

it('takes one key, and only what belongs to it', async () => {
  const { owner } = await open();
  const connect = async (body: object) => (await owner(`${SYSTEM}/syncromsp-doc`, { body })).status;
  expect(await connect({ base_url: 'a', bearer_token: 'wrong' })).toBe(403);
  expect(await connect({ base_url: 'a' })).toBe(400);
  expect(await connect({ base_url: 'a', bearer_token: 'sample' })).toBe(201);
  // The very body that was just accepted is refused now, since a system holds one connection at a
  // time.
  expect(await connect({ base_url: 'a', bearer_token: 'sample' })).toBe(409);
  const { body } = await owner(SYSTEM);
  expect(body).toContainEqual({ id: 3, name: 'syncromsp-doc', url: 'a' });
});

it('moves fields as they are mapped, and fails where an asset has gone', async () => {
  const { owner, device, assets, wait } = await open();
  const { assets: page, total_count } = await assets();
  expect(page).toHaveLength(100);
  expect(total_count).toBeGreaterThan(100);

  const agent = `${SYSTEM}/itglue/agent/${SITE}`;
  const { body: matched } = await owner(`${agent}/asset`);
  const [{ device_id, uid }] = matched;
  const gateway = device(device_id);
  if (gateway) gateway.name = 'Renamed';
  const asset = async () =>
    (await owner(`${SYSTEM}/itglue/organization/501/asset/${uid}`)).body.name;
  // The assets were made by the listing above and are kept from then on, so the new name reaches
  // them only through a sync.
  expect(await asset()).not.toBe('Renamed');
  const sync = (sync_direction: string) =>
    owner(`${agent}/organization/sync`, { body: { sync_direction } });
  await sync('USER');
  expect(await asset()).toBe('Renamed');
  const status = async () => {
    const { body } = await owner(`${SYSTEM}/itglue/agent/organization`);
    return body
      .flatMap(({ association }: { association: { agent_id: number }[] }) => association)
      .find(({ agent_id }: { agent_id: number }) => agent_id === SITE).last_sync_status;
  };
  expect(await status()).toBe('STARTED');
  // One second more than a sync is told to take, so the outcome shows in place of STARTED.
  wait(5000);
  expect(await status()).toBe('FAILED');
  if (gateway) gateway.name = 'Again';
  // This order overrides the direction mapped for the name, so the asset's 'Renamed' comes back
  // over 'Again'.
  await sync('DOC_SYSTEM_2_TARVEX');
  expect(device(device_id)?.name).toBe('Renamed');
});

it('matches an asset with one device only', async () => {
  const { owner } = await open();
  const matched = (await owner(`${SYSTEM}/itglue/agent/${SITE}/asset`)).body;
  const [first, second] = matched;
  const match = (id: number, question: object) =>
    owner(`${SYSTEM}/itglue/agent/${SITE}/device/${id}/asset`, question);
  expect((await match(second.device_id, { body: { uid: first.uid } })).status).toBe(409);
  await match(second.device_id, { method: 'DELETE' });
  // Without a body the request asks for a new asset, hence a uid other than the one before.
  const { body } = await match(second.device_id, { method: 'POST' });
  expect(body.uid).not.toBe(second.uid);
});
