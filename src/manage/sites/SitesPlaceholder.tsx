import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { LoadingBox } from '@/kit/LoadingBox';
import { Placeholder } from '@/kit/Placeholder';
import { SearchFirst } from '../SearchFirst';
import { translate } from './sites.texts';
import type { useSiteSearch } from './useSiteSearch';

/** Stands in for the rows, and says what a person can do about it. */
export function SitesPlaceholder({
  sites,
  isEnough,
  isLoading,
  hasFailed,
  searchAgain,
}: ReturnType<typeof useSiteSearch>) {
  if (hasFailed) return <ErrorPlaceholder show onTryAgainClickCallback={searchAgain} />;
  if (isLoading) {
    const text = translate('MANAGE.SITES.LOADING');
    return <LoadingBox loading width="100%" center="both" bottomText={text} />;
  }
  if (!isEnough) return <SearchFirst />;
  // Without any sites the search itself matched nothing; with some, they were found but the
  // filters left none to list.
  const reason = sites.length === 0 ? 'NO_MATCH' : 'NONE';
  return (
    <Placeholder
      role="status"
      iconName="search"
      title={translate(`MANAGE.SITES.${reason}`)}
      hint={translate(`MANAGE.SITES.${reason}_HINT`)}
    />
  );
}
