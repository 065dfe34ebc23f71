import { useMemo, useState } from 'react';
import { isFoundIn } from '@/platform/pastedText';

type FormattedKey<Item> = {
  [Key in keyof Item]-?: {
    key: Key;
    /** What people read in place of the value, such as a time in the site's zone. */
    formatter: (value: Item[Key]) => string | null | undefined;
  };
}[keyof Item];

/** Where to search: a field, or a field as it is shown. */
type SearchKey<Item> = (keyof Item & string) | FormattedKey<Item>;

/** A list with a search. The keys stay the same between renders, like the list. */
export function useFilter<Item extends object>(
  items: readonly Item[],
  searchKeys: readonly SearchKey<Item>[],
): [searchText: string, setSearchText: (text: string) => void, found: readonly Item[]] {
  const [searchText, setSearchText] = useState('');
  const found = useMemo(() => {
    if (!searchText) return items;
    return items.filter((item) =>
      searchKeys.some((searchKey) => isFoundIn(textOf(item, searchKey), searchText)),
    );
  }, [items, searchKeys, searchText]);
  return [searchText, setSearchText, found];
}

function textOf<Item extends object>(item: Item, searchKey: SearchKey<Item>): string {
  if (typeof searchKey === 'object') return searchKey.formatter(item[searchKey.key]) ?? '';
  const value = item[searchKey];
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}
