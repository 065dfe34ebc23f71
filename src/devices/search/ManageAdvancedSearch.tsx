/*
 * Lets a person put together several search fields and applies them in one go. The form is a local
 * draft that starts from the filters in force; rows change it through the functions of searchForm,
 * which give the next form to store. Nothing reaches the host until the form is submitted, when
 * filtersOf turns the draft into filters for onApply.
 */
import { useState } from 'react';
import { Button } from '@/kit/Button';
import { useStayOnTab } from '@/kit/layers/AnchoredLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import type { DeviceFilter } from '@/requests/devices/deviceFilters';
import { advancedSearch } from './advancedSearch';
import { SearchFieldRow } from './SearchFieldRow';
import { translate } from './search.texts';
import {
  addNewField,
  changeField,
  filtersOf,
  freeFields,
  removeField,
  startForm,
} from './searchForm';
import './ManageAdvancedSearch.css';

interface ManageAdvancedSearchProps {
  entity: keyof typeof advancedSearch;
  /** Those in force. */
  filters: readonly DeviceFilter[];
  onApply: (filters: DeviceFilter[]) => void;
}

/** Narrows a search by what single fields hold. */
export function ManageAdvancedSearch({ entity, filters, onApply }: ManageAdvancedSearchProps) {
  useStayOnTab();
  // The entry is a function, which React calls once as the initial state. The catalogue thus stays
  // the same object while the form is mounted, and a later change of entity doesn't reach it.
  const [catalogue] = useState(advancedSearch[entity]);
  // Read on the first render only: new filters from the host don't overwrite what is being
  // entered.
  const [form, setForm] = useState(() => startForm(filters, catalogue));
  const free = freeFields(form, catalogue);
  // Worked out ahead of the click, because the button has to know whether there is anything to
  // add. It is disabled when addNewField hands back the very same array, so that function must not
  // copy the form in this case.
  const longer = addNewField(form, catalogue);
  return (
    <form
      className="tvx-advanced-search"
      aria-label={translate('MANAGE.ADVANCED_SEARCH.OPEN')}
      onSubmit={(event) => {
        // Without this the browser would send the form itself and load a page.
        event.preventDefault();
        onApply(filtersOf(form));
      }}
    >
      <ul>
        {form.map((added) => (
          <SearchFieldRow
            key={added.field.name}
            {...added}
            others={free}
            onSwap={(chosen) => setForm(changeField(form, added.field, chosen))}
            onChange={(value) =>
              setForm(form.map((one) => (one === added ? { ...added, value } : one)))
            }
            onRemove={() => setForm(removeField(form, added.field, catalogue))}
          />
        ))}
      </ul>
      <footer>
        <Button
          type="navigation"
          leftIcon={<SvgIcon iconName="plus" size={1} />}
          disabled={longer === form}
          onClick={() => setForm(longer)}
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
