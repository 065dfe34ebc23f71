/*
 * Shows the discovery setting of the open site and changes it through `agentService`. Switching on
 * goes ahead at once; switching off first opens `StopDiscovery` and goes on only if that closes
 * with exactly `true`.
 */
import { SwitchField } from '@/kit/form/SwitchField';
import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './discovery.texts';
import { StopDiscovery } from './StopDiscovery';

/** Whether the collector of the open site looks for new devices. */
export function DiscoverySwitch() {
  // Only an explicit `false` counts as off. While the settings are unknown the switch therefore
  // shows on, but is disabled.
  const { siteId, isKnown, isOn } = useLive(() => {
    const site = inject('agentService').getCurrentAgent();
    return {
      siteId: site?.id,
      isKnown: site?.settings !== undefined,
      isOn: site?.settings?.broadcast_discovery !== false,
    };
  });
  return (
    <SwitchField
      label={translate('DEVICE.DEVICE_AUTO_DISCOVERY.LABEL')}
      hint={translate(`DEVICE.DEVICE_AUTO_DISCOVERY.${isOn ? 'FINDS' : 'FINDS_NOTHING'}`)}
      value={isOn}
      disabled={!isKnown}
      asks={async (next) => next || (await openLayer(StopDiscovery, {}).closed) === true}
      onChange={(next) => inject('agentService').setDeviceAutoDiscovery(next, siteId)}
      failed="DEVICE.DEVICE_AUTO_DISCOVERY.NOT_CHANGED"
    />
  );
}
