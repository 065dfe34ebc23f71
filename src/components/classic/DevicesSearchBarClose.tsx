import { useEffect, useEffectEvent } from 'react';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../components.texts';

interface DevicesSearchBarCloseProps {
  searchbarIsVisible: boolean;
  /** Folds the search and forgets its text. */
  onClose: () => void;
}

/** Ends a search that unfolds; so does the back button of a phone. */
export function DevicesSearchBarClose({ searchbarIsVisible, onClose }: DevicesSearchBarCloseProps) {
  const onBack = useEffectEvent(onClose);
  useEffect(() => {
    if (!searchbarIsVisible) return;
    const listener = () => onBack();
    document.addEventListener('backbutton', listener);
    return () => document.removeEventListener('backbutton', listener);
  }, [searchbarIsVisible]);
  return (
    searchbarIsVisible && (
      <Button
        type="navigation"
        aria-label={translate('SEARCH_BAR.CLOSE')}
        onClick={(event) => {
          event.stopPropagation();
          onClose();
        }}
      >
        <SvgIcon iconName="close" />
      </Button>
    )
  );
}
