/*
 * Shows each address in conflict with the devices that claim it. The event brings only MAC
 * addresses and perhaps ids; names, makers and icons are looked up in the device service while the
 * popup is open.
 */
import { deviceTypeIcon } from '@/components/deviceTypeIcon';
import { Popup } from '@/kit/layers/Popup';
import { EntityRow } from '@/kit/rows/EntityRow';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { EventPopupProps } from './ChangeIpPopup';
import { translate } from './history.texts';

interface ConflictingDevice {
  mac: string;
  /**
   * May be absent, in which case the MAC address serves as the row's key.
   */
  id?: number | null;
}
interface Conflict {
  ip: string;
  conflicting_devices: ConflictingDevice[];
}

/** Which devices want the same address. */
export function IpConflictPopup({ event, ...popup }: EventPopupProps) {
  // Details that aren't a list give a popup with a title and no sections.
  const conflicts = (Array.isArray(event.details) ? event.details : []) as Conflict[];
  return (
    <Popup.Alert {...popup} title={translate('DEVICE.DETAILS.HISTORY.POPUPS.IP_CONFLICT.TITLE')}>
      {conflicts.map(({ ip, conflicting_devices }) => (
        <section key={ip} className="tvx-history-list__details">
          <em>{translate('DEVICE.DETAILS.HISTORY.POPUPS.IP_CONFLICT.CONFLICTING_IP')}</em>
          <strong>{ip}</strong>
          <em>{translate('DEVICE.DETAILS.HISTORY.POPUPS.IP_CONFLICT.CONFLICTING_DEVICES')}</em>
          {conflicting_devices.map((device) => (
            <ConflictingDeviceRow key={device.id ?? device.mac} {...device} />
          ))}
        </section>
      ))}
    </Popup.Alert>
  );
}

function ConflictingDeviceRow({ id, mac }: ConflictingDevice) {
  const address = mac.toUpperCase();
  // Read live, so that the row follows the device. Without an id, or if no device is found, it
  // stays undefined and the fallbacks below apply.
  const known = useLive(() => {
    const device = id ? inject('deviceService').getDevice(id) : undefined;
    return (
      device && {
        name: device.enriched_name,
        vendor: device.enriched_vendor.name,
        icon: deviceTypeIcon(device.icon),
      }
    );
  });
  // An empty name falls back to the address too, which `??` would not do.
  const name = known?.name || address;
  // A device may be named after its MAC address, perhaps in lower case. "aa:bb" and "AA:BB" count
  // as the same, so the address isn't shown twice.
  const isNamed = name.toUpperCase() !== address;
  return (
    <EntityRow
      id={id ?? 0}
      px={0}
      icon={known?.icon ?? 'generic'}
      title={isNamed ? name : address}
      subTitle={isNamed ? address : undefined}
      rightBlockTitle={
        known?.vendor || translate('DEVICE.DETAILS.HISTORY.POPUPS.IP_CONFLICT.VENDOR_UNKNOWN')
      }
    />
  );
}
