/*
 * Shows the network settings of a transmitter or receiver and opens the form that changes them.
 * What is shown and what is saved belong to an outlet of the controller, found through hostOf, and
 * not to the device on the page. A single useDevice call gathers the ids, the settings and the
 * right to edit.
 */
import { useState } from 'react';
import { isRestarting } from '@/devices/actions/restarts';
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { TitledCard } from '@/kit/cards/TitledCard';
import { AddressesOutdated } from '../network/AddressesOutdated';
import { openNetworkForm } from '../network/NetworkForm';
import { NetworkRow } from '../network/NetworkRow';
import { modeText } from '../network/networkValues';
import { translate } from '../panels.texts';
import { canAskHost, endpointKind, hostOf } from './endpointHost';

/** How a transmitter or receiver gets its address; its controller sees to it. */
export function EndpointNetwork() {
  const { deviceId } = useDeviceHost();
  // Lasts as long as the component. The notice about outdated addresses needs both a save made
  // here and a restart of the device.
  const [isSaved, setSaved] = useState(false);
  const device = useDevice((device) => {
    const host = hostOf(device);
    // Without a controller the ids and the network stay undefined, and canAskHost supplies the
    // reason that the card shows as its hint.
    return {
      kind: endpointKind(device),
      right: canAskHost(device, 'CONFIGURE_NETWORK'),
      hostId: host?.controller.id,
      outletId: host?.outlet.id,
      network: host?.outlet.details?.network,
      isRestarting: isRestarting(device),
    };
  });
  if (!device) return null;
  const { kind, right, hostId, outletId, network } = device;

  function edit() {
    // Compared with undefined instead of tested for truth, so an id of 0 or an empty one would not
    // count as missing.
    if (hostId === undefined || outletId === undefined) return;
    openNetworkForm({
      title: translate(`DEVICE.DETAILS.WYRESTORM.NETWORK_CONFIGURATION.EDIT_MODAL.${kind}.TITLE`),
      deviceId,
      hostId,
      outletId,
      network,
      hasModes: true,
      onSaved: () => setSaved(true),
    });
  }
  return (
    <TitledCard title={translate('PANELS.NETWORK.TITLE')} hint={right !== true && translate(right)}>
      {isSaved && device.isRestarting && <AddressesOutdated />}
      <ul>
        <NetworkRow
          name={modeText(network?.ip_mode)}
          network={network}
          disabled={right !== true}
          onEdit={edit}
        />
      </ul>
    </TitledCard>
  );
}
