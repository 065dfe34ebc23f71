/*
 * Offers the device types in their groups as a select in a column header. The list follows the
 * live data of the user type service, and the column's value picks both the selected entry and the
 * look of the trigger.
 */
import type { PropsWithChildren } from 'react';
import { deviceTypeIcon } from '@/components/deviceTypeIcon';
import { classNames } from '@/kit/htmlEnhancer';
import { SvgIcon } from '@/kit/SvgIcon';
import { Select } from '@/kit/select/Select';
import type { FilterControlProps } from '@/kit/table/column';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../columns.texts';
import { ALL_ROWS, byLabel } from './filterChoices';
import '@/kit/table/FilterField.css';

const ALL = { value: '', title: ALL_ROWS.label };

/** Chooses one type of all that there are, for columns whose cells hold its name. */
export function DeviceTypeSelectFilter({ title, value, onChange }: FilterControlProps) {
  // The types are sorted with toSorted because that array belongs to the service; the outer sort
  // may work in place, since map has just made a new array. A group without a label goes by its
  // name.
  const groups = useLive(() =>
    inject('userTypeService')
      .data.user_groups_types.map(({ name, label = name, types }) => ({
        label,
        title: label,
        items: types.toSorted(byLabel).map(({ label, identifier }) => ({
          title: label,
          iconName: deviceTypeIcon(identifier),
        })),
      }))
      .sort(byLabel),
  );
  return (
    <Select
      name="type"
      aria-label={title}
      groups={groups}
      defaultOption={ALL}
      filterPlaceholder={translate('SEARCH_TYPES')}
      Component={value ? ActiveTrigger : Trigger}
      value={typeof value === 'string' ? value : ''}
      onChange={({ target }) => onChange(target.value || undefined)}
    />
  );
}

interface TriggerProps extends PropsWithChildren {
  isActive?: boolean;
}

const Trigger = ({ isActive, children }: TriggerProps) => (
  <span className={classNames('tvx-filter-field', isActive && 'tvx-filter-field--active')}>
    <span className="tvx-filter-field__label">
      {children}
      <SvgIcon iconName="arrow-down" size={1} />
    </span>
  </span>
);
/**
 * Declared once at module level, because a component created during render would be a new type
 * each time and React would mount it afresh.
 */
const ActiveTrigger = ({ children }: TriggerProps) => <Trigger isActive>{children}</Trigger>;
