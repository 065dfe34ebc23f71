/*
 * Shows the common type of the selection as a choice and writes another one to all devices. The
 * choice works with texts while types have numeric ids, so an id becomes a text for the items and
 * a number again in onChange. typeEdit then makes the edit from it.
 */
import '../search/search.texts';
import { Select } from '@/kit/select/Select';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './bulk.texts';
import { ColumnProperty, EditableValue } from './ColumnProperty';
import type { TypeValue } from './summarizeProperties';
import { useDeviceEdit } from './useDeviceEdit';

interface TypePropertyProps {
  deviceIds: readonly number[];
  value: TypeValue | undefined;
}

/** What the selected devices are. Another type can be chosen for all of them. */
export function TypeProperty({ deviceIds, value }: TypePropertyProps) {
  // A group without a label goes by its name, and a type without an id counts as 0, so its item
  // has the value "0".
  const groups = useLive(() =>
    inject('userTypeService').data.user_groups_types.map(({ name, label = name, types }) => ({
      title: label,
      items: types.map(({ id = 0, label }) => ({ value: String(id), title: label })),
    })),
  );
  // Also switches the choice off during a write, so that no second type is chosen meanwhile.
  const { change, isBusy } = useDeviceEdit(deviceIds);
  const caption = translate('EDIT_COLUMN.TYPE');
  return (
    <ColumnProperty property={caption} value={value}>
      {value && deviceIds.length > 0 && (
        <Select
          aria-label={caption}
          groups={groups}
          value={{ value: String(value.enriched_type?.id), title: value.label }}
          filterPlaceholder={translate('MANAGE.ADVANCED_SEARCH.FILTER_TYPES')}
          disabled={isBusy}
          Component={EditableValue}
          onChange={({ target }) => void change(typeEdit(Number(target.value)))}
        />
      )}
    </ColumnProperty>
  );
}

/**
 * Input needs only the id, but change carries label and identifier too, because a device holds its
 * type as an object. Choosing "12" gives user_type 12 and a type with id 12 and the words that
 * userTypeService has for it.
 */
function typeEdit(id: number) {
  const { label, identifier } = inject('userTypeService').getUserTypeInfo(id);
  return {
    input: { user_type: id },
    what: translate('EDIT_COLUMN.TYPE'),
    change: { type: { id, label, identifier } },
    device_property: 'Type',
  };
}
