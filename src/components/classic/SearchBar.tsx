import { type MouseEvent, useEffect, useEffectEvent } from 'react';
import { Box } from '@/kit/Box';
import { Button } from '@/kit/Button';
import { SearchInput } from '@/kit/SearchInput';
import { SvgIcon } from '@/kit/SvgIcon';
import { rootScope } from '@/platform/rootScope';
import { translate } from '../components.texts';

interface SearchBarProps {
  isVisible: boolean;
  onVisibleChange: (isVisible: boolean) => void;
  searchText: string;
  /** Receives the text once typing pauses. */
  searchTextChanged: (text: string) => void;
  placeHolder?: string;
  showSearchButton?: boolean;
}

/** A search that takes no room until somebody asks for it: for the list screens of phones. */
export function SearchBar({
  isVisible,
  onVisibleChange,
  searchText,
  searchTextChanged,
  placeHolder = translate('SEARCH_BAR.SEARCH'),
  showSearchButton = true,
}: SearchBarProps) {
  function close() {
    onVisibleChange(false);
    searchTextChanged('');
  }
  const onBack = useEffectEvent(close);
  useEffect(() => {
    if (!isVisible) return;
    const listener = () => onBack();
    document.addEventListener('backbutton', listener);
    return () => document.removeEventListener('backbutton', listener);
  }, [isVisible]);

  if (!isVisible) {
    return (
      showSearchButton && (
        <Button
          type="navigation"
          aria-label={placeHolder}
          onClick={() => {
            endSelection();
            onVisibleChange(true);
          }}
        >
          <SvgIcon iconName="search" />
        </Button>
      )
    );
  }
  return (
    <Box gap="xs" alignItems="center" width="100%" onClick={endSelection}>
      <SearchInput
        autoFocus
        debounceTimeout={600}
        value={searchText}
        placeholder={placeHolder}
        onChange={searchTextChanged}
      />
      <Button type="navigation" aria-label={translate('SEARCH_BAR.CLOSE')} onClick={close}>
        <SvgIcon iconName="close" />
      </Button>
    </Box>
  );
}

/** What was selected may not be in the list that the search leaves. */
function endSelection(event?: MouseEvent): void {
  if (!(event?.target as Element | undefined)?.closest('button')) {
    rootScope.$broadcast('clearSelectedDevicesEvent');
  }
}
