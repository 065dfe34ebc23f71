import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import type { DeviceHost } from '../detail/DeviceHost';

const PAGES = ['app.agent.detail', 'app.agent.detail.dummy'];

/**
 * The device is gone: its page or panel closes, and so do the panels of others that show it. A panel
 * beside a list tells its host alone, unless other devices have come in its place.
 */
export function leaveDevice(deviceId: number, host: DeviceHost, { isReplaced = false } = {}): void {
  const isPage = PAGES.includes(inject('router').globals.current.name ?? '');
  host.onDeviceDelete?.();
  if (!isPage && !isReplaced) return;
  rootScope.$broadcast('DeviceDetailUpdatedEvent');
  rootScope.$broadcast('DeviceDeleted', { deviceId });
}
