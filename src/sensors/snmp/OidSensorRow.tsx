/*
 * Draws one watched value as a row with its age, a bell that leads to the alerts tab and a button
 * that opens the form for renaming or deleting. The row gets its sensor ready for display, while
 * the popup behind the name looks up the full record of the same sensor by id when it is clicked.
 */
import { alertsOfSensor, findSensor } from '@/alerts/device/sensors/alertedSensors';
import { useAnswer } from '@/api/useAnswer';
import { useSeen } from '@/components/useSeen';
import { useDeviceHost } from '@/devices/detail/DeviceHost';
import { Fact } from '@/devices/detail/Fact';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { Label } from '@/kit/Label';
import { openLayer } from '@/kit/layers/openLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import { momentText } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { ReadingAge } from '../ReadingAge';
import type { SensorPlace } from '../sensorPlace';
import { EditOidSensor } from './EditOidSensor';
import type { ShownSensor } from './oidSensors';
import { translate } from './snmpSensors.texts';

interface OidSensorRowProps {
  place: SensorPlace;
  sensor: ShownSensor;
  /**
   * Decides whether there is a bell at all; its colour depends on `isWatched` of the sensor.
   */
  hasAlerts: boolean;
}

/** One watched value, with its age. The name opens all that is known about it. */
export function OidSensorRow({ place, sensor, hasAlerts }: OidSensorRowProps) {
  const { selectTab } = useDeviceHost();
  const { id, name, value, update_time, isWatched } = sensor;
  const [bell, isSeen] = useSeen();
  // The alerts are asked for once the bell has been seen, so a long list doesn't send a request
  // for each row at the start. Without `hasAlerts` the ref has nothing to hold on to. The answer
  // isn't used here: the colour comes in with `sensor`.
  useAnswer(isSeen ? alertsOfSensor(place.deviceId, id) : undefined);
  return (
    <CardRow
      name={
        <Label isLink onClick={() => showFullInfo(place, id, name)}>
          {name}
        </Label>
      }
      hint={<ReadingAge time={update_time} />}
    >
      <b className="tvx-oid-sensors__value">{value}</b>
      {hasAlerts && (
        <Button
          ref={bell}
          type="navigation"
          aria-label={translate('SNMP_SENSORS.ALERTS_OF', { name })}
          onClick={() => selectTab('alerts')}
        >
          <SvgIcon iconName="alerts-stroke" color={isWatched ? 'light-blue' : 'medium-gray'} />
        </Button>
      )}
      <Button
        type="navigation"
        aria-label={translate('SNMP_SENSORS.EDIT_OF', { name })}
        onClick={() => openLayer(EditOidSensor, { place, sensorId: id, name })}
      >
        <SvgIcon iconName="edit" />
      </Button>
    </CardRow>
  );
}

function showFullInfo({ agentId, deviceId }: SensorPlace, sensorId: number, title: string): void {
  const sensor = findSensor(deviceId, sensorId);
  const { description, mib_oid, custom_name, oid, oid_info, update_time } = sensor;
  // The time of the last reading is told in the zone of the site, not of the person looking; the
  // zone is undefined while the site isn't known.
  const zone = inject('agentService').getAgent(agentId)?.timezone;
  // Pairs of text key and fact. A fact that is missing or empty gets no line: a sensor without a
  // custom name, say, shows no entry for `NAME`, and one never read has no time of last update.
  const facts = [
    ['DESCRIPTION', description],
    ['MIB_OID', mib_oid],
    ['NAME', custom_name],
    ['OID', oid],
    ['ASN1', oid_info?.asn1],
    ['LAST_UPDATE_INFO', update_time && momentText(update_time, zone)],
  ] as const;
  // Nothing waits for the popup to be closed, hence the `void`.
  void inject('tvxPopup').alert({
    title,
    contentTemplate: (
      <dl>
        {facts.map(
          ([key, fact]) =>
            fact && (
              <Fact key={key} name={translate(`DEVICE.DETAILS.VIGILS.FULL_TEXT_INFO.${key}`)}>
                {fact}
              </Fact>
            ),
        )}
      </dl>
    ),
  });
}
