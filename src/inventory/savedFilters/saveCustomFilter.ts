import { changeRecord } from '@/api/changeRecord';
import { changeAnswer } from '@/api/sessionAnswers';
import { inject } from '@/platform/injector';
import {
  type CustomFilter,
  customFilters,
  customFiltersAPI,
  type NewCustomFilter,
} from '@/requests/search/customFilters';
import { joinRules } from './editedRule';

type Draft = Pick<CustomFilter, 'entity_name' | 'name' | 'rule_filter'>;

/** It can be chosen at once, before the list is read again. */
export async function createCustomFilter(draft: Draft): Promise<CustomFilter> {
  const filter: NewCustomFilter = { ...draft, visibility: 'VISIBLE', rule_sort: [] };
  const id = await customFiltersAPI.create(filter);
  const created = { ...filter, id, user_id: Number(inject('userService').getUser().id) };
  changeAnswer(customFilters(), (known) => [
    ...known.filter(({ visibility }) => visibility === 'BUILT_IN'),
    created,
    ...known.filter(({ visibility }) => visibility !== 'BUILT_IN'),
  ]);
  return created;
}

/** What was not changed here stays as a colleague may have left it meanwhile. */
export async function updateCustomFilter(
  id: number,
  opened: Partial<Draft>,
  { name, rule_filter }: Draft,
  /** Stops a new name that would undo a colleague's. */
  compareName: (stored: string) => void,
): Promise<CustomFilter> {
  const updated = await changeRecord(
    `saved filter ${id}`,
    async () => (await customFiltersAPI.loadAll({ custom_filter_ids: [id] }))[0],
    (filter) => {
      const isRenamed = name !== opened.name;
      if (isRenamed) compareName(filter.name);
      return {
        ...filter,
        name: isRenamed ? name : filter.name,
        rule_filter: {
          ...filter.rule_filter,
          fields: joinRules(
            filter.rule_filter.fields,
            opened.rule_filter?.fields ?? [],
            rule_filter.fields,
          ),
        },
      };
    },
    customFiltersAPI.updateOne,
  );
  changeAnswer(customFilters(), (known) => known.map((one) => (one.id === id ? updated : one)));
  return updated;
}
