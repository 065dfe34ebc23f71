/*
 * Shows a form with the name of one sensor, from which it can be renamed or deleted. Both ways
 * renew the watched values of the device, but only deletion renews the budget of the site and
 * tells the host, because a new name changes no count. Saving goes through the form's
 * `sendChanges`, deletion through a write of its own with its own failure message.
 */
import { findSensor } from '@/alerts/device/sensors/alertedSensors';
import { useWrite } from '@/api/useWrite';
import { Button } from '@/kit/Button';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { translate as translateKit } from '@/kit/kit.texts';
import type { OpenedProps } from '@/kit/layers/layerList';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { sensorBudget } from '../budget/sensorBudget';
import type { SensorPlace } from '../sensorPlace';
import { nameOfSensor, watchedValues } from './oidSensors';
import { translate } from './snmpSensors.texts';
import { tellHost } from './tellHost';

interface EditOidSensorProps extends OpenedProps {
  place: SensorPlace;
  sensorId: number;
  name: string;
}

/** Gives a sensor another name, or deletes it. */
export function EditOidSensor({ place, sensorId, name, show, onCloseClick }: EditOidSensorProps) {
  const { agentId, deviceId } = place;
  const { values, field, sendChanges } = useFormValues({ name });
  const deletion = useWrite(
    async () => {
      // The device is looked up when the deletion runs, not when the form is drawn. Without a
      // device or its sensors the write ends here and sends no request.
      const device = inject('deviceService').getDevice(deviceId);
      if (!device?.sensors) return;
      await device.deleteOidSensor(sensorId);
      // Read after the request has ended, so a list that was replaced meanwhile is the one that
      // gets filtered. Device and list are left alone when the request fails, as the error skips
      // these lines.
      const oid = device.sensors.oid.filter(({ id }) => id !== sensorId);
      device.sensors = { ...device.sensors, oid };
    },
    {
      failed: 'DEVICE.DETAILS.VIGILS.NOT_DELETED',
      renews: [watchedValues(deviceId), sensorBudget(agentId)],
      tracks: ['VIGILS_REMOVE_SNPM'],
    },
  );

  async function remove() {
    // A failed deletion leaves the form open, where it can be tried again. The host hears of the
    // change before the layer closes.
    if (!(await deletion.run())) return;
    tellHost(place);
    onCloseClick();
  }

  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      title={translate('DEVICE.DETAILS.VIGILS.EDIT_SENSOR')}
      submitText={translateKit('KIT.SAVE')}
      onSubmit={() =>
        sendChanges(
          (form) => form,
          async (_, compare) => {
            // Loads the sensors again so that `compare` gets the name the sensor has now, which
            // may differ from the one the form was opened with. This must come before the
            // renaming, after which the former name could no longer be told.
            await inject('deviceService').fetchDeviceOidSensors(deviceId);
            const sensor = findSensor(deviceId, sensorId);
            compare({ name: nameOfSensor(sensor) });
            await sensor.rename(values.name);
          },
        )
      }
      failed="DEVICE.DETAILS.VIGILS.NOT_RENAMED"
      renews={[watchedValues(deviceId)]}
      tracks={['VIGILS_RENAME_SNPM']}
      isReady={values.name !== ''}
      remove={
        <Button
          variant="negative"
          loading={deletion.isBusy}
          leftIcon={<SvgIcon iconName="delete" size={2} />}
          onClick={() => void remove()}
        >
          {translate('DELETE_SENSOR')}
        </Button>
      }
    >
      <Field
        label={translate('DEVICE.DETAILS.VIGILS.SENSOR_NAME')}
        // Blanks are a name, too.
        problem={values.name === '' ? translateKit('KIT.REQUIRED') : undefined}
        {...field('name')}
      >
        {(control) => <Input autoFocus autoComplete="off" {...control} />}
      </Field>
    </FormPopup>
  );
}
