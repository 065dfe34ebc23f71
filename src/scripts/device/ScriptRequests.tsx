import { useEffect } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { rootScope } from '@/platform/rootScope';
import { openDriverSelection } from './apply/openDriverSelection';
import { scriptsOnDevice } from './scriptsOnDevice';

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
  const { deviceId, selectTab, onDeviceUpdate } = useDeviceHost();
  const siteId = useDevice((device) => device.agent_id);
  // A colleague may have added the first one since the site was opened: then its tab comes.
  useAnswer(siteId === undefined ? undefined : scriptsOnDevice(siteId, deviceId));
  useEffect(() => {
    const stop = rootScope.$on('OpenCustomDriverModalAssociation', (asked) => {
      if (asked.deviceId !== deviceId) return;
      openDriverSelection({ deviceId, onDeviceUpdate }, () => selectTab('driver'));
    });
    return stop;
  }, [deviceId, selectTab, onDeviceUpdate]);
  useEffect(() => rootScope.$broadcast('CustomDriverReady', { deviceId }), [deviceId]);
  return null;
}
