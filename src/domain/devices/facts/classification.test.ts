/*
 * Runs the classification service against a sample site and checks which tags, names and groups
 * the devices end up with. Before each test an owner signs in and the site is loaded, so that
 * `found` can pick devices by name. Each test creates its own service, because the ids already
 * classified and the phone's own address are remembered inside one.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import type { NativeBridge } from '@/platform/nativeBridge';
import { settings } from '@/platform/settings';
import type { SampleService } from '../../../../sample-service/service';
import { signInAs } from '../../../../tests/support/sampleSession';
import { createClassificationService } from './classificationService';

const SITE = 107_001;
let service: SampleService;
let devices: Device[];

beforeEach(async () => {
  service = await signInAs('owner', { sites: 1, devices: 140, isCalm: true });
  await inject('agentService').getAvailableAgents();
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
  // Taken only once the site has been loaded, as `found` searches this list.
  devices = inject('deviceService').data.devices;
});
afterEach(async () => {
  await inject('userService').logout();
  // Takes `tarvexNative` away again, so that a stubbed phone does not reach the next test.
  vi.unstubAllGlobals();
});

const bridge = (plugins: Partial<NativeBridge>) =>
  vi.stubGlobal('tarvexNative', { ready: Promise.resolve(), ...plugins });

/** Nobody has looked at it yet. */
function found(name: string): Device {
  const device = devices.find((one) => one.name === name);
  if (!device) throw new Error(`The site has no "${name}"`);
  // Apart from the phone itself, a device that has `keyed_tags` is passed over, so they must go
  // before it can be classified.
  delete device.keyed_tags;
  return device;
}

it('recognises the gateway and the collector, once as long as the page lives', async () => {
  const { classifyDevices } = createClassificationService();
  const gateway = found('Main Gateway');
  const [printer, unknown] = [found('Printer 5'), found('F4:5C:89:10:20:30')];
  const ip = gateway.ip_addresses?.[0];
  const all = [gateway, printer, unknown];
  // The gateway and the printer count once each, which makes tech 2; the third device gets no
  // category and adds nothing.
  expect(await classifyDevices(all, ip, ip)).toEqual({ counter: { family: 0, tech: 2 } });
  // The collector's box is told last.
  expect(gateway).toMatchObject({
    customer_name: 'Varaduv Uzadova',
    keyed_tags: { category: 'tech' },
  });
  expect(printer.keyed_tags).toEqual({ category: 'tech' });
  expect(unknown.keyed_tags).toBeUndefined();

  delete printer.keyed_tags;
  // Clearing the tags does not bring the printer back, because its id is in the service's set and
  // is filtered out beforehand. The unknown device was never tagged, so it is tried again and
  // still counts for nothing.
  expect(await classifyDevices(all, ip, ip)).toEqual({ counter: { family: 0, tech: 0 } });
});

it('finds the phone by what its plugins tell, and takes no device without an address for it', async () => {
  const phone = found('Duty Phone 4');
  const nameless = found('Old Fax');
  expect(nameless.mac).toBeUndefined();
  const mac = phone.mac?.toLowerCase() ?? '';
  // Must be in place before `classifyDevices` runs, which asks for the phone's own address first
  // of all.
  bridge({ macAddress: { getMacAddress: async () => mac } });
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue('Android Mobile');
  const { classifyDevices, getMyDeviceIpAndMac } = createClassificationService();
  expect(await classifyDevices([nameless, phone])).toMatchObject({ counter: { family: 1 } });
  expect(phone.customer_name).toBe('My Android');
  expect(nameless.customer_name).not.toBe('My Android');
  // The bridge told the address in lower case, yet it comes back as the record writes it. With a
  // stub that offers only `macAddress`, `ip` stays empty.
  expect(await getMyDeviceIpAndMac()).toEqual({ ip: '', mac: phone.mac });
});

it('goes on when a device refuses', async () => {
  const [first, second] = [found('Printer 5'), found('Camera 5')];
  // Tagging the printer fails, and the counter is raised only after `setTag` has succeeded. The
  // error is caught for that device alone, so the camera still brings tech to 1.
  service.records.failures.push({ path: `/device/${first.id}/tag`, status: 500 });
  const { classifyDevices } = createClassificationService();
  expect(await classifyDevices([first, second])).toEqual({ counter: { family: 0, tech: 1 } });
});

it('files devices into the groups of the partner editions', async () => {
  settings.APPLICATION_IDENTIFIER = 'cobalt';
  const groups = inject('deviceGroupService');
  await groups.fetchGroups();
  await groups.fetchAgentGroups();
  const [notebook, printer, unknown] = [
    found('Notebook 5'),
    found('Printer 5'),
    found('F4:5C:89:10:20:30'),
  ];
  // A device that is already in the FAMILY or OTHER group is skipped, so earlier memberships have
  // to go first for the result to come from this run.
  for (const { id } of [notebook, printer, unknown]) {
    const group = groups.getGroupIdforDevice(id);
    if (group) await groups.removeDeviceFromGroup(id, group);
  }
  await createClassificationService().classifyDevicesAsGroup([notebook, printer, unknown]);
  settings.APPLICATION_IDENTIFIER = 'tarvex';
  expect(groups.getGroupTypeForDevice(notebook.id)).toBe('FAMILY');
  expect(groups.getGroupTypeForDevice(printer.id)).toBe('OTHER');
  expect(groups.getGroupTypeForDevice(unknown.id)).toBeNull();
});
