/*
 * Shows a device's first address with a count of the rest, and lists them all in a popup on a
 * click. The order that addressesOf gives decides which address is the main one.
 */
import { WithHoverCell } from '@/kit/table/cells/WithHoverCell';
import { inject } from '@/platform/injector';
import type { SearchedDevice } from '@/requests/devices/searchedDevice';
import { trackItemClick } from '../tracking';
import { addressesOf } from './deviceFacts';
import { translate } from './deviceTable.texts';
import './deviceCells.css';

/** The address that people know the device by; a click tells the others. */
export function DeviceIpCell({ device }: { device: SearchedDevice }) {
  const [main, ...others] = addressesOf(device);
  // One address is shown as plain text and none as a dash, both without a click. Three addresses
  // go on to the first one followed by "+2".
  if (others.length === 0) return main ?? '-';
  function tell() {
    trackItemClick();
    void inject('tvxPopup').alert({
      title: translate('MULTIPLE_IP_POPUP.TITLE', { name: device.name }),
      subTitle: (
        <dl className="tvx-device-addresses-list">
          <dt>{translate('MULTIPLE_IP_POPUP.MAIN')}</dt>
          <dd>{main}</dd>
          <dt>{translate('MULTIPLE_IP_POPUP.OTHER')}</dt>
          {others.map((address) => (
            <dd key={address}>{address}</dd>
          ))}
        </dl>
      ),
    });
  }
  return (
    <WithHoverCell onClick={tell} className="tvx-device-addresses">
      {main} <small>{`+${others.length}`}</small>
    </WithHoverCell>
  );
}
