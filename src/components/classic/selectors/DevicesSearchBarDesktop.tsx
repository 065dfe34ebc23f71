import { useRef } from 'react';
import { useFindKeys } from '@/components/useFindKeys';
import { SearchInput } from '@/kit/SearchInput';
import { track } from '@/platform/track';
import { useFocusOn } from '../fields/useFocusOn';

interface DevicesSearchBarDesktopProps {
  placeholder?: string | undefined;
  searchText?: string | undefined;
  /** Takes the focus when it becomes true. */
  focusOn?: boolean | undefined;
  /** Receives the text once typing pauses. */
  searchTextChanged: (text: string) => void;
}

/** The search of a wide screen; the find keys lead to it. */
export function DevicesSearchBarDesktop({
  placeholder,
  searchText = '',
  focusOn = false,
  searchTextChanged,
}: DevicesSearchBarDesktopProps) {
  const field = useRef<HTMLInputElement>(null);
  useFindKeys(field);
  useFocusOn(field, focusOn);
  return (
    <SearchInput
      ref={field}
      className="tvx-search-bar-desktop"
      placeholder={placeholder}
      value={searchText}
      onChange={searchTextChanged}
      // The list behind takes clicks for its own.
      onClear={(event) => event.stopPropagation()}
      onFocus={() => track('OVERVIEW_SEARCH_FOCUS')}
    />
  );
}
