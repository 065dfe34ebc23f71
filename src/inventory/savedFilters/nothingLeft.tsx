import { Placeholder } from '@/kit/Placeholder';
import { areFiltersEmptyOrAll } from '@/kit/table/areFiltersEmptyOrAll';
import type { FilterRule } from '@/kit/table/useRows';
import type { CustomFilter } from '@/requests/search/customFilters';
import { columnsIn, type RuledColumn } from './editedRule';
import { translate } from './savedFilters.texts';

/**
 * Why a saved filter leaves its table empty, if something that it asks for was deleted: the filters above
 * the table, which can't show that, needn't be changed.
 */
export function nothingLeft(
  saved: CustomFilter | undefined,
  shown: readonly FilterRule[],
  columns: readonly RuledColumn[],
) {
  const isLost = columnsIn(saved?.rule_filter.fields ?? [], columns).some((column) => {
    const value = shown.find(({ id }) => id === column.id)?.value ?? {};
    return typeof value === 'object' && areFiltersEmptyOrAll(value);
  });
  if (!isLost) return undefined;
  return (
    <Placeholder
      iconName="search"
      title={translate('CUSTOM_FILTERS.CONFIGURATOR.NOTHING_LEFT')}
      hint={translate('CUSTOM_FILTERS.ASKS_FOR_LOST', { name: saved?.name })}
    />
  );
}
