/*
 * Shows the popup in which a person sets a limit on a sensor's value and picks the ways to be
 * told. The chosen comparison decides how many value fields appear, and the same number goes to
 * `toNewTrigger`, which cuts off surplus values before the sensor creates the trigger. The sensor
 * functions must have been fetched before, because they are only read here; `sensorAlerts` does
 * that.
 */
import { useState } from 'react';
import { tellRefusal } from '@/api/write';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { TickField } from '@/kit/form/TickField';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Select } from '@/kit/select/Select';
import { valueTypesToNumbers } from '@/kit/values/valueTypesToNumbers';
import { inject } from '@/platform/injector';
import { problemsOfValues } from '../../monitoring/operands';
import { translate } from '../deviceAlerts.texts';
import { findSensor } from './alertedSensors';
import { toNewTrigger } from './toNewTrigger';

interface NewSensorAlertProps extends OpenedProps {
  deviceId: number;
  sensorId: number;
}

/** A condition on the value of a sensor, and how the person is told when it is met. */
export function NewSensorAlert({ deviceId, sensorId, show, onCloseClick }: NewSensorAlertProps) {
  // The initializer runs once, so name, choices and last value stay as they were when the popup
  // opened, even if the device is read again meanwhile. `findSensor` throws here if the sensor is
  // already gone.
  const [sensor] = useState(() => {
    const { name, custom_name, oid_info, value_type, latest_value } = findSensor(
      deviceId,
      sensorId,
    );
    return {
      name: custom_name || name,
      texts: oid_info?.possible_values,
      isFigure: value_type === valueTypesToNumbers.NUMBER,
      latest: latest_value,
    };
  });
  const [hasApp] = useState(
    () => inject('userService').getUser().presentationRules.can_have_mobile_app,
  );
  const functions = inject('sensorsService').getSensorFunctions();
  const { values, field } = useFormValues({
    name: '',
    functionId: '1',
    first: '',
    second: '',
    email: true,
    mobile: false,
  });
  // The choice is counted from 1 and held as text: "3" reads `functions[2]`. If no function is
  // found there, one value field is assumed.
  const operands = functions[Number(values.functionId) - 1]?.operands ?? 1;
  const [first, second] = problemsOfValues([values.first, values.second], sensor.isFigure);
  // A tick for the app counts only where the app is allowed. The problem is shown at the e-mail
  // field, the one that is there in both cases.
  const isTold = values.email || (hasApp && values.mobile);

  async function save() {
    const { email, mobile } = values;
    const trigger = toNewTrigger(values, operands, sensor.isFigure);
    // The sensor is looked up again, as it can vanish while the popup is open; the save then
    // rejects with `DeletedMeanwhile`.
    const { channel } = await findSensor(deviceId, sensorId).createTrigger(trigger, {
      email,
      mobile,
    });
    // The answer says which channels were really set. If e-mail and app were wanted but only
    // e-mail came back, the alert exists all the same, so this tells of the gap and does not
    // throw: a failed save would invite a second, duplicate alert.
    if (email === channel.email && mobile === channel.mobile) return;
    tellRefusal(translate('ALERTS.SENSOR_ALERT_IN_PART'), translate('ALERTS.SENSOR_ALERT_TRY'));
  }

  const value = (name: 'first' | 'second', label: string) => (
    <Field
      label={label}
      // Lists show it in another way, such as hours in place of hundredths of a second.
      hint={
        name === 'first' && sensor.isFigure && sensor.latest
          ? translate('ALERTS.LAST_VALUE', { value: sensor.latest })
          : undefined
      }
      required
      problem={name === 'first' ? first : second}
      {...field(name)}
    >
      {(control) =>
        sensor.texts ? (
          <Select
            groups={[
              {
                key: 'all',
                items: Object.entries(sensor.texts).map(([value, title]) => ({ value, title })),
              },
            ]}
            {...control}
          />
        ) : (
          <Input {...control} />
        )
      }
    </Field>
  );

  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      title={translate('ALERTS.ADD_SENSOR_ALERT')}
      subTitle={sensor.name}
      submitText={translate('KIT.ADD')}
      onSubmit={save}
      failed="ALERTS.SENSOR_ALERT_NOT_ADDED"
    >
      <Field label={translate('ALERTS.SENSOR_ALERT_NAME')} required {...field('name')}>
        {(control) => <Input {...control} />}
      </Field>
      <Field label={translate('ALERTS.WHEN_VALUE_IS')} {...field('functionId')}>
        {(control) => (
          <Select
            groups={[
              {
                key: 'all',
                items: functions.map(({ name }, at) => ({ value: `${at + 1}`, title: name })),
              },
            ]}
            {...control}
          />
        )}
      </Field>
      {operands > 0 && value('first', translate(operands > 1 ? 'ALERTS.FROM' : 'ALERTS.VALUE'))}
      {operands > 1 && value('second', translate('ALERTS.TO'))}
      <TickField
        label={translate('ALERTS.TELL_BY_EMAIL')}
        problem={isTold ? undefined : translate('ALERTS.TELLS_NOBODY')}
        {...field('email')}
      />
      {hasApp && <TickField label={translate('ALERTS.TELL_IN_APP')} {...field('mobile')} />}
    </FormPopup>
  );
}
