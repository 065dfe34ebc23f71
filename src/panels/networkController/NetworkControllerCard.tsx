import { onlineOrOffline } from '@/components/deviceStatus';
import { LockNotice } from '@/devices/access/LockNotice';
import { useDevice } from '@/devices/detail/DeviceHost';
import { Fact } from '@/devices/detail/Fact';
import type { Device } from '@/domain/devices/Device';
import { TitledCard } from '@/kit/cards/TitledCard';
import { Label } from '@/kit/Label';
import { statusColors } from '@/kit/status/StatusBadge';
import { formatInTimezone, fromNow, type Instant, now } from '@/platform/dates';
import { withValue } from '../controls/factLines';
import { RebootRow } from '../controls/RebootRow';
import { translate } from '../panels.texts';
import { controllerDetails, isShut } from './controllerDetails';

const LABELS = 'DEVICE.DETAILS.WIFI_ACCESS_POINT.DETAILS_LABELS';

/** How long a controller has been there, and how much it may control. */
export function NetworkControllerCard() {
  const device = useDevice((device) => ({
    isLocked: isShut(device),
    status: onlineOrOffline(device),
    isRebootable: device.isRebootable,
    facts: factsOf(device),
  }));
  if (!device) return null;
  const title = translate('DEVICE.TABS.CONTROLLER');
  if (device.isLocked) return <LockNotice tabName={title} />;
  return (
    <TitledCard title={title}>
      <dl>
        <Fact name={translate('DEVICE.DETAILS.STATUS')}>
          <Label color={statusColors[device.status.variant]}>{device.status.word}</Label>
        </Fact>
        {device.facts.map(([name, value]) => (
          <Fact key={name} name={name}>
            {value}
          </Fact>
        ))}
      </dl>
      {device.isRebootable && (
        <ul>
          <RebootRow />
        </ul>
      )}
    </TitledCard>
  );
}

function factsOf(device: Device) {
  const { system } = controllerDetails(device);
  const timezone = device.getAgent()?.timezone;
  const day = (instant: Instant) => formatInTimezone(instant, timezone, 'YYYY, MMMM DD');
  const connected = Math.trunc(Number(system.connected_time ?? 0));
  const lastSeen = Number(system.last_seen ?? 0);
  return withValue([
    [translate(`${LABELS}.CONNECTED_TIME`), connected && fromNow(now() - connected * 1000)],
    [translate(`${LABELS}.FIRST_SEEN`), device.first_seen_on && day(device.first_seen_on)],
    [translate(`${LABELS}.LAST_SEEN`), lastSeen && day(lastSeen * 1000)],
    [translate(`${LABELS}.LICENSED_APS`), system.max_ap],
  ]);
}
