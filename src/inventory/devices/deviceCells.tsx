/*
 * Maps the ids of the device columns to functions that draw their cells. An entry is matched by
 * its key, so the key has to equal the `id` in `deviceColumns`; `deviceType`, for one, has no
 * entry and shows its text. The functions only return elements, and hooks such as
 * `useDeviceDetails` run inside the components.
 */
import type { ReactNode } from 'react';
import { StateLink } from '@/components/StateLink';
import { MultiLineEditCell } from '@/kit/table/cells/MultiLineEditCell';
import type { SearchedDevice } from '@/requests/devices/searchedDevice';
import type { ListedDevice } from '../listedRows';
import { trackItemClick } from '../tracking';
import { DeviceAlertsCell } from './DeviceAlertsCell';
import { DeviceIntegrationsCell } from './DeviceIntegrationsCell';
import { DeviceIpCell } from './DeviceIpCell';
import { DeviceNameCell } from './DeviceNameCell';
import { DeviceStatusCell } from './DeviceStatusCell';
import { DeviceTagsCell } from './DeviceTagsCell';
import { SensorsCell } from './SensorsCell';
import { SerialCell } from './SerialCell';
import { useDeviceDetails } from './useDevicePanel';

/** How the table of devices draws its columns; those that are missing show their text. */
export const deviceCells: Readonly<Record<string, (device: SearchedDevice) => ReactNode>> = {
  name: (device) => <DeviceNameCell device={device} />,
  // `DeviceSiteCell` is a constant declared further down. That works because it is read when a
  // cell is drawn, not while this table is being built.
  agentName: (device) => <DeviceSiteCell device={device} />,
  status: (device) => <DeviceStatusCell device={device} />,
  ipMAC: (device) => <DeviceIpCell device={device} />,
  setup_integrations: (device) => <DeviceIntegrationsCell device={device} />,
  sensors: (device) => <SensorsCell device={device} />,
  serial: (device) => <SerialCell device={device} />,
  alertsProfiles: (device) => <DeviceAlertsCell device={device} />,
  importance: (device) => <DeviceTagsCell device={device} />,
  makeModel: (device) => (
    <DeviceFactsCell device={device} primary={device.vendor} secondary={device.model} />
  ),
  // A device without details leaves both lines undefined, which `DeviceFactsCell` accepts.
  locationZone: (device) => (
    <DeviceFactsCell
      device={device}
      primary={device.details?.room}
      secondary={device.details?.zone}
    />
  ),
};

const DeviceSiteCell = ({ device: { agent_id, agent_name } }: { device: ListedDevice }) => (
  <StateLink
    to="app.agent"
    params={{ agentId: agent_id }}
    className="tvx-text-ellipsis tvx-device-site"
    onFollow={trackItemClick}
  >
    {agent_name}
  </StateLink>
);

/**
 * The record may hold null or lack the field; both become undefined before they reach the cell.
 */
interface DeviceFactsCellProps {
  device: ListedDevice;
  primary: string | null | undefined;
  secondary: string | null | undefined;
}

/** What people may write about a device; the screen of the device beside the table takes it. */
function DeviceFactsCell({ device, primary, secondary }: DeviceFactsCellProps) {
  // The hook has to run on each render, and the function that it returns is called only on a
  // click.
  const show = useDeviceDetails(device);
  return (
    <MultiLineEditCell
      primary={primary ?? undefined}
      secondary={secondary ?? undefined}
      onClick={() => show('info', 'facts')}
    />
  );
}
