/*
 * Shows the SNMP screen of one device: its reading, the list of watched values and the linked
 * overlays, with the menu for adding more beside them. The place, which holds the ids of site and
 * device, comes from one hook and is handed down to each part. In the list, the answer to
 * watchedValues decides between loading, an error and content, while the rows themselves are read
 * from the device through useDevice.
 */
import { useAnswer } from '@/api/useAnswer';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { useDevice } from '@/devices/detail/DeviceHost';
import { showsAlerts } from '@/devices/detail/deviceRights';
import { TitledCard } from '@/kit/cards/TitledCard';
import { LoadingBox } from '@/kit/LoadingBox';
import { Placeholder } from '@/kit/Placeholder';
import { ONE_MINUTE } from '@/platform/dates';
import { useLive } from '@/platform/live';
import { minutesBetweenReadings } from '../budget/readingFrequency';
import { SensorScreen } from '../SensorScreen';
import { type SensorPlace, useSensorPlace } from '../sensorPlace';
import { AddSnmpSensors } from './browse/AddSnmpSensors';
import { NoMibs } from './browse/NoMibs';
import { SensorCards } from './browse/SensorCards';
import { supportedMibs } from './browse/supportedMibs';
import { OidSensorRow } from './OidSensorRow';
import { readOidSensors, watchedValues } from './oidSensors';
import { LinkedOverlays } from './overlays/LinkedOverlays';
import { SnmpReading } from './SnmpReading';
import { translate } from './snmpSensors.texts';
import './SnmpTab.css';

/** What the collector reads from a device over SNMP. */
export function SnmpTab() {
  const place = useSensorPlace();
  if (!place) return null;
  return (
    <SensorScreen place={place} beside={<AddSnmpSensors place={place} />}>
      <SnmpReading place={place} />
      <OidSensors place={place} />
      <LinkedOverlays place={place} />
    </SensorScreen>
  );
}

function OidSensors({ place }: { place: SensorPlace }) {
  const { agentId, deviceId } = place;
  // Only the presence of this answer counts here. A failure shows the error with its retry only
  // while there is no answer; a list that is already there stays.
  const { answer, hasFailed, askAgain } = useAnswer(watchedValues(deviceId), {
    every: ONE_MINUTE,
  });
  // Picks what an empty list shows: NoMibs and no cards if the device offers nothing, the hint
  // with SensorCards if it offers something, and the hint alone until that is known.
  const { answer: offered } = useAnswer(supportedMibs(deviceId, ''));
  // Nothing to read counts as no sensors. The title gets its count only with the answer, so that
  // no early 0 shows.
  const sensors = useDevice(readOidSensors) ?? [];
  const hasAlerts = useLive(showsAlerts);
  const minutes = useLive(() => minutesBetweenReadings(agentId));
  return (
    <TitledCard
      title={translate('SNMP_SENSORS.TITLE')}
      count={answer ? sensors.length : undefined}
      hint={minutes && translate('SNMP_SENSORS.READ_EVERY', { minutes })}
      className="tvx-oid-sensors"
    >
      {!answer && <LoadingBox loading={!hasFailed} />}
      <ErrorPlaceholder show={!answer && hasFailed} onTryAgainClickCallback={askAgain} />
      {answer && sensors.length === 0 && (
        <Placeholder
          iconName="devices"
          title={translate('SNMP_SENSORS.NONE')}
          hint={
            offered?.data.length === 0 ? (
              <NoMibs place={place} />
            ) : (
              translate('SNMP_SENSORS.NONE_HINT')
            )
          }
        />
      )}
      {answer && sensors.length === 0 && Boolean(offered?.data.length) && (
        <SensorCards place={place} />
      )}
      {answer && sensors.length > 0 && (
        <ul>
          {sensors.map((sensor) => (
            <OidSensorRow key={sensor.id} place={place} sensor={sensor} hasAlerts={hasAlerts} />
          ))}
        </ul>
      )}
    </TitledCard>
  );
}
