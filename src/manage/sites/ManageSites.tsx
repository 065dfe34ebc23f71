import { Placeholder } from '@/kit/Placeholder';
import { translate } from '../manage.texts';

/** Finds sites over the whole account, and changes many of them at once. */
export function ManageSites() {
  return (
    <Placeholder
      iconName="search"
      title={translate('MANAGE.SEARCH_FIRST')}
      hint={translate('MANAGE.SEARCH_FIRST_HINT')}
    />
  );
}
