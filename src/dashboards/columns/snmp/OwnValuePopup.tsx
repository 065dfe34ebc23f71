/*
 * Lets a value be defined by hand from its name, description, OID and type, and has it watched on
 * all the given devices. The form is ready once all four are filled in and the OID has the right
 * shape. On submit, add builds the sensor and passes it to addSensorToDevices; it then either
 * reports the sensor through onAdded or throws, which tells the form that nothing was added.
 */
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { RadioGroup } from '@/kit/form/RadioGroup';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { translate as translateKit } from '@/kit/kit.texts';
import type { NewOidSensor } from '@/requests/devices/deviceSensorHandlers';
import type { WatchedDevice } from '../watchedDevices';
import { addSensorToDevices } from './addSensorToDevices';
import { translate } from './snmpValues.texts';

interface OwnValuePopupProps {
  devices: readonly WatchedDevice[];
  onAdded: (sensor: NewOidSensor) => void;
  onClose: () => void;
}

/**
 * Text, because these are the values of the radio options; add turns the chosen one into the
 * number that a sensor needs.
 */
type ValueType = '1' | '2' | '3';
/**
 * The empty type stands for nothing chosen yet. It is falsy, which keeps the form from being
 * ready.
 */
const EMPTY = { name: '', description: '', oid: '', type: '' as ValueType | '' };
/** It begins with 1 and has at least three more numbers. */
const OID = /^\.?1(\.\d+){3,}$/;

/** Each device has refused, which is told already, with the reasons. */
class NobodyWatches extends Error {}

/** A value that no MIB of the devices describes. */
export function OwnValuePopup({ devices, onAdded, onClose }: OwnValuePopupProps) {
  const { values, field } = useFormValues(EMPTY);
  const { name, description, type } = values;
  // The trimmed text is both tested and sent, so blanks pasted around an OID do no harm.
  const oid = values.oid.trim();
  const wrongOid = OID.test(oid) ? undefined : translate('SNMP_VALUES.WRONG_OID');

  async function add() {
    // No MIB node stands behind this value, so its own OID also serves as mib_oid. Number('')
    // would be 0, which is why isReady asks for a type first.
    const sensor = { name, description, oid, mib_oid: oid, value_type: Number(type) };
    const watched = await addSensorToDevices(sensor, devices);
    // Some refusals among several devices still count as added. Only when every device has refused
    // is the error thrown, and explains recognises it by its class as one that was told already.
    if (watched.length > 0) onAdded(sensor);
    else if (devices.length > 0) throw new NobodyWatches();
  }
  return (
    <FormPopup
      open
      onClose={onClose}
      title={translate(
        'MONITORING_DASHBOARDS.WIDGETS.ADD_SNMP_SENSOR_MODAL.DEFINE_CUSTOM_SENSOR_BUTTON.TITLE',
      )}
      subTitle={translate(
        'MONITORING_DASHBOARDS.WIDGETS.ADD_SNMP_SENSOR_MODAL.DEFINE_CUSTOM_SENSOR_POPUP.SUBTITLE',
      )}
      submitText={translateKit('KIT.ADD')}
      failed="SNMP_VALUES.NOT_ADDED"
      names={{ name }}
      explains={(error) => error instanceof NobodyWatches}
      onSubmit={add}
      isReady={Boolean(name.trim() && description.trim() && type && !wrongOid)}
    >
      <Field
        label={translate(
          'MONITORING_DASHBOARDS.WIDGETS.ADD_SNMP_SENSOR_MODAL.DEFINE_CUSTOM_SENSOR_POPUP.SENSOR_NAME',
        )}
        required
        {...field('name')}
      >
        {(control) => <Input autoFocus {...control} />}
      </Field>
      <Field label={translate('SNMP_VALUES.DESCRIPTION')} required {...field('description')}>
        {(control) => <Input {...control} />}
      </Field>
      <Field label="OID" required problem={wrongOid} {...field('oid')}>
        {(control) => <Input {...control} />}
      </Field>
      <Field
        label={translate(
          'MONITORING_DASHBOARDS.WIDGETS.ADD_SNMP_SENSOR_MODAL.DEFINE_CUSTOM_SENSOR_POPUP.OUTPUT_TYPE',
        )}
        required
        {...field('type')}
      >
        {(control) => (
          <RadioGroup<ValueType | ''>
            {...control}
            options={[
              { value: '1', title: translate('SNMP_VALUES.TEXT') },
              { value: '2', title: translate('SNMP_VALUES.NUMBER') },
              { value: '3', title: translate('SNMP_VALUES.ENUM') },
            ]}
          />
        )}
      </Field>
    </FormPopup>
  );
}
