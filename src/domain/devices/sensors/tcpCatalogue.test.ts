/*
 * Runs the TCP catalogue against the sample service and checks when the stored copy is used and
 * when the service is asked again. Each test starts signed in with a freshly stored copy, then
 * spoils its date or its entries. The last test follows a watched service from being added to its
 * alert showing on the live device.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { store } from '@/domain/core/store';
import { agentsThunks } from '@/domain/sites/agentsThunks';
import { inject } from '@/platform/injector';
import { $localStorage } from '@/platform/localStorage';
import type { SampleService } from '../../../../sample-service/service';
import { signInAs } from '../../../../tests/support/sampleSession';
import { readTcpCatalogue } from './tcpCatalogue';

const HOUR = 3_600_000;
const READ_AT = 'tarvex.tcp.services.update.date';
let service: SampleService;

beforeEach(async () => {
  service = await signInAs('owner', { sites: 1, devices: 5 });
  await readTcpCatalogue();
});
afterEach(() => inject('userService').logout());

/**
 * Also expects entry 1 in whatever comes back, so a test with a failing service proves that the
 * stored copy was returned.
 */
const isAsked = async () => {
  const asked = vi.spyOn(service, 'fetch');
  const catalogue = await readTcpCatalogue();
  expect(catalogue[1]).toMatchObject({ id: 1 });
  return asked.mock.calls.some(([request]) => request.url.endsWith('/assets/tcp-service'));
};

// The age is rounded to whole days: 131 hours are 5.46 days and count as 5, while 132 hours are
// 5.5 and count as 6, past the limit.
it.each([
  ['stays for five days and a half', 5 * 24 + 11, false],
  ['is read again after that', 5 * 24 + 12, true],
])('the catalogue %s', async (_case, hours, asked) => {
  $localStorage.setObject(READ_AT, Date.now() - hours * HOUR);
  expect(await isAsked()).toBe(asked);
});

it('a copy without a date counts as old, and is kept while the service fails', async () => {
  // A missing date is read as 0, which makes the copy decades old.
  $localStorage.remove(READ_AT);
  service.records.failures.push({ path: '/assets/tcp-service', status: 500 });
  expect(await isAsked()).toBe(true);
});

it('a copy with a broken entry is read again; while that fails, the others are there', async () => {
  const name = 'tarvex.tcp.services';
  $localStorage.setObject(name, {
    ...$localStorage.getObject<object>(name),
    8: null,
    9: { id: 9, name: 5 },
  });
  service.records.failures.push({ path: '/assets/tcp-service', status: 500 });
  expect(await isAsked()).toBe(true);
  expect(Object.keys(await readTcpCatalogue())).not.toContain('9');
});

it('a device learns which of its services are watched', async () => {
  const tcp = inject('tcpServicesService');
  const { id } = [...service.records.devices.of(107_001).values()].at(-1) ?? { id: 0 };
  await store.dispatch(agentsThunks.loadParallel());
  await inject('agentService').loadCurrentAgentResourcesProView({
    stateParams: { agentId: 107_001 },
  });
  const added = await tcp.addService(id, 1, 8022);
  await tcp.getServices(id);
  // This array is looked at again after the second read, so the alert has to show up through the
  // same array.
  const sensors = inject('deviceService').getDevice(id)?.sensors?.tcp;
  expect(sensors).toMatchObject([{ id: added.id, port: 8022, alert: { email: false } }]);
  await tcp.addServiceAlert(id, added.id ?? 0, 'email');
  await tcp.getServices(id);
  expect(sensors?.[0]?.alert?.email).toBe(true);
});
