import { useEffect, useRef, useState } from 'react';
import { useFindKeys } from '@/components/useFindKeys';
import { Button } from '@/kit/Button';
import { classNames } from '@/kit/htmlEnhancer';
import { Label } from '@/kit/Label';
import { AnchoredLayer } from '@/kit/layers/AnchoredLayer';
import { SearchInput } from '@/kit/SearchInput';
import { SvgIcon } from '@/kit/SvgIcon';
import { rootScope } from '@/platform/rootScope';
import type { DeviceFilter } from '@/requests/devices/deviceFilters';
import type { advancedSearch } from './advancedSearch';
import { ManageAdvancedSearch } from './ManageAdvancedSearch';
import { SearchFieldTag } from './SearchFieldTag';
import { translate } from './search.texts';
import './DeviceSearch.css';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** Leads to the search field of the list that is shown. */
    ShowMobileSearch: [];
    /** Offers what narrows and orders the list that is shown. */
    OpenFiltersList: [];
  }
}

interface DeviceSearchProps {
  /** What is searched for has fields of its own. */
  entity?: keyof typeof advancedSearch;
  /** What is searched for now; the host keeps it, in its address for instance. */
  searchText: string;
  filters: readonly DeviceFilter[];
  onPerformSearch: (text: string, filters: readonly DeviceFilter[]) => void;
  isLoading?: boolean;
  /** How much the text has found, where no list tells it to screen readers. */
  found?: number;
  /** How many are shown, when there are others as well. */
  cutAfter?: number | undefined;
  /** On a phone the host may show the search only on demand. */
  isMobileSearchVisible?: boolean;
  inputPlaceholder?: string;
}

/** Finds devices, or sites, by text and by single fields. */
export function DeviceSearch({
  entity = 'device',
  searchText,
  filters,
  onPerformSearch,
  isLoading = false,
  found,
  cutAfter,
  isMobileSearchVisible = true,
  inputPlaceholder = translate('SEARCH_FOR_DEVICES'),
}: DeviceSearchProps) {
  const field = useRef<HTMLInputElement>(null);
  useFindKeys(field);
  const [box, setBox] = useState<HTMLDivElement | null>(null);
  const [isFormOpen, setFormOpen] = useState(false);
  const search = (next: readonly DeviceFilter[]) => onPerformSearch(searchText, next);
  useEffect(() => rootScope.$on('ShowMobileSearch', () => field.current?.focus()), []);
  useEffect(() => {
    // Sites have a window of their own for it.
    if (entity === 'device') return rootScope.$on('OpenFiltersList', () => setFormOpen(true));
  }, [entity]);

  return (
    <div
      className={classNames(
        'tvx-device-search',
        !isMobileSearchVisible && 'tvx-device-search--on-demand',
      )}
    >
      <div ref={setBox} className="tvx-device-search__field">
        <SearchInput
          ref={field}
          value={searchText}
          loading={isLoading}
          found={found}
          placeholder={inputPlaceholder}
          onChange={(text) => onPerformSearch(text, filters)}
        />
        <Button
          type="navigation"
          height="small"
          aria-label={translate('MANAGE.ADVANCED_SEARCH.OPEN')}
          title={translate('MANAGE.ADVANCED_SEARCH.OPEN')}
          aria-expanded={isFormOpen}
          selected={filters.length > 0}
          onClick={() => setFormOpen(!isFormOpen)}
        >
          <SvgIcon iconName="filter" />
        </Button>
      </div>
      <AnchoredLayer
        anchor={box}
        isOpen={isFormOpen}
        onClose={() => setFormOpen(false)}
        placement="bottom-start"
        distance={4}
      >
        <ManageAdvancedSearch
          entity={entity}
          filters={filters}
          onApply={(next) => {
            setFormOpen(false);
            search(next);
          }}
        />
      </AnchoredLayer>
      {filters.length > 0 && (
        <ul aria-label={translate('MANAGE.ADVANCED_SEARCH.APPLIED')}>
          {filters.map((filter) => (
            <li key={filter.name}>
              <SearchFieldTag
                filter={filter}
                onDelete={() => search(filters.filter(({ name }) => name !== filter.name))}
              />
            </li>
          ))}
          {filters.length > 1 && (
            <li>
              <Button type="navigation" height="small" onClick={() => search([])}>
                {translate('MANAGE.ADVANCED_SEARCH.REMOVE_ALL')}
              </Button>
            </li>
          )}
        </ul>
      )}
      {cutAfter !== undefined && (
        <p role="status">
          {translate('MANAGE.HAS_MORE', { count: cutAfter })}{' '}
          <Label isLink onClick={() => setFormOpen(true)}>
            {translate('MANAGE.ADVANCED_SEARCH.OPEN')}
          </Label>
        </p>
      )}
    </div>
  );
}
