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
      onTabChange={(next: DeviceTabKey) => changeAddress({ tab: next, card: '' })}
      onDeviceDelete={goBack}
    />
  );
}

/** To where the device was found, or to its list when the page was opened by a link. */
function goBack(): void {
  const { stateService, globals } = inject('router');
  const before = globals.successfulTransitions.peekTail()?.from().name;
  if (before?.startsWith('app.')) history.back();
  else stateService.go('app.agent.devices');
}
