/*
 * Checks on a sample site that ports come sorted and joined with their outlets and connected
 * devices, that an open editor holds back a new read unless it is forced, and that removing a
 * device drops its ports.
 */
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { signInAs } from '../../../../tests/support/sampleSession';

const SITE = 107_001;

afterEach(() => inject('userService').logout());

it('tells the ports of a switch in their order, with what hangs on each', async () => {
  const service = await signInAs('owner', { sites: 1, devices: 20 });
  await inject('agentService').getAvailableAgents();
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
  const { data } = inject('deviceService');
  const host = data.devices.find(({ name }) => name === 'Core Switch');
  const record = service.records.devices.of(SITE).get(host?.id ?? 0);
  if (!host || !record) throw new Error('The site has no switch');
  record.outlet.reverse();
  const { generateDeviceInterfacesList, data: known } = inject('interfacesService');
  const ports = await generateDeviceInterfacesList(host.id);
  // Numeric order matters here: sorted as text, 1/0/10 would come before 1/0/2.
  expect(ports.map(({ portNumber }) => portNumber)).toEqual(
    Array.from({ length: 24 }, (_, place) => `1/0/${place + 1}`),
  );
  expect(ports[1]).toMatchObject({
    outlet: { id: '2', type: 'ETHERNET' },
    interface: { operational_status: 'up' },
    connected_devices: [{ name: 'PoE Switch' }],
    link_is_fresh: true,
  });

  const editor = {};
  data.editors.add(editor);
  // The unforced call must answer from the known list and so not meet this failure; the forced one
  // has to reach the service and reject.
  service.records.failures.push({ path: '/interface', status: 500 });
  expect(await generateDeviceInterfacesList(host.id)).toEqual(ports);
  await expect(generateDeviceInterfacesList(host.id, true)).rejects.toThrow();
  data.editors.delete(editor);

  inject('deviceService').clearData();
  await inject('deviceService').getDevices();
  await inject('deviceService').removeDevice(host.id, true);
  // The ports may go only after the removal has resolved, hence the polling.
  await expect.poll(() => known.interfaces[host.id]).toBeUndefined();
});
