/*
 * Picks the content of the side panel from the form of the selected id alone: the Internet
 * constant, a link, or else a device. Each case brings its own title, and closing is left to the
 * caller.
 */
import '@/devices/detail/detail.labels.texts';
import { SidePanelFrame } from '@/components/sidePanel/SidePanelFrame';
import { DeviceDetail } from '@/devices/detail/DeviceDetail';
import { InternetPanel } from './InternetPanel';
import { LinkPanel } from './LinkPanel';
import { translate } from './map.labels.texts';
import { INTERNET } from './mapRecords';

interface MapPanelProps {
  /** The id of a node or a link. */
  selected: string;
  onClose: () => void;
}

/** What is known of the selected thing. */
export function MapPanel({ selected, onClose }: MapPanelProps) {
  if (selected === INTERNET) {
    return (
      <SidePanelFrame title={INTERNET} width={512} onClose={onClose}>
        <InternetPanel />
      </SidePanelFrame>
    );
  }
  // The ">" marks the id of a link. This has to be tested before the last case, which hands
  // whatever id is left to the device detail.
  if (selected.includes('>')) {
    return (
      <SidePanelFrame title={translate('NETWORK_TOPOLOGY.LINK')} width={512} onClose={onClose}>
        <LinkPanel link={selected} />
      </SidePanelFrame>
    );
  }
  return (
    <SidePanelFrame
      title={translate('DEVICE.DETAILS.DEVICE_DETAILS')}
      width={512}
      isFlush
      onClose={onClose}
    >
      <DeviceDetail deviceId={selected} isNarrowView />
    </SidePanelFrame>
  );
}
