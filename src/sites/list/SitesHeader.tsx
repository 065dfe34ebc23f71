/*
 * Draws the title row with its buttons and, below it, the search field and whatever the screen
 * passes as children. The search text is held by the parent: typing goes out through onSearch and
 * comes back as searchText. An account without sites keeps only the title, the menu button and the
 * map button.
 */
import '../sites.texts';
import { type ReactNode, useRef } from 'react';
import { MenuButton } from '@/components/MenuButton';
import { useFindKeys } from '@/components/useFindKeys';
import { SearchInput } from '@/kit/SearchInput';
import { track } from '@/platform/track';
import { MapVisibilityButton } from '../map/MapVisibilityButton';
import { translate } from '../sites.labels.texts';
import { AddSiteButton } from './AddSiteButton';
import { useHasSites } from './useHasSites';
import './SitesHeader.css';

interface SitesHeaderProps {
  searchText: string;
  onSearch: (text: string) => void;
  isLoading?: boolean;
  children: ReactNode;
}

/**
 * Worked out once when the module loads. It only picks the key hint beside the field: a user agent
 * with "iPhone" in it gives "⌘ F", one with none of the three words gives "Ctrl F".
 */
const isApple = /mac|iphone|ipad/i.test(navigator.userAgent);

/** The title, and what finds a site. */
export function SitesHeader({ searchText, onSearch, isLoading, children }: SitesHeaderProps) {
  // This stays null while there are no sites, because the field is drawn only with them. That is
  // why useFindKeys gets the ref itself and not the element.
  const field = useRef<HTMLInputElement>(null);
  useFindKeys(field);
  const hasSites = useHasSites();
  return (
    <header className="tvx-sites-header">
      <div className="tvx-sites-header__title">
        <MenuButton />
        <h1>{translate('SITES.TITLE')}</h1>
        <MapVisibilityButton />
        {hasSites && <AddSiteButton />}
      </div>
      {hasSites && (
        <>
          <div className="tvx-sites-header__search">
            <SearchInput
              ref={field}
              value={searchText}
              placeholder={translate('SITES.SEARCH')}
              loading={isLoading}
              onChange={onSearch}
              onFocus={() => track('OVERVIEW_SEARCH_FOCUS')}
            />
            <kbd>{isApple ? '⌘ F' : 'Ctrl F'}</kbd>
          </div>
          {children}
        </>
      )}
    </header>
  );
}
