import { useCurrentStateAndParams } from '@uirouter/react';
import { useAddressParams } from '@/components/useAddressParams';
import { inject } from '@/platform/injector';
import { DeviceDetailPage } from './DeviceDetailPage';
import type { DeviceTabKey } from './deviceParts';

/** The page of one device. */
export function DeviceScreen() {
  const { params } = useCurrentStateAndParams();
  const [{ tab }, changeAddress] = useAddressParams();
  const deviceId = Number.parseInt(params.device_id, 10);
  return (
    <DeviceDetailPage
      key={deviceId}
      deviceId={deviceId}
      tab={tab || 'info'}
      onTabChange={(next: DeviceTabKey) => changeAddress({ tab: next })}
      // The list is where a device that has gone is looked for.
      onDeviceDelete={() => inject('router').stateService.go('app.agent.devices')}
    />
  );
}
