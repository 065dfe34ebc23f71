/*
 * Lists devices with icon, name and address, where each entry is either a button or a link. The
 * caller decides by passing onChoose or leaving it out; the list itself keeps no state.
 */
import { deviceLink } from '@/components/deviceLink';
import { deviceTypeIcon } from '@/components/deviceTypeIcon';
import { StateLink } from '@/components/StateLink';
import { SvgIcon } from '@/kit/SvgIcon';
import type { DeviceAtPort } from './readPorts';
import './PortDeviceList.css';

interface PortDeviceListProps {
  /**
   * Shown in the order given. Ids have to differ, since they are the keys of the list items.
   */
  devices: readonly DeviceAtPort[];
  /** Called with the pressed device; without it each device leads to its own screen. */
  onChoose?: (device: DeviceAtPort) => void;
}

/** Devices that answer through a port. */
export function PortDeviceList({ devices, onChoose }: PortDeviceListProps) {
  return (
    <ul className="tvx-port-devices">
      {devices.map((device) => {
        // Built once and used in both branches, so an entry has the same content whether it is
        // pressed or followed.
        const words = (
          <>
            <SvgIcon iconName={deviceTypeIcon(device.icon)} />
            <span>
              {device.name}
              <small>{device.address}</small>
            </span>
          </>
        );
        return (
          <li key={device.id}>
            {onChoose ? (
              <button type="button" onClick={() => onChoose(device)}>
                {words}
              </button>
            ) : (
              <StateLink {...deviceLink(device)}>{words}</StateLink>
            )}
          </li>
        );
      })}
    </ul>
  );
}
