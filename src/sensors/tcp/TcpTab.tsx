/*
 * Shows all watched services of a device, sorted by port, with buttons to add and to delete. The
 * outer component waits for the place, wraps the screen and puts the banner about consumption on
 * top. The inner one loads the sensors each minute and hands each row a callback that runs
 * deleteTcpSensor for that place. An empty list gives way to a placeholder with an explanation.
 */
import { useAnswer } from '@/api/useAnswer';
import { LearnMore } from '@/components/LearnMore';
import { Loaded } from '@/components/Loaded';
import { tcpSensors } from '@/domain/devices/sensors/tcpSensors';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { openLayer } from '@/kit/layers/openLayer';
import { Placeholder } from '@/kit/Placeholder';
import { SvgIcon } from '@/kit/SvgIcon';
import { ONE_MINUTE } from '@/platform/dates';
import { useLive } from '@/platform/live';
import { minutesBetweenReadings } from '../budget/readingFrequency';
import { SensorConsumptionExceededBanner } from '../budget/SensorConsumptionExceededBanner';
import { hasSensorsLeft } from '../budget/sensorLimit';
import { SensorScreen } from '../SensorScreen';
import { type SensorPlace, useSensorPlace } from '../sensorPlace';
import { AddTcpServiceModal } from './AddTcpServiceModal';
import { deleteTcpSensor } from './changeTcpSensors';
import { TcpSensorRow } from './TcpSensorRow';
import { translate } from './tcp.texts';

/** The services of a device that are watched on their ports. */
export function TcpTab() {
  // While the place is undefined nothing is drawn. The list is a component of its own so that its
  // hooks run only with a real place, since hooks can't be called under a condition.
  const place = useSensorPlace();
  return (
    place && (
      <SensorScreen place={place}>
        <SensorConsumptionExceededBanner agentId={place.agentId} />
        <TcpSensors place={place} />
      </SensorScreen>
    )
  );
}

/** How often they are tried is said once the settings of the site are known. */
function TcpSensors({ place }: { place: SensorPlace }) {
  const { agentId, deviceId } = place;
  // The dialog that adds services asks for the same tcpSensors(agentId, deviceId), and
  // addingTcpSensor names it among what is to be renewed, so the ids must be the same in all
  // three. The list is sorted with toSorted, which makes a copy: the answer is shared and must
  // keep its order.
  const asked = useAnswer(tcpSensors(agentId, deviceId), { every: ONE_MINUTE });
  // This feeds only the hint: with 5 it reads "Checked every 5 minutes". The button for adding
  // asks hasSensorsLeft when it is pressed, not when it is drawn, and opens the dialog only if
  // that holds.
  const minutes = useLive(() => minutesBetweenReadings(agentId));
  return (
    <TitledCard
      title={translate('DEVICE.DETAILS.TCP_TRIGGERS.TITLE')}
      count={asked.answer?.length}
      hint={
        minutes &&
        translate('DEVICE.DETAILS.SNMP_TCP_TRIGGERS.TCP_SERVICES.SENSORS_SAMPLE_TIME', { minutes })
      }
      actions={
        <Button
          type="option"
          leftIcon={<SvgIcon iconName="plus" size={1} />}
          onClick={() => hasSensorsLeft(agentId) && openLayer(AddTcpServiceModal, { place })}
        >
          {translate('DEVICE.DETAILS.ADD_AN_VIGIL.TCP')}
        </Button>
      }
    >
      <Loaded reply={asked}>
        {(sensors) =>
          sensors.length === 0 ? (
            <Placeholder
              iconName="devices"
              title={translate('DEVICE.DETAILS.TCP_TRIGGERS.ADD_FIRST_TRIGGER')}
              hint={
                <>
                  {translate('DEVICE.DETAILS.TCP_TRIGGERS.LONG_DESCRIPTION')}{' '}
                  <LearnMore page="snmp-tcp-services-monitoring" />
                </>
              }
            />
          ) : (
            <ul>
              {sensors
                .toSorted((a, b) => a.port - b.port)
                .map((sensor) => (
                  <TcpSensorRow
                    key={sensor.id}
                    tcpSensor={sensor}
                    onDeleteTcpSensor={() => deleteTcpSensor(place, sensor)}
                  />
                ))}
            </ul>
          )
        }
      </Loaded>
    </TitledCard>
  );
}
