import { type FocusEvent, type MouseEvent, useRef } from 'react';
import { SearchInput } from '@/kit/SearchInput';
import { track } from '@/platform/track';
import { translate } from '../../components.texts';
import { useFocusOn } from './useFocusOn';

interface TvxSearchInputProps {
  value: string;
  onChange: (text: string) => void;
  placeholder?: string | undefined;
  /** What is searched; the placeholder names it unless there is another. */
  targetName?: string | undefined;
  /** Where the search stands, for the analytics. */
  searchContext: string;
  onSearchFocus?: ((event: FocusEvent<HTMLInputElement>) => void) | undefined;
  handleInputClick?: ((event: MouseEvent<HTMLInputElement>) => void) | undefined;
  enterKeyCallback?: (() => void) | undefined;
  isLoading?: boolean | undefined;
  /** Takes the focus when it becomes true. */
  focusOn?: boolean | undefined;
}

export function TvxSearchInput({
  value,
  onChange,
  targetName,
  placeholder = targetName && translate('SEARCH_BAR.SEARCH_FOR', { targetName }),
  searchContext,
  onSearchFocus,
  handleInputClick,
  enterKeyCallback,
  isLoading,
  focusOn = false,
}: TvxSearchInputProps) {
  const input = useRef<HTMLInputElement>(null);
  useFocusOn(input, focusOn);
  return (
    <SearchInput
      ref={input}
      value={value}
      onChange={onChange}
      debounceTimeout={0}
      placeholder={placeholder}
      loading={isLoading}
      onClick={handleInputClick}
      onEnterKeyPress={enterKeyCallback}
      onFocus={(event) => {
        track('SEARCH_FOCUS', { context: searchContext });
        onSearchFocus?.(event);
      }}
      // The list behind takes clicks for its own.
      onClear={(event) => event.stopPropagation()}
    />
  );
}
