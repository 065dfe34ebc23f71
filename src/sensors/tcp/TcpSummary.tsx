/*
 * Shows a short card with at most two sensors of the device and a button that leads to the tab
 * with all of them. The number in the title comes from the loaded list, or from the count on the
 * device until that list is there. The same number decides whether the button says show or add,
 * and how much height is reserved for the rows.
 */
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { tcpSensors } from '@/domain/devices/sensors/tcpSensors';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { ONE_MINUTE } from '@/platform/dates';
import { useSensorPlace } from '../sensorPlace';
import { TcpSensorRow } from './TcpSensorRow';
import { translate } from './tcp.texts';

/**
 * With ROW this sets the reserved height: five sensors give min(5, 2) * 72 = 144 pixels, one gives
 * 72.
 */
const SHOWN = 2;
/** Pixels. */
const ROW = 72;

/** Among the facts of a device: the first of its watched services, and the way to the others. */
export function TcpSummary() {
  const { deviceId, selectTab } = useDeviceHost();
  const place = useSensorPlace();
  // Without a place there is nothing to ask for yet, and the count of the device has to do.
  const reply = useAnswer(place && tcpSensors(place.agentId, deviceId), { every: ONE_MINUTE });
  const known = useDevice(({ vigilsTcpCount }) => vigilsTcpCount ?? 0) ?? 0;
  const { answer: sensors } = reply;
  // An answer with an empty list counts as 0 and wins over the number on the device, as ?? passes
  // on only null and undefined.
  const count = sensors?.length ?? known;
  return (
    <TitledCard
      title={translate('DEVICE.DETAILS.TCP_TRIGGERS.TITLE')}
      count={count}
      actions={
        <Button type="option" data-testid="AddTcpSensorButton" onClick={() => selectTab('tcp')}>
          {translate(count > 0 ? 'DEVICE.DETAILS.VIGILS.SHOW' : 'DEVICE.DETAILS.VIGILS.ADD')}
        </Button>
      }
    >
      {count > 0 && (
        // The cards below keep their places when the services come.
        <div style={{ minHeight: Math.min(count, SHOWN) * ROW }}>
          <Loaded reply={reply}>
            {(watched) => (
              <ul>
                {watched
                  .toSorted((a, b) => a.port - b.port)
                  .slice(0, SHOWN)
                  .map((sensor) => (
                    <TcpSensorRow key={sensor.id} tcpSensor={sensor} />
                  ))}
              </ul>
            )}
          </Loaded>
        </div>
      )}
    </TitledCard>
  );
}
