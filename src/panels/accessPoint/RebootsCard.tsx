import { useDevice } from '@/devices/detail/DeviceHost';
import { Facts } from '@/devices/detail/Facts';
import { TitledCard } from '@/kit/cards/TitledCard';
import { RebootRow } from '../controls/RebootRow';
import { translate } from '../panels.texts';
import { rebootFacts } from './rebootFacts';

/** How often an access point has restarted, and the way to restart it. */
export function RebootsCard() {
  const facts = useDevice(({ details }) => rebootFacts(details));
  if (!facts) return null;
  return (
    <TitledCard title={translate('DEVICE.DETAILS.WIFI_ACCESS_POINT.REBOOTS.TITLE')}>
      <Facts facts={facts} />
      <ul>
        <RebootRow />
      </ul>
    </TitledCard>
  );
}
