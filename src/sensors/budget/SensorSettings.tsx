/*
 * Lays out the sensor settings of whichever site is open: the error bar, the usage and, where the
 * store permits it, the choice of frequency, with the list of devices below. The site id is read
 * once here and handed to the usage, frequency and device parts, so these speak of the same site.
 */
import { useSelector } from 'react-redux';
import { VigilsErrorBar } from '@/components/banners/VigilsErrorBar';
import type { RootState } from '@/domain/core/store';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { SettingsPage } from '@/sites/site/settings/SettingsPage';
import { translate } from '../sensors.labels.texts';
import { DevicesWithSensors } from './DevicesWithSensors';
import { FrequencySelector } from './FrequencySelector';
import { MetricsUsage } from './MetricsUsage';

/** What the open site may still measure, how often it does so, and where its sensors are. */
export function SensorSettings() {
  const siteId = useOpenSiteId();
  // Subscribes to this one item of the store, so the frequency choice appears or goes as soon as
  // the item changes.
  const maySetFrequency = useSelector(
    (state: RootState) => state.snmp_tcp_sensor.items.vigilsSamplingInterval,
  );
  return (
    <SettingsPage title={translate('SENSORS.TITLE')}>
      <div>
        <VigilsErrorBar displayOnlyIfExceedes hideManageButton />
        <MetricsUsage agentId={siteId} showOnlyMetricsConsumption />
        {maySetFrequency && <FrequencySelector agentId={siteId} />}
      </div>
      <DevicesWithSensors agentId={siteId} />
    </SettingsPage>
  );
}
