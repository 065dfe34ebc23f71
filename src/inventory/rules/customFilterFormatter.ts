/*
 * Puts the conditions of a saved filter into words. The columns of the entity each summarize the
 * conditions they know, and the chosen layout turns those summaries into one text, a list of texts
 * or labelled values.
 */
import { translate } from '@/devices/bulk/bulk.texts';
import type { FilteredEntity } from '@/requests/search/customFilters';
import type { Rule } from '@/requests/search/rule';
import type { Names, Summary } from '../searchColumn';
import { columnsOf } from './columnsOf';

/** How much a list tells of each saved filter. */
export interface CustomFiltersCardLayout {
  /** "Site, Status" */
  ONLY_FIELD_LABEL: string;
  /** "Site: Several values", "Status: Online" */
  FIELD_LABEL_WITH_VALUES: string[];
  FIELD_LABEL_WITH_VALUES_EXPANDED: { label: string; values: string[] }[];
}

const layouts: {
  [Layout in keyof CustomFiltersCardLayout]: (
    summaries: Summary[],
  ) => CustomFiltersCardLayout[Layout];
} = {
  ONLY_FIELD_LABEL: (summaries) => summaries.map(({ label }) => label).join(', '),
  FIELD_LABEL_WITH_VALUES: (summaries) =>
    summaries.map(({ label, values, status }) => {
      // With no values the status is the whole summary: label Site and status Online give "Site:
      // Online", where the next line alone would have claimed several values.
      const isStatusAlone = status && values.length === 0;
      const chosen = values.length === 1 ? values[0] : translate('MULTIPLE_VALUES');
      const said = isStatusAlone ? [status] : [chosen, status];
      return `${label}: ${said.filter(Boolean).join(' - ')}`;
    }),
  FIELD_LABEL_WITH_VALUES_EXPANDED: (summaries) =>
    summaries.map(({ label, values, status }) => {
      if (!status) return { label, values };
      // A status has no place of its own here, so it joins the label: "Site (Online)" beside
      // values, "Site: Online" without.
      return { label: values.length > 0 ? `${label} (${status})` : `${label}: ${status}`, values };
    }),
};

/** What a saved filter selects, in words, in the order of the columns. */
export function customFilterFormatter<Layout extends keyof CustomFiltersCardLayout>({
  layout,
  filters,
  entity,
  names,
}: {
  layout: Layout;
  filters: Pick<Rule, 'fields'> | undefined;
  entity: FilteredEntity;
  names: Names;
}): CustomFiltersCardLayout[Layout] {
  const conditions = filters?.fields?.flat() ?? [];
  const summaries = columnsOf(entity).flatMap(({ summary }) => summary(conditions, names) ?? []);
  return layouts[layout](summaries);
}
