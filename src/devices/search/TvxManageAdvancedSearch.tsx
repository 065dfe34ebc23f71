/*
 * Shows the fields of an advanced search as a form and reports them on submit. The draft begins
 * with the filters in force and lives in local state, where swapping, adding, changing or removing
 * a field stores a new form. Only submitting cleans the values and passes them to onApply.
 */
import { useState } from 'react';
import type { DeviceFilter } from '@/api/deviceFilters';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '@/platform/texts';
import { advancedSearch } from './advancedSearch';
import { SearchFieldRow } from './SearchFieldRow';
import { addNewField, changeField, freeFields, removeField, startForm } from './searchForm';
import './TvxManageAdvancedSearch.css';

interface TvxManageAdvancedSearchProps {
  entity: keyof typeof advancedSearch;
  /** Those in force: the form begins with them. */
  filters: readonly DeviceFilter[];
  onApply: (filters: DeviceFilter[]) => void;
}

/** Narrows a search by what single fields hold. */
export function TvxManageAdvancedSearch({
  entity,
  filters,
  onApply,
}: TvxManageAdvancedSearchProps) {
  // React takes the function as a lazy initial state and calls it once, so the lists of fields and
  // choices aren't built again on each render.
  const [catalogue] = useState(advancedSearch[entity]);
  const [form, setForm] = useState(() => startForm(filters, catalogue));
  // Goes to each row as the fields that it can be swapped for, and is worked out anew whenever the
  // form changes.
  const free = freeFields(form, catalogue);
  return (
    <form
      className="tvx-advanced-search"
      aria-label={translate('MANAGE.ADVANCED_SEARCH.OPEN')}
      onSubmit={(event) => {
        // Keeps the browser from sending the form and leaving the page.
        event.preventDefault();
        // Trimming has to come first: a value of two spaces becomes an empty string and is then
        // dropped, while " AXIS " is passed on as "AXIS". A chosen value is an object and so is
        // never dropped here.
        onApply(form.map(trimmed).filter(({ value }) => value !== ''));
      }}
    >
      <ul>
        {form.map((field) => (
          <SearchFieldRow
            key={field.name}
            field={field}
            others={free}
            choices={catalogue.fields.find(({ name }) => name === field.name)?.choices}
            onSwap={(chosen) => setForm(changeField(form, field.name, chosen))}
            onChange={(value) =>
              setForm(form.map((one) => (one === field ? { ...field, value } : one)))
            }
            onRemove={() => setForm(removeField(form, field.name, catalogue))}
          />
        ))}
      </ul>
      <footer>
        <Button
          type="navigation"
          leftIcon={<SvgIcon iconName="plus" size={1} />}
          disabled={addNewField(form, catalogue) === form}
          onClick={() => setForm(addNewField(form, catalogue))}
        >
          {translate('MANAGE.ADVANCED_SEARCH.ADD')}
        </Button>
        <Button submits variant="positive">
          {translate('MANAGE.ADVANCED_SEARCH.APPLY')}
        </Button>
      </footer>
    </form>
  );
}

/**
 * Gives a copy when there is a text to trim, as the field belongs to the form's state and must not
 * be changed in place.
 */
const trimmed = (field: DeviceFilter): DeviceFilter =>
  typeof field.value === 'string' ? { ...field, value: field.value.trim() } : field;
