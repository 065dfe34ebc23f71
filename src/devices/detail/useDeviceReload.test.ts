import { renderHook } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { signInAs } from '../../../tests/support/sampleSession';
import { useDeviceReload } from './useDeviceReload';

const SITE = 107_001;

afterEach(() => {
  vi.useRealTimers();
  return inject('userService').logout();
});

it('follows a device for as long as somebody looks at it', async () => {
  const service = await signInAs('owner', { sites: 1, devices: 5 });
  await inject('agentService').getAvailableAgents();
  await inject('agentService').loadCurrentAgentResourcesProView(SITE);
  const [device] = inject('deviceService').data.devices;
  if (!device) throw new Error('The site has no devices');
  vi.useFakeTimers();
  const { unmount } = renderHook(() => useDeviceReload(device.id));
  await vi.advanceTimersByTimeAsync(1000);
  Object.assign(service.records.devices.of(SITE).get(device.id) ?? {}, { status: 'DOWN' });
  await vi.advanceTimersByTimeAsync(10_000);
  expect(device.isOnline).toBe(false);

  unmount();
  const asked = vi.spyOn(service, 'fetch');
  await vi.advanceTimersByTimeAsync(29_000);
  const paths = asked.mock.calls.map(([{ url }]) => new URL(url).pathname);
  expect(paths.filter((path) => path.endsWith(`/device/${device.id}`))).toEqual([]);
});
