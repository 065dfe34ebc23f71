/*
 * Lists the properties that devices can be filtered by, each with its current value or a text for
 * no filter. Choosing and clearing are passed on to the caller, which does the saving. Only
 * clearing changes what is shown here.
 */
import { useState } from 'react';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { type ReportFilter, withFilter } from './reportDocument';
import { translate } from './reports.texts';
import { filterByOptions, valueText } from './sectionChoices';
import './FilterOptions.css';

interface FilterOptionsProps {
  filters: readonly ReportFilter[];
  onChoose: (property: string) => void;
  onClear: (property: string) => void;
}

export function FilterOptions({ filters, onChoose, onClear }: FilterOptionsProps) {
  // A copy of the filters from the first render; later changes to the prop do not reach it, so a
  // cleared filter has to be taken out here as well.
  const [shown, setShown] = useState(filters);
  return (
    <ul className="tvx-filter-options">
      {filterByOptions().map(({ property, name }) => {
        const filter = shown.find(({ attribute }) => attribute === property);
        return (
          <li key={property}>
            <button type="button" onClick={() => onChoose(property)}>
              <span>{name}</span>
              <small>{filter ? valueText(filter) : translate('CUSTOM_REPORTS.NO_FILTER')}</small>
            </button>
            {filter && (
              <Button
                type="navigation"
                height="small"
                aria-label={translate('CUSTOM_REPORTS.CLEAR_FILTER', { name })}
                onClick={() => {
                  // Undefined as the value removes the filter, so the row loses its clear button
                  // at once.
                  setShown(withFilter(shown, property, undefined));
                  onClear(property);
                }}
              >
                <SvgIcon iconName="close" size={2} />
              </Button>
            )}
          </li>
        );
      })}
    </ul>
  );
}
