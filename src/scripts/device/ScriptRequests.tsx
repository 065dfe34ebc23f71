import { useEffect } from 'react';
import { useDeviceHost } from '@/devices/detail/DeviceHost';
import { rootScope } from '@/platform/rootScope';
import { openDriverSelection } from './apply/openDriverSelection';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** The screen of this device takes scripts from now on. */
    CustomDriverReady: [{ deviceId: number }];
    /** Asks for another script on a device that is on the screen. */
    OpenCustomDriverModalAssociation: [{ deviceId: number }];
  }
}

/** Lets others add a script to the device that is shown; it draws nothing itself. */
export function ScriptRequests() {
  const { deviceId, selectTab } = useDeviceHost();
  useEffect(() => {
    const stop = rootScope.$on('OpenCustomDriverModalAssociation', (asked) => {
      if (asked.deviceId === deviceId) openDriverSelection(deviceId, () => selectTab('driver'));
    });
    return stop;
  }, [deviceId, selectTab]);
  useEffect(() => rootScope.$broadcast('CustomDriverReady', { deviceId }), [deviceId]);
  return null;
}
