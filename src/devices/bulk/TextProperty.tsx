import { translate } from './bulk.texts';
import type { ColumnValue } from './columnValue';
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
  const { caption, counted, toChange, emptied }: TextField = textFields[field];
  const what = translate(caption);
  return (
    <TypedProperty
      property={what}
      value={value}
      isBusy={isBusy}
      title={translate('MANAGE.EDIT_DEVICE_FIELD', { fieldName: what })}
      subTitle={translate('EDIT_COLUMN.DEVICES', { count: deviceIds.length })}
      emptying={emptied && EMPTYING[emptied]()}
      failed="EDIT_COLUMN.NOT_CHANGED"
      onSave={(text) => edit({ input: toChange(text), what, device_property: counted })}
    />
  );
}

const EMPTYING = {
  DISCOVERED: () => ({ text: translate('RESET_DISCOVERED_VALUE'), iconName: 'rebooting' }) as const,
  EMPTY: () => ({ text: translate('EDIT_COLUMN.EMPTY'), iconName: 'delete' }) as const,
};
