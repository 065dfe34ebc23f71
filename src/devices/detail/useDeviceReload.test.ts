/*
 * Runs the hook against the sample service and counts the requests it causes. The sites are loaded
 * first each time, because the hook looks its device up once when it starts and does nothing
 * without it. Covered are what it reads at once, what it repeats until it is unmounted, and its
 * silence when the site changes under it.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { signInAs } from '../../../tests/support/sampleSession';
import { useDeviceReload } from './useDeviceReload';

const SITE = 107_001;

afterEach(() => {
  // The real clock comes back before the logout, so that nothing in it waits for timers that
  // nobody moves on.
  vi.useRealTimers();
  return inject('userService').logout();
});

it('reads the switch that only the topology names, with its ports', async () => {
  const service = await signInAs('owner', { sites: 1, devices: 140 });
  await inject('agentService').getAvailableAgents();
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
  const { data, getNetworkTopology } = inject('deviceService');
  await getNetworkTopology(SITE);
  const camera = data.devices.find(({ name }) => name === 'Camera 5');
  const [link] = data.attached_network_map[camera?.id ?? 0] ?? [];
  if (!camera || !link) throw new Error('The camera hangs on nothing');
  // Without an outlet of its own, the camera leads to its switch only through the topology map
  // that was loaded above.
  camera.plugged_in_outlet = [];
  const asked = vi.spyOn(service, 'fetch');
  const { unmount } = renderHook(() => useDeviceReload(camera.id));
  const host = `/device/${link.host_device_id}`;
  await waitFor(() => {
    const paths = asked.mock.calls.map(([{ url }]) => new URL(url).pathname);
    for (const end of [host, `${host}/interface`]) {
      // The two ends don't overlap: the path of the ports doesn't end with that of the device, so
      // each is counted by itself.
      expect(paths.filter((path) => path.endsWith(end))).toHaveLength(1);
    }
  });
  unmount();
});

it('follows a device for as long as somebody looks at it', async () => {
  const service = await signInAs('owner', { sites: 1, devices: 5 });
  await inject('agentService').getAvailableAgents();
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
  const [device] = inject('deviceService').data.devices;
  if (!device) throw new Error('The site has no devices');
  // Faked only now, since signing in and loading the site run on the real clock.
  vi.useFakeTimers();
  const { unmount } = renderHook(() => useDeviceReload(device.id));
  await vi.advanceTimersByTimeAsync(1000);
  // Changes the record of the service, not the device in the client. Only a new read can carry the
  // status over, and the one after 10 seconds falls into the next step.
  Object.assign(service.records.devices.of(SITE).get(device.id) ?? {}, { status: 'DOWN' });
  await vi.advanceTimersByTimeAsync(10_000);
  expect(device.isOnline).toBe(false);

  const asked = vi.spyOn(service, 'fetch');
  const countOf = (end: string) =>
    asked.mock.calls.filter(([{ url }]) => new URL(url).pathname.endsWith(end)).length;
  // This minute lasts from second 11 to second 71 of the hook, so the ports are due once in it, at
  // second 60. Their first read came before the spy.
  await vi.advanceTimersByTimeAsync(60_000);
  expect(countOf(`/device/${device.id}/interface`)).toBe(1);

  unmount();
  asked.mockClear();
  // At least two reads of the device would fall into 29 seconds if its timer outlived the hook.
  await vi.advanceTimersByTimeAsync(29_000);
  expect(countOf(`/device/${device.id}`)).toBe(0);
});

it('says nothing of a device whose site was left for another one', async () => {
  await signInAs('owner', { sites: 2, devices: 5 });
  const { getAvailableAgents, loadCurrentAgentResourcesProView } = inject('agentService');
  await getAvailableAgents();
  await loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
  const [device] = inject('deviceService').data.devices;
  if (!device) throw new Error('The site has no devices');
  const told = vi.spyOn(inject('messageBannerListService'), 'pushMessage');
  const refresh = vi.spyOn(device, 'refresh');
  const { unmount } = renderHook(() => useDeviceReload(device.id));
  await loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE + 1 } });
  // The hook is still mounted here. Its silence therefore comes from how it judges the failure,
  // not from the abort on unmounting.
  await expect(refresh.mock.results[0]?.value).rejects.toThrow();
  expect(told).not.toHaveBeenCalled();
  unmount();
});
