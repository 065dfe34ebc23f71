/*
 * Puts the conditions of a saved filter into a short line. The formatter gives either one finished
 * text, shown as it is, or a list of texts, of which the first few are shown and the others
 * counted. The full text stays in the tooltip either way.
 */
import type { FilteredEntity } from '@/requests/search/customFilters';
import type { Rule } from '@/requests/search/rule';
import {
  type CustomFiltersCardLayout,
  customFilterFormatter,
} from '../rules/customFilterFormatter';
import { useNames } from '../useNames';
import './FormattedFields.css';

const FIELDS_N_THRESHOLD = 3;

interface FormattedFieldsProps {
  layout: Exclude<keyof CustomFiltersCardLayout, 'FIELD_LABEL_WITH_VALUES_EXPANDED'>;
  filters: Pick<Rule, 'fields'> | undefined;
  entity: FilteredEntity;
}

/** What a saved filter selects, in one line: three fields, and how many more there are. */
export function FormattedFields({ layout, filters, entity }: FormattedFieldsProps) {
  const names = useNames();
  const said = customFilterFormatter({ layout, filters, entity, names });
  if (typeof said === 'string') {
    return (
      <small className="tvx-text-ellipsis" title={said} data-testid="formattedOnlyFieldLabel">
        {said}
      </small>
    );
  }
  // Five texts show three and “+2”. Three give 0 and two give -1: then there is no number, and
  // `slice` just returns what there is.
  const hidden = said.length - FIELDS_N_THRESHOLD;
  return (
    <small className="tvx-formatted-fields" title={said.join(', ')}>
      <span
        className="tvx-text-ellipsis"
        data-testid={
          hidden > 0 ? 'formattedLabelWithValuesAndExpandButton' : 'formattedLabelWithValues'
        }
      >
        {said.slice(0, FIELDS_N_THRESHOLD).join(', ')}
      </span>
      {hidden > 0 && <b data-testid="restOfFiltersNumber">{`+${hidden}`}</b>}
    </small>
  );
}
