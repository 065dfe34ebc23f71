/*
 * Creates and updates saved filters at the service, and then puts the result into the list that
 * the session already holds. So the screens that use this list needn't wait for it to be read
 * again.
 */
import { changeRecord } from '@/api/changeRecord';
import { changeAnswer } from '@/api/sessionAnswers';
import { inject } from '@/platform/injector';
import {
  type CustomFilter,
  customFilters,
  customFiltersAPI,
  type NewCustomFilter,
} from '@/requests/search/customFilters';
import type { Rule } from '@/requests/search/rule';

type Draft = Pick<CustomFilter, 'entity_name' | 'name' | 'rule_filter'>;

/** What people edit of one that exists. */
type Changes = Partial<Pick<CustomFilter, 'name'> & Pick<Rule, 'fields'>>;

/** It can be chosen at once, before the list is read again. */
export async function createCustomFilter(draft: Draft): Promise<CustomFilter> {
  // These two come after the draft, so every filter made here is visible and has no order of its
  // own.
  const filter: NewCustomFilter = { ...draft, visibility: 'VISIBLE', rule_sort: [] };
  const id = await customFiltersAPI.create(filter);
  // Put together from what was sent and the id that came back; the record isn't read again.
  const created = { ...filter, id, user_id: Number(inject('userService').getUser().id) };
  // The new one stands first among those that aren't built in: a built-in A and an own B become A,
  // new, B.
  changeAnswer(customFilters(), (known) => [
    ...known.filter(({ visibility }) => visibility === 'BUILT_IN'),
    created,
    ...known.filter(({ visibility }) => visibility !== 'BUILT_IN'),
  ]);
  return created;
}

/** What was not changed here stays as it is stored. */
export async function updateCustomFilter(
  id: number,
  { name, fields }: Changes,
  compare: (stored: CustomFilter) => void,
): Promise<CustomFilter> {
  // The changes are laid over the filter as it is stored now, not over a copy that was read
  // earlier. `fields` replaces all conditions at once, while the other parts of the rule stay.
  const updated = await changeRecord(
    `saved filter ${id}`,
    async () => (await customFiltersAPI.loadAll({ custom_filter_ids: [id] }))[0],
    (filter) => {
      // Gets the stored filter before anything is laid over it; if this throws, no changed filter
      // is made.
      compare(filter);
      return {
        ...filter,
        ...(name !== undefined && { name }),
        ...(fields && { rule_filter: { ...filter.rule_filter, fields } }),
      };
    },
    customFiltersAPI.updateOne,
  );
  // The updated filter keeps its place in the list.
  changeAnswer(customFilters(), (known) => known.map((one) => (one.id === id ? updated : one)));
  return updated;
}
