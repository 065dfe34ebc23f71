/*
 * Shows a device's icon and name over a second line with its type and hardware address, and opens
 * the details on a click.
 */
import { isMadeUp } from '@/domain/devices/facts/deriveDevice';
import { SquareSvgIcon } from '@/kit/cards/TintedIcon';
import { TwoLineCell } from '@/kit/table/cells/TwoLineCell';
import type { DeviceRecord } from '@/requests/devices/deviceRecord';
import { DetailsCell } from '../cells/DetailsCell';
import type { ListedDevice } from '../listedRows';
import { useDeviceIcon } from './deviceFacts';
import { useDeviceDetails } from './useDevicePanel';
import './deviceCells.css';

type NamedDevice = ListedDevice & Pick<DeviceRecord, 'hw_address'>;

/** The device with what tells it from others of that name. */
export function DeviceNameCell({ device }: { device: NamedDevice }) {
  const { name, type, hw_address: mac } = device;
  const show = useDeviceDetails(device);
  // The second line leaves out a missing type label and a made-up address before it joins the
  // rest, so no stray dot is left. With neither of them it is an empty string.
  return (
    <DetailsCell className="tvx-device-name" onClick={() => show()}>
      <SquareSvgIcon iconName={useDeviceIcon(device)} color="dark-blue" />
      <TwoLineCell
        bold
        primary={name}
        secondary={[type?.label, !isMadeUp(mac) && mac].filter(Boolean).join(' · ')}
      />
    </DetailsCell>
  );
}
