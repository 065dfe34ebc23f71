import { type MouseEvent, useEffect, useRef } from 'react';
import { flushSync } from 'react-dom';
import { Box } from '@/kit/Box';
import { Button } from '@/kit/Button';
import { SearchInput } from '@/kit/SearchInput';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { rootScope } from '@/platform/rootScope';
import { translate } from '../components.texts';
import { DevicesSearchBarClose } from './DevicesSearchBarClose';
import './SearchBar.css';

interface SearchBarProps {
  isVisible: boolean;
  onVisibleChange: (isVisible: boolean) => void;
  searchText: string;
  /** Receives each other text: a typed one once typing pauses, an emptied one at once. */
  searchTextChanged: (text: string) => void;
  placeHolder?: string;
  searchIcon?: IconName;
  showSearchButton?: boolean;
  /** Marks the page while the field is open, for the styles of its screen. */
  addBodyClass?: boolean;
}

/** A search that takes no room until somebody asks for it: for the list screens of phones. */
export function SearchBar({
  isVisible,
  onVisibleChange,
  searchText,
  searchTextChanged,
  placeHolder = translate('SEARCH_BAR.SEARCH'),
  searchIcon = 'search',
  showSearchButton = true,
  addBodyClass = false,
}: SearchBarProps) {
  const field = useRef<HTMLInputElement>(null);

  function change(text: string) {
    if (text !== searchText) searchTextChanged(text);
  }
  function open() {
    // Phones open their keyboard only for a field that takes the focus during the press.
    flushSync(() => onVisibleChange(true));
    field.current?.focus();
    // What was selected may not be in the list that the search leaves.
    rootScope.$broadcast('clearSelectedDevicesEvent');
  }
  function close() {
    onVisibleChange(false);
    change('');
  }
  useEffect(() => {
    if (!addBodyClass || !isVisible) return;
    document.body.classList.add('tvx-search-bar-active');
    return () => document.body.classList.remove('tvx-search-bar-active');
  }, [addBodyClass, isVisible]);

  const pressApart = (run: () => void) => (event: MouseEvent) => {
    event.stopPropagation();
    run();
  };
  return (
    <Box
      gap="xs"
      alignItems="center"
      width={isVisible ? '100%' : undefined}
      className="tvx-search-bar"
      onClick={open}
    >
      {showSearchButton && (
        <Button
          id="filter-bar-button"
          type="navigation"
          aria-label={placeHolder}
          onClick={isVisible ? pressApart(() => field.current?.focus()) : undefined}
        >
          <SvgIcon iconName={searchIcon} />
        </Button>
      )}
      {isVisible && (
        <SearchInput
          ref={field}
          debounceTimeout={600}
          value={searchText}
          placeholder={placeHolder}
          onChange={change}
          onClear={pressApart(() => change(''))}
        />
      )}
      <DevicesSearchBarClose searchbarIsVisible={isVisible} onClose={close} />
    </Box>
  );
}
