import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import type { DeviceHost } from '../detail/DeviceHost';

const PAGES = ['app.agent.detail', 'app.agent.detail.dummy'];

/** The device is gone: its page or panel closes, and so do the panels of others that show it. */
export function leaveDevice(deviceId: number, host: DeviceHost): void {
  const isPage = PAGES.includes(inject('router').globals.current.name ?? '');
  host.onDeviceDelete?.();
  if (!isPage) return;
  rootScope.$broadcast('DeviceDetailUpdatedEvent');
  rootScope.$broadcast('DeviceDeleted', { deviceId });
}
