import type { ListView } from './useServedList';

/** The parameters of `viewInAddress`. */
interface ViewParams {
  search: string;
  filter: readonly string[];
  sort: readonly string[];
  page: string;
}

/** What a link says of a list. Parts that it leaves out are absent. */
export function viewOf({ search, filter, sort, page }: Partial<ViewParams>): Partial<ListView> {
  const filters = (filter ?? []).flatMap((rule) => {
    const [, id, value = ''] = rule.match(/^([^:]+):(.+)$/s) ?? [];
    return id ? [{ id, value: readValue(value) }] : [];
  });
  const sortBy = (sort ?? []).map((id) => ({ id: id.replace(/^-/, ''), desc: id.startsWith('-') }));
  const index = Number.parseInt(page ?? '', 10) - 1;
  return {
    ...(search && { text: search }),
    ...(filters.length > 0 && { filters }),
    ...(sortBy.length > 0 && { sortBy }),
    ...(index > 0 && { page: index }),
  };
}

/** The first page and all that isn't chosen stay out of the address. */
export const paramsOf = ({
  text = '',
  filters = [],
  sortBy = [],
  page = 0,
}: Partial<ListView>): ViewParams => ({
  search: text,
  filter: filters.map(({ id, value }) => `${id}:${writeValue(value)}`),
  sort: sortBy.map(({ id, desc }) => (desc ? `-${id}` : id)),
  page: page > 0 ? String(page + 1) : '',
});

/** Texts stand as they are, unless they could be taken for something else. */
const writeValue = (value: unknown) =>
  typeof value === 'string' && readValue(value) === value ? value : JSON.stringify(value);

function readValue(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
