/*
 * Opens the form for what people say of a device, either whole or limited to a few fields. The
 * popup holds the texts, and on submit `sendChanges` turns them into properties and calls
 * `onSave`. That reads the device again, lets the form compare, and only then saves. The bare
 * imports load texts whose keys are used here but belong to other parts of the devices.
 */
import '../devices.texts';
import '../search/search.texts';
import type { Device } from '@/domain/devices/Device';
import type { DeviceProperties } from '@/domain/devices/facts/deviceProperties';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { hostProblem } from '@/kit/form/networkProblems';
import { TextArea } from '@/kit/form/TextArea';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import type { OpenedProps } from '@/kit/layers/layerList';
import { openLayer } from '@/kit/layers/openLayer';
import { Select } from '@/kit/select/Select';
import type { DeviceHost } from '../detail/DeviceHost';
import { translate } from './actions.texts';
import { type DeviceDetails, saveDetails, toDetails, toProperties } from './deviceDetails';
import { typeGroups, typeText } from './typeGroups';

type FieldName = keyof DeviceDetails;

/** All that people say of a device, or the few fields of one fact. */
export function editDetails(device: Device, host: DeviceHost, only?: readonly FieldName[]): void {
  // The order here has no effect on the form, which only asks whether a name is included. The host
  // is added just for devices with an external address.
  const all: FieldName[] = ['name', 'type', 'room', 'zone', 'note'];
  openLayer(DetailsPopup, {
    title: device.enriched_name,
    details: toDetails(device),
    fields: only ?? (device.isExternalIPDevice ? [...all, 'host'] : all),
    // `compare` must come before the save, so that a value which someone else stored meanwhile is
    // shown before it is replaced. It returns nothing, so it can hold back the save only by
    // throwing.
    async onSave(changes, compare) {
      compare(toDetails(await device.refresh(true)));
      // Passes on `changes`, not the whole form, so fields that others have edited are not
      // overwritten with old values.
      await saveDetails(device, changes, host);
    },
  });
}

interface DetailsPopupProps extends OpenedProps {
  title: string;
  details: DeviceDetails;
  fields: readonly FieldName[];
  /**
   * The caller decides how to save; the form supplies the changes and the way to compare them with
   * what is stored.
   */
  onSave: (changes: DeviceProperties, compare: (stored: DeviceDetails) => void) => Promise<unknown>;
}

function DetailsPopup({ title, details, fields, onSave, show, onCloseClick }: DetailsPopupProps) {
  // Starts from the details of the whole device, even if only some fields are shown.
  const { values, field, sendChanges } = useFormValues(details);
  // A field that is left out is not rendered, so its checks don't apply either: the required host
  // can't block a form that only edits the note.
  const has = (name: FieldName) => fields.includes(name);
  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      icon="edit"
      title={title}
      submitText={translate('KIT.SAVE')}
      onSubmit={() => sendChanges(toProperties, onSave)}
      failed="DEVICE.EDIT.FAILED"
    >
      {has('name') && (
        <Field
          label={translate('DEVICE.EDIT.NAME')}
          hint={translate('DEVICE.EDIT.NAME_HINT')}
          {...field('name')}
        >
          {(control) => <Input {...control} />}
        </Field>
      )}
      {has('type') && (
        <Field label={translate('TYPE')} {...field('type', typeText)}>
          {(control) => (
            <Select
              groups={typeGroups()}
              filterPlaceholder={translate('MANAGE.ADVANCED_SEARCH.FILTER_TYPES')}
              {...control}
            />
          )}
        </Field>
      )}
      {has('room') && (
        <Field label={translate('LOCATION')} {...field('room')}>
          {(control) => <Input {...control} />}
        </Field>
      )}
      {has('zone') && (
        <Field label={translate('ZONE')} {...field('zone')}>
          {(control) => <Input {...control} />}
        </Field>
      )}
      {has('host') && (
        <Field
          label={translate('DEVICE.EDIT.HOST')}
          required
          problem={hostProblem(values.host)}
          {...field('host')}
        >
          {(control) => <Input {...control} />}
        </Field>
      )}
      {has('note') && (
        <Field label={translate('DEVICE.EDIT.NOTE')} {...field('note')}>
          {(control) => <TextArea {...control} />}
        </Field>
      )}
    </FormPopup>
  );
}
