/*
 * Connects the route to the device page: the id comes from the address, tab changes and deletion
 * lead to other states, and DelayHistory is hung below as content.
 */
import { useCurrentStateAndParams, useRouter } from '@uirouter/react';
import { DeviceDetailPage } from '../detail/DeviceDetailPage';
import type { DeviceTabKey } from '../detail/deviceParts';
import { DelayHistory } from './DelayHistory';
import { translate } from './delay.labels.texts';

/** How fast a device answered over months, one step below its own screen. */
export function DelayScreen() {
  const { params } = useCurrentStateAndParams();
  const { stateService } = useRouter();
  const deviceId = Number.parseInt(params.device_id, 10);
  // The key makes React build the page anew for another device, so no state of the former one
  // stays.
  return (
    <DeviceDetailPage
      key={deviceId}
      deviceId={deviceId}
      tab="info"
      onTabChange={(tab: DeviceTabKey) => stateService.go('app.agent.detail', { tab })}
      onDeviceDelete={() => stateService.go('app.agent.devices')}
      below={{ title: translate('DEVICE.DELAY.AND_HISTORY'), content: <DelayHistory /> }}
    />
  );
}
