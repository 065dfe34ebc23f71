import { useDeviceHost } from '@/devices/detail/DeviceHost';
import { TitledCard } from '@/kit/cards/TitledCard';
import { translate } from '../panels.texts';
import { ClientGroups, useAccessPointClients } from './ClientGroups';

/** Who is connected to an access point. */
export function ClientsCard() {
  const { deviceId } = useDeviceHost();
  const groups = useAccessPointClients(deviceId);
  const count = groups.reduce((sum, { devices }) => sum + devices.length, 0);
  return (
    <TitledCard title={translate('DEVICE.DETAILS.WIFI_ACCESS_POINT.CLIENTS.TITLE')} count={count}>
      <ClientGroups groups={groups} />
    </TitledCard>
  );
}
