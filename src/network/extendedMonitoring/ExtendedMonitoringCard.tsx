/*
 * Shows in the site's settings how many devices people have added, with a link to the page that
 * manages them.
 */
import { StateLink } from '@/components/StateLink';
import { areDevicesUnread } from '@/domain/devices/openSite/areDevicesUnread';
import { TitledCard } from '@/kit/cards/TitledCard';
import { useLive } from '@/platform/live';
import { translate as translateLabel } from './extendedMonitoring.labels.texts';
import { translate } from './extendedMonitoring.texts';
import { ownDeviceRows } from './ownDeviceRows';

/** Among the settings of the open site: leads to the devices that its collector can't find. */
export function ExtendedMonitoringCard() {
  // Until the devices are read the count is undefined, not 0, which would claim that there are
  // none. A device with both flags counts once here.
  const count = useLive(() =>
    areDevicesUnread()
      ? undefined
      : ownDeviceRows(({ isDummy, isExternalIPDevice }) => isDummy || isExternalIPDevice).length,
  );
  return (
    <TitledCard
      title={translateLabel('DEVICE.EXTEND_MONITORING.TITLE')}
      count={count}
      hint={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_IP.HINT')}
      actions={
        <StateLink to="app.agent.external_ip">
          {translate('DEVICE.EXTEND_MONITORING.MANAGE')}
        </StateLink>
      }
    />
  );
}
