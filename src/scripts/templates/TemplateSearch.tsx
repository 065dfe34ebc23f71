/*
 * Shows the search field for templates and an alert when a search has failed. It keeps no state:
 * the text goes to the search object that the owner passes in.
 */
import { SearchInput } from '@/kit/SearchInput';
import { translate } from '../scripts.texts';
import type { TemplateSearches } from './useTemplateSearch';

export const TemplateSearch = ({ search }: { search: TemplateSearches }) => (
  <>
    <SearchInput
      data-testid="templates-search"
      minimumChars={3}
      loading={search.isLoading}
      placeholder={translate('SCRIPTED_INTEGRATIONS.SEARCH_FOR')}
      onChange={search.setText}
    />
    {search.hasFailed && <small role="alert">{translate('SCRIPTS.SEARCH_FAILED')}</small>}
  </>
);
