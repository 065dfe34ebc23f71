import '../search/search.texts';
import { useWrite } from '@/api/useWrite';
import { Select } from '@/kit/select/Select';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './bulk.texts';
import { ColumnProperty, EditableValue } from './ColumnProperty';
import type { TypeValue } from './deviceProperties';
import { editDevices } from './editDevices';
import { deviceSummary } from './useDeviceSummary';

interface TypePropertyProps {
  deviceIds: readonly number[];
  value: TypeValue | undefined;
}

/** What the selected devices are. Another type can be chosen for all of them. */
export function TypeProperty({ deviceIds, value }: TypePropertyProps) {
  const groups = useLive(() =>
    inject('userTypeService').data.user_groups_types.map(({ name, label = name, types }) => ({
      title: label,
      items: types.map(({ id = 0, label }) => ({ value: String(id), title: label })),
    })),
  );
  const choose = useWrite((id: number) => editDevices(deviceIds, typeEdit(id)), {
    failed: 'EDIT_COLUMN.NOT_CHANGED',
    renews: [deviceSummary],
  });
  const caption = translate('EDIT_COLUMN.TYPE');
  return (
    <ColumnProperty property={caption} value={value}>
      {value && deviceIds.length > 0 && (
        <Select
          aria-label={caption}
          groups={groups}
          value={{ value: String(value.enriched_type?.id), title: value.label }}
          filterPlaceholder={translate('MANAGE.ADVANCED_SEARCH.FILTER_TYPES')}
          disabled={choose.isBusy}
          Component={EditableValue}
          onChange={({ target }) => void choose.run(Number(target.value))}
        />
      )}
    </ColumnProperty>
  );
}

function typeEdit(id: number) {
  const { label, identifier } = inject('userTypeService').getUserTypeInfo(id);
  return {
    input: { user_type: id },
    change: { type: { id, label, identifier } },
    device_property: 'Type',
  };
}
