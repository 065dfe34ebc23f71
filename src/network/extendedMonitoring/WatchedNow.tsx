/*
 * Sums up how widely the open site is watched: whether it looks for new devices, how many it
 * ignores and how often sensors are read. It displays these figures and changes none of them.
 */
import { Fact } from '@/devices/detail/Fact';
import { TitledCard } from '@/kit/cards/TitledCard';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { minutesBetweenReadings } from '@/sensors/budget/readingFrequency';
import { translate } from './extendedMonitoring.texts';

/** What decides how much of its own network the open site sees. */
export function WatchedNow({ siteId }: { siteId: number }) {
  // Discovery counts as on unless the setting is exactly false, so a missing site or setting reads
  // as on. When minutes is undefined the sensor row is left out; a 0 would still be shown.
  const { ignored, isOn, minutes } = useLive(() => ({
    ignored: inject('entitiesService').getDevicesWithRules(
      { is_blacklisted: true },
      false,
      false,
      {},
    ).length,
    isOn: inject('agentService').getAgent(siteId)?.settings?.broadcast_discovery !== false,
    minutes: minutesBetweenReadings(siteId),
  }));
  return (
    <TitledCard title={translate('DEVICE.EXTEND_MONITORING.WATCHED.TITLE')}>
      <dl>
        <Fact name={translate('DEVICE.EXTEND_MONITORING.WATCHED.DISCOVERY')}>
          {translate('DEVICE.EXTEND_MONITORING.WATCHED.DISCOVERY_IS', { isOn })}
        </Fact>
        <Fact name={translate('DEVICE.EXTEND_MONITORING.WATCHED.IGNORED')}>{ignored}</Fact>
        {minutes !== undefined && (
          <Fact name={translate('DEVICE.EXTEND_MONITORING.WATCHED.SENSORS')}>
            {translate('DEVICE.EXTEND_MONITORING.WATCHED.SENSORS_READ', { minutes })}
          </Fact>
        )}
      </dl>
    </TitledCard>
  );
}
