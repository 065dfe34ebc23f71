/*
 * Puts a delete button beside a sensor alert, which asks for confirmation before anything is
 * removed. `ask` starts the write only after a yes, and the button shows as loading while that
 * write runs.
 */
import { useWrite } from '@/api/useWrite';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { translate } from '../deviceAlerts.texts';
import { findSensor } from './alertedSensors';

interface RemoveSensorAlertProps {
  deviceId: number;
  sensorId: number;
  alertId: number;
  name: string;
}

export function RemoveSensorAlert({ deviceId, sensorId, alertId, name }: RemoveSensorAlertProps) {
  // The sensor is searched when the removal runs, not while rendering, so a row whose sensor has
  // just gone can still be drawn.
  const removal = useWrite(() => findSensor(deviceId, sensorId).deleteTrigger(alertId), {
    failed: 'ALERTS.SENSOR_ALERT_NOT_REMOVED',
  });

  async function ask() {
    const isSure = await inject('tvxPopup').confirm({
      type: 'negative',
      title: translate('ALERTS.REMOVE_SENSOR_ALERT'),
      subTitle: name,
      okText: translate('ALERTS.REMOVE'),
      okType: 'tvx-destructive',
    });
    if (isSure) await removal.run();
  }

  return (
    <Button
      type="navigation"
      height="small"
      aria-label={translate('ALERTS.REMOVE_NAMED', { name })}
      loading={removal.isBusy}
      onClick={() => void ask()}
    >
      <SvgIcon iconName="delete" size={1} />
    </Button>
  );
}
