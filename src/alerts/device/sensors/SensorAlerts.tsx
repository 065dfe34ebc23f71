/*
 * Lists the alerts of all SNMP sensors of a device in one table, with switches for how people are
 * told, a remove button per row and a button to add more. The question `sensorAlerts` only makes
 * sure that the data has been fetched; the rows come from the device itself through `readSensors`.
 * A switch goes back to the sensor by way of the row's key.
 */
import '../../switches/switches.texts';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { TitledCard } from '@/kit/cards/TitledCard';
import type { ContactType } from '@/requests/devices/deviceTcpServices';
import { ToldSwitches } from '../../switches/ToldSwitches';
import { translate } from '../deviceAlerts.texts';
import { findSensor, readSensors, sensorAlerts } from './alertedSensors';
import { RemoveSensorAlert } from './RemoveSensorAlert';
import { SensorAlertsModal } from './SensorAlertsModal';

/** Who is told when an SNMP value of the device meets a condition. */
export function SensorAlerts() {
  const { deviceId } = useDeviceHost();
  const sensors = useDevice(readSensors) ?? [];
  // Flattens the alerts of the sensors into one list. Each row keeps its sensor's id, because
  // changing or removing an alert goes through that sensor.
  const alerts = sensors.flatMap(({ id: sensorId, name, alerts }) =>
    alerts.map((alert) => ({ ...alert, sensorId, sensorName: name })),
  );

  const change = (key: string, medium: ContactType, isOn: boolean) => {
    // Undoes the row id built below: "12-7" means alert 7 of sensor 12. Both have to be numbers
    // again, since `findSensor` compares with strict equality.
    const [sensorId, alertId] = key.split('-').map(Number);
    return findSensor(deviceId, sensorId as number).setTriggerChannel(
      alertId as number,
      medium,
      isOn,
    );
  };

  return (
    <TitledCard title={translate('ALERTS.SENSORS')}>
      <Loaded reply={useAnswer(sensorAlerts(deviceId))}>
        {() => (
          <>
            {alerts.length === 0 && (
              <p>
                {translate(sensors.length > 0 ? 'ALERTS.NO_SENSOR_ALERTS' : 'ALERTS.NO_SENSORS')}
              </p>
            )}
            {alerts.length > 0 && (
              <ToldSwitches
                title={translate('ALERTS.SENSOR_CONDITION')}
                rows={alerts.map(({ id, name, told, condition, sensorId, sensorName }) => ({
                  id: `${sensorId}-${id}`,
                  label: name,
                  hint: `${sensorName}: ${condition}`,
                  told,
                  action: (
                    <RemoveSensorAlert
                      deviceId={deviceId}
                      sensorId={sensorId}
                      alertId={id}
                      name={name}
                    />
                  ),
                }))}
                onSwitch={change}
                failed="ALERTS.NOT_CHANGED"
              />
            )}
            <SensorAlertsModal />
          </>
        )}
      </Loaded>
    </TitledCard>
  );
}
