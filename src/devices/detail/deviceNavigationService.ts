import { cameFrom } from '@/components/cameFrom';
import { deviceLink } from '@/components/deviceLink';
import { inject } from '@/platform/injector';
import { runAfter, sessionLifetime } from '@/platform/lifetime';
import type { DeviceTabKey } from './deviceParts';

declare module '@/platform/injector' {
  interface Services {
    deviceNavigationService: typeof deviceNavigationService;
  }
}

/** Time for a side panel to close. */
const PAUSE = 300;

export const deviceNavigationService = {
  /** Each visit draws a screen anew: there is no cache of screens to clear. */
  goToDevice(
    deviceId: number,
    tab: DeviceTabKey,
    _clearCache?: boolean,
    beforeNavigate?: () => void,
  ): void {
    if (!beforeNavigate) {
      go(deviceId, tab);
      return;
    }
    beforeNavigate();
    runAfter(PAUSE, () => go(deviceId, tab), sessionLifetime.signal);
  },
};

function go(deviceId: number, tab: DeviceTabKey): void {
  const device = inject('deviceService').getDevice(deviceId);
  if (!device) return;
  const { to, params } = deviceLink(device);
  // Who came from that very device goes back to it, instead of opening it once more.
  if (Number.parseInt(cameFrom([to])?.params.device_id as string, 10) === deviceId) {
    history.back();
    return;
  }
  inject('router').stateService.go(to, device.isDummy ? params : { ...params, tab });
}
