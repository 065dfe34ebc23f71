/*
 * Asks for a name and stores the filters of a table as a new saved filter. The button opens the
 * dialog, submitting it creates the filter, and the parent then gets the created one.
 */
import { Button } from '@/kit/Button';
import { askForText } from '@/kit/form/askForText';
import {
  type CustomFilter,
  customFilters,
  type FilteredEntity,
} from '@/requests/search/customFilters';
import type { Rule } from '@/requests/search/rule';
import { LONGEST_NAME } from './FilterEditor';
import { createCustomFilter } from './saveCustomFilter';
import { translate } from './savedFilters.texts';

interface SaveCustomFilterButtonProps {
  entityName: FilteredEntity;
  /** What the table is filtered by. */
  readRule: () => Rule;
  /**
   * Called only after the filter was created, with the id that it was given.
   */
  onSaved: (filter: CustomFilter) => void;
}

/** Keeps under a name what a table is filtered by. */
export function SaveCustomFilterButton({
  entityName,
  readRule,
  onSaved,
}: SaveCustomFilterButtonProps) {
  const ask = () =>
    askForText({
      title: translate('CUSTOM_FILTERS.SAVE_BUTTON.POPUP.TITLE'),
      subTitle: translate('CUSTOM_FILTERS.SAVE_BUTTON.POPUP.SUB_TITLE', {
        entity: translate(`CUSTOM_FILTERS.ENTITIES.${entityName}`),
      }),
      label: translate('CUSTOM_FILTERS.SAVE_BUTTON.POPUP.FIELD_LABEL'),
      maxLength: LONGEST_NAME,
      submitText: translate('CUSTOM_FILTERS.SAVE'),
      failed: 'CUSTOM_FILTERS.CONFIGURATOR.NOT_SAVED',
      renews: [customFilters],
      // `readRule` is called on submitting, but it is the one from the render in which the button
      // was clicked. If creating fails, `onSaved` is not reached and the error goes to the dialog,
      // which has a text for that.
      onSubmit: async (name) =>
        onSaved(
          await createCustomFilter({ entity_name: entityName, name, rule_filter: readRule() }),
        ),
    });
  return (
    <Button type="option" height="small" onClick={ask}>
      {translate('CUSTOM_FILTERS.SAVE_BUTTON.LABEL')}
    </Button>
  );
}
