import { useRef } from 'react';
import { useFindKeys } from '@/components/useFindKeys';
import { SearchInput } from '@/kit/SearchInput';
import { track } from '@/platform/track';

interface DevicesSearchBarDesktopProps {
  placeholder?: string | undefined;
  searchText?: string | undefined;
  /** Receives the text once typing pauses. */
  searchTextChanged: (text: string) => void;
}

/** The search of a wide screen; the find keys lead to it. */
export function DevicesSearchBarDesktop({
  placeholder,
  searchText = '',
  searchTextChanged,
}: DevicesSearchBarDesktopProps) {
  const field = useRef<HTMLInputElement>(null);
  useFindKeys(field);
  return (
    <SearchInput
      ref={field}
      className="tvx-search-bar-desktop"
      placeholder={placeholder}
      value={searchText}
      onChange={searchTextChanged}
      onFocus={() => track('OVERVIEW_SEARCH_FOCUS')}
    />
  );
}
