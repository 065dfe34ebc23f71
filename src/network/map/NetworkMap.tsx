/*
 * Decides what stands in place of the network map: a placeholder for a site without devices,
 * otherwise the map screen once the topology is answered.
 */
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { Placeholder } from '@/kit/Placeholder';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { MapScreen } from './MapScreen';
import { translate } from './map.texts';
import { siteTopology } from './siteTopology';

/** The open site's network, from the Internet down to its end devices. */
export function NetworkMap() {
  const siteId = useOpenSiteId();
  const topology = useAnswer(siteTopology(siteId));
  const hasDevices = useLive(() => inject('deviceService').data.devices.length > 0);
  // Tested ahead of the answer, so a site without devices shows the placeholder at once instead of
  // waiting for its topology.
  if (!hasDevices) {
    return (
      <Placeholder
        iconName="network"
        title={translate('NETWORK_TOPOLOGY.NO_DEVICES')}
        hint={translate('NETWORK_TOPOLOGY.NO_DEVICES_HINT')}
      />
    );
  }
  return <Loaded reply={topology}>{() => <MapScreen siteId={siteId} />}</Loaded>;
}
