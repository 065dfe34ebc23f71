/*
 * Binds one entry of textFields to TypedProperty, so that name, vendor, serial and the like share
 * one component. The entry gives the caption, the input to send for a text, and what emptying the
 * field means.
 */
import { translate } from './bulk.texts';
import type { ColumnValue } from './columnValue';
import type { Emptying } from './EditFieldPopup';
import { TypedProperty } from './TypedProperty';
import { type TextField, textFields } from './textFields';
import { useDeviceEdit } from './useDeviceEdit';

interface TextPropertyProps {
  deviceIds: readonly number[];
  field: keyof typeof textFields;
  value: ColumnValue | undefined;
}

/** One text that the selected devices have, or differ in. */
export function TextProperty({ deviceIds, field, value }: TextPropertyProps) {
  const { edit, isBusy } = useDeviceEdit(deviceIds);
  // Without emptied the popup gets no emptying button. Otherwise its value has to be a key of
  // EMPTYING.
  const { caption, counted, toChange, emptied }: TextField = textFields[field];
  // The translated caption serves as the name of the line, in the title of the popup and in the
  // edit.
  const what = translate(caption);
  return (
    <TypedProperty
      property={what}
      value={value}
      isBusy={isBusy}
      title={translate('MANAGE.EDIT_DEVICE_FIELD', { fieldName: what })}
      subTitle={translate('EDIT_COLUMN.DEVICES', { count: deviceIds.length })}
      emptying={emptied && EMPTYING[emptied](what, deviceIds.length)}
      failed="EDIT_COLUMN.NOT_CHANGED"
      onSave={(text) => edit({ input: toChange(text), what, device_property: counted })}
    />
  );
}

const EMPTYING = {
  // Nothing is lost for good here, so isDeletion stays unset and the button is neutral.
  DISCOVERED: (): Emptying => ({
    text: translate('RESET_DISCOVERED_VALUE'),
    iconName: 'rebooting',
  }),
  // Names the field and the number of devices on the button, so that the user sees how much is
  // deleted.
  EMPTY: (what: string, count: number): Emptying => ({
    text: translate('EDIT_COLUMN.EMPTY', { what, count }),
    iconName: 'delete',
    isDeletion: true,
  }),
};
