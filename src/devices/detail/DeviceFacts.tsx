import { Card } from '@/kit/Card';
import { SvgIcon } from '@/kit/SvgIcon';
import { formatInTimezone } from '@/platform/dates';
import { translate } from '@/platform/texts';
import { readDeviceRow } from '../row/readDeviceRow';
import { useDevice } from './DeviceHost';
import './DeviceFacts.css';

/** What a device is, and where it can be found. */
export function DeviceFacts() {
  const device = useDevice((device) => ({
    ...readDeviceRow(device),
    product: [device.enriched_vendor.name, device.enriched_model].filter(Boolean).join(' '),
    type: device.typeLabel,
    mac: device.hw_address,
    firstSeen: device.first_seen_on,
    timezone: device.getAgent()?.timezone,
  }));
  if (!device) return null;
  const { firstSeen, timezone } = device;
  const facts = [
    [translate('DEVICE.DETAILS.ADDRESS'), device.address],
    [translate('DEVICE.DETAILS.MAC'), device.mac],
    [translate('LOCATION'), device.location],
    [
      translate('DEVICE.DETAILS.FIRST_SEEN'),
      firstSeen && formatInTimezone(firstSeen, timezone, 'YYYY MMM DD'),
    ],
  ];
  return (
    <Card Component="section" flexDirection="column" p={5} className="tvx-device-facts">
      <div className="tvx-device-facts__product">
        <SvgIcon iconName={device.icon} size="large" />
        <div>
          <h2>{device.product || device.type}</h2>
          {device.product && <small>{device.type}</small>}
        </div>
      </div>
      <dl>
        {facts.map(
          ([name, value]) =>
            value && (
              <div key={name}>
                <dt>{name}</dt>
                <dd>{value}</dd>
              </div>
            ),
        )}
      </dl>
    </Card>
  );
}
