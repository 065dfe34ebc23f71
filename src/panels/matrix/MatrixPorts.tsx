/*
 * Shows the network settings of a controller's own ports, one row for each, and opens the form
 * that changes them. portsOf picks the outlets and their ids, which then serve as keys into PORTS
 * for the texts. The controller is its own host here, so the form gets the same id as device and
 * as host. After a save, the notice about outdated addresses shows while the device counts as
 * restarting.
 */
import { useState } from 'react';
import { isRestarting } from '@/devices/actions/restarts';
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import type { Device } from '@/domain/devices/Device';
import { TitledCard } from '@/kit/cards/TitledCard';
import { canControl } from '../controls/controlRights';
import { AddressesOutdated } from '../network/AddressesOutdated';
import { openNetworkForm } from '../network/NetworkForm';
import { NetworkRow } from '../network/NetworkRow';
import { translate } from '../panels.texts';

/** The ids of the outlets that stand for the ports of a controller. */
const PORTS = {
  control: {
    name: 'PANELS.NETWORK.CONTROL_PORT',
    title: 'DEVICE.DETAILS.WYRESTORM.NETWORK_CONFIGURATION.EDIT_MODAL.CONTROL_PORT.TITLE',
  },
  av: {
    name: 'PANELS.NETWORK.AV_PORT',
    title: 'DEVICE.DETAILS.WYRESTORM.NETWORK_CONFIGURATION.EDIT_MODAL.AV_PORT.TITLE',
  },
} as const;

/**
 * Gives `control` before `av`, however the outlets are ordered. A port that does not exist adds no
 * entry, and one without a list of capabilities counts as not editable.
 */
function portsOf({ outlet }: Device) {
  return (['control', 'av'] as const).flatMap((id) => {
    const port = outlet[id];
    if (!port) return [];
    const isEditable = port.capabilities?.includes('CONFIGURE_NETWORK') ?? false;
    return [{ id, network: port.details?.network, isEditable }];
  });
}

/** How the controller itself is reached: by people, and by what it controls. */
export function MatrixPorts() {
  const { deviceId } = useDeviceHost();
  const [isSaved, setSaved] = useState(false);
  const device = useDevice((device) => ({
    ports: portsOf(device),
    right: canControl(device),
    isRestarting: isRestarting(device),
  }));
  // Covers a missing device as well as one with neither port, as both undefined and 0 are falsy.
  if (!device?.ports.length) return null;
  const { ports, right } = device;
  // A refused right disables the rows, while a port that lacks the capability gets no edit handler
  // at all.
  return (
    <TitledCard title={translate('PANELS.NETWORK.TITLE')} hint={right !== true && translate(right)}>
      {isSaved && device.isRestarting && <AddressesOutdated />}
      <ul>
        {ports.map(({ id, network, isEditable }) => (
          <NetworkRow
            key={id}
            name={translate(PORTS[id].name)}
            network={network}
            disabled={right !== true}
            onEdit={
              isEditable
                ? () =>
                    openNetworkForm({
                      title: translate(PORTS[id].title),
                      deviceId,
                      hostId: deviceId,
                      outletId: id,
                      network,
                      hasModes: false,
                      // The ports share one flag, so saving either of them can bring up the
                      // notice.
                      onSaved: () => setSaved(true),
                    })
                : undefined
            }
          />
        ))}
      </ul>
    </TitledCard>
  );
}
