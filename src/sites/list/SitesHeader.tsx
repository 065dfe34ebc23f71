import { useRef } from 'react';
import { useFindKeys } from '@/components/useFindKeys';
import { SearchInput } from '@/kit/SearchInput';
import { translate } from '@/platform/texts';
import { AddSiteButton } from './AddSiteButton';
import './SitesHeader.css';

interface SitesHeaderProps {
  searchText: string;
  onSearch: (text: string) => void;
  isLoading?: boolean;
  children: React.ReactNode;
}

export function SitesHeader({ searchText, onSearch, isLoading, children }: SitesHeaderProps) {
  const field = useRef<HTMLInputElement>(null);
  useFindKeys(field);
  return (
    <header className="tvx-sites-header">
      <div className="tvx-sites-header__title">
        <h1>{translate('SITES.TITLE')}</h1>
        <AddSiteButton />
      </div>
      <SearchInput
        ref={field}
        value={searchText}
        placeholder={translate('SITES.SEARCH')}
        loading={isLoading}
        onChange={onSearch}
      />
      {children}
    </header>
  );
}
