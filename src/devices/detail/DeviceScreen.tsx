import { useCurrentStateAndParams } from '@uirouter/react';
import { useState } from 'react';
import { useAddressParams } from '@/components/useAddressParams';
import { inject } from '@/platform/injector';
import { DeviceDetailPage } from './DeviceDetailPage';
import type { DeviceTabKey } from './deviceParts';

/** The page of one device. */
export function DeviceScreen() {
  const { params } = useCurrentStateAndParams();
  const deviceId = Number.parseInt(params.device_id, 10);
  return <DevicePage key={deviceId} deviceId={deviceId} />;
}

function DevicePage({ deviceId }: { deviceId: number }) {
  const [{ tab }, changeAddress] = useAddressParams();
  // Asked now: a change of the tab would count as the way in.
  const [isFoundInside] = useState(() => wasFoundInside(deviceId));
  return (
    <DeviceDetailPage
      deviceId={deviceId}
      tab={tab || 'info'}
      onTabChange={(next: DeviceTabKey) => changeAddress({ tab: next, card: '' })}
      // To where the device was found, or to its list when the page was opened by a link.
      onDeviceDelete={() =>
        isFoundInside ? history.back() : inject('router').stateService.go('app.agent.devices')
      }
    />
  );
}

/** The device that a link has opened the application with: before it lie the pages of others. */
let linkedDevice: number | undefined;

function wasFoundInside(deviceId: number): boolean {
  const opening = inject('router').globals.successfulTransitions.peekTail();
  const isLink = !opening?.from().name?.startsWith('app.');
  if (isLink) linkedDevice = deviceId;
  // The back button may have led to it again.
  const isReturn = deviceId === linkedDevice && opening?.options().source === 'url';
  return !isLink && !isReturn;
}
