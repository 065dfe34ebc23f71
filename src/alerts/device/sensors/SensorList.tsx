/*
 * Draws the sensors as buttons and reports the id of the chosen one to its caller. A sensor that
 * has reached `MAX_SENSOR_ALERT_NUM` stays in the list but is disabled: with a limit of 3, two
 * alerts still allow a choice, three do not.
 */
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../deviceAlerts.texts';
import { MAX_SENSOR_ALERT_NUM, type readSensors } from './alertedSensors';
import './SensorList.css';

interface SensorListProps {
  sensors: ReturnType<typeof readSensors>;
  onChoose: (sensorId: number) => void;
}

/** The sensors of a device, each with the alerts that it has already. */
export function SensorList({ sensors, onChoose }: SensorListProps) {
  return (
    <ul className="tvx-sensor-list">
      {sensors.map(({ id, name, alerts: { length: count } }) => (
        <li key={id}>
          <button
            type="button"
            disabled={count >= MAX_SENSOR_ALERT_NUM}
            onClick={() => onChoose(id)}
          >
            <span>
              {name}
              <small>
                {translate('ALERTS.OF_SENSOR_ALERTS', { count, most: MAX_SENSOR_ALERT_NUM })}
              </small>
            </span>
            <SvgIcon iconName="chevron-right" />
          </button>
        </li>
      ))}
    </ul>
  );
}
