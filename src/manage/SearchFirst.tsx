import { Placeholder } from '@/kit/Placeholder';
import { translate } from './manage.texts';

/** Stands in for the rows until enough is entered to search for. */
export const SearchFirst = () => (
  <Placeholder
    iconName="search"
    title={translate('MANAGE.SEARCH_FIRST')}
    hint={translate('MANAGE.SEARCH_FIRST_HINT')}
  />
);
