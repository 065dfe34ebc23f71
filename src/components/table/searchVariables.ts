import { type ListView, PAGE_SIZE } from './useServedList';

/**
 * A view in the form of the service's searches, for columns whose `id` is the field that they show, such
 * as `status.value`.
 */
export const searchVariables = ({ text, filters, sortBy, page }: ListView) => ({
  from: page * PAGE_SIZE,
  size: PAGE_SIZE,
  filters: {
    ...(text && { text_match: text }),
    fields: filters.map(({ id, value }) => [{ field: id, values: [value].flat() }]),
  },
  sorting: sortBy.map(({ id, desc }) => ({
    field: id,
    direction: desc ? 'DESCENDING' : 'ASCENDING',
  })),
});
