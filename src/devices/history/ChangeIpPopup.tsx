/*
 * Lists the addresses from an event's `details`, the new ones above the old ones. The props type
 * here also serves the popup for address conflicts, so a row can open either in the same way.
 */
import { Popup } from '@/kit/layers/Popup';
import type { DeviceEvent } from '@/requests/devices/deviceMonitoringHandlers';
import { translate } from './history.texts';

export interface EventPopupProps {
  show: boolean;
  onCloseClick: () => void;
  event: DeviceEvent;
}

interface AddressChange {
  ip_addresses?: { new?: string[]; old?: string[] };
}

/** Which addresses a device has now, and which it had before. */
export function ChangeIpPopup({ event, ...popup }: EventPopupProps) {
  // The cast checks nothing. Without details, or with one list absent, the headings stand with no
  // addresses below them.
  const { ip_addresses } = (event.details ?? {}) as AddressChange;
  return (
    <Popup.Alert {...popup} title={translate('DEVICE.DETAILS.HISTORY.MODAL.TITLE')}>
      <dl className="tvx-history-list__details">
        <dt>{translate('DEVICE.DETAILS.HISTORY.MODAL.LATEST_IP_ADDRESSES')}</dt>
        {ip_addresses?.new?.map((address) => (
          <dd key={address}>
            <strong>{address}</strong>
          </dd>
        ))}
        <dt>{translate('DEVICE.DETAILS.HISTORY.MODAL.OLD_IP_ADDRESSES')}</dt>
        {ip_addresses?.old?.map((address) => (
          <dd key={address}>{address}</dd>
        ))}
      </dl>
    </Popup.Alert>
  );
}
