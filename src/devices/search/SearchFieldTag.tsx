/*
 * Shows one applied filter as its label and value, with a button that takes it back.
 */
import { SvgIcon } from '@/kit/SvgIcon';
import type { DeviceFilter } from '@/requests/devices/deviceFilters';
import { translate } from './search.texts';
import './SearchFieldTag.css';

interface SearchFieldTagProps {
  filter: DeviceFilter;
  onDelete: () => void;
}

/** A filter in force. */
export function SearchFieldTag({ filter: { label, value }, onDelete }: SearchFieldTagProps) {
  // A typed value is shown as it is, a chosen one by its label, since it is an object with an id.
  // The button names the field, so that several tags can be told apart by ear.
  return (
    <span className="tvx-search-tag">
      <span>
        {label}: <b>{typeof value === 'string' ? value : value.label}</b>
      </span>
      <button
        type="button"
        aria-label={translate('MANAGE.ADVANCED_SEARCH.REMOVE', { field: label })}
        onClick={onDelete}
      >
        <SvgIcon iconName="close" size={1} />
      </button>
    </span>
  );
}
