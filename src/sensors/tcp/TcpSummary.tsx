import { useAnswer } from '@/api/useAnswer';
import { useDeviceHost } from '@/devices/detail/DeviceHost';
import { tcpSensors } from '@/domain/devices/sensors/tcpSensors';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { useSensorPlace } from '../sensorPlace';
import { TcpSensorRow } from './TcpSensorRow';
import { translate } from './tcp.texts';

const SHOWN = 2;

/** Among the facts of a device: the first of its watched services, and the way to the others. */
export function TcpSummary() {
  const { deviceId, selectTab } = useDeviceHost();
  const place = useSensorPlace();
  const { answer: sensors } = useAnswer(place && tcpSensors(place.agentId, deviceId));
  if (!sensors) return null;
  return (
    <TitledCard
      title={translate('DEVICE.DETAILS.TCP_TRIGGERS.TITLE')}
      count={sensors.length}
      actions={
        <Button type="option" data-testid="AddTcpSensorButton" onClick={() => selectTab('tcp')}>
          {translate(
            sensors.length > 0 ? 'DEVICE.DETAILS.VIGILS.SHOW' : 'DEVICE.DETAILS.VIGILS.ADD',
          )}
        </Button>
      }
    >
      {sensors.length > 0 && (
        <ul>
          {sensors
            .toSorted((a, b) => a.port - b.port)
            .slice(0, SHOWN)
            .map((sensor) => (
              <TcpSensorRow key={sensor.id} tcpSensor={sensor} />
            ))}
        </ul>
      )}
    </TitledCard>
  );
}
