import { LockNotice } from '@/devices/access/LockNotice';
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { Fact } from '@/devices/detail/Fact';
import type { Device } from '@/domain/devices/Device';
import { TitledCard } from '@/kit/cards/TitledCard';
import { SideBySide } from '../controls/SideBySide';
import { translate } from '../panels.texts';
import { radioLines, radiosOf } from './accessPointRadios';
import { useAccessPointStatistics } from './accessPointStatistics';
import './AccessPointCard.css';

const TEXTS = 'DEVICE.DETAILS.WIFI_ACCESS_POINT';

const readAccessPoint = (device: Device) => ({
  siteId: device.agent_id,
  isLocked: device.isLocked('device-management'),
  firmware: device.details?.firmware_version,
  model: device.user_model ?? device.model,
  networks: Object.values(device.outlet).flatMap(({ type, name }) =>
    type === 'WIFI' && name ? name : [],
  ),
  radios: radiosOf(device),
});

/** What an access point is, and how its radios are; locked until it accepts a password. */
export function AccessPointCard() {
  const device = useDevice(readAccessPoint);
  if (!device) return null;
  if (device.isLocked) {
    return (
      <LockNotice tabName={translate(`${TEXTS}.AP_CONTROLLED.DETAILS_LABELS.ACCESS_POINTS`)} />
    );
  }
  const { siteId, firmware, model, networks, radios } = device;
  return (
    <TitledCard
      title={translate(`${TEXTS}.TITLE`)}
      actions={firmware && <small>{translate(`${TEXTS}.FIRMWARE`, { version: firmware })}</small>}
    >
      <dl>
        {model && <Fact name={translate('DEVICE.DETAILS.MODEL')}>{model}</Fact>}
        {networks.length > 0 && (
          <Fact name={translate(`${TEXTS}.NETWORKS`)}>
            <span className="tvx-access-point__networks">{networks.join('\n')}</span>
          </Fact>
        )}
      </dl>
      {radios.length > 0 && <Radios siteId={siteId} radios={radios} />}
    </TitledCard>
  );
}

interface RadiosProps {
  siteId: number;
  radios: ReturnType<typeof radiosOf>;
}

function Radios({ siteId, radios }: RadiosProps) {
  const { deviceId } = useDeviceHost();
  const statistics = useAccessPointStatistics(siteId, deviceId);
  return (
    <SideBySide
      columns={radios.map(({ id }) => `${translate(`${TEXTS}.RADIO.TITLE`)} ${id}`)}
      lines={radioLines(radios, statistics.radios)}
    />
  );
}
