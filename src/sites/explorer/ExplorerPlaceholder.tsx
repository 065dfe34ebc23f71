import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { Button } from '@/kit/Button';
import { LoadingBox } from '@/kit/LoadingBox';
import { Placeholder } from '@/kit/Placeholder';
import { NoSites } from '../list/NoSites';
import { translate } from '../sites.texts';

interface ExplorerPlaceholderProps {
  hasFailed: boolean;
  isOffline: boolean;
  isLoading: boolean;
  hasFilters: boolean;
  onTryAgain: () => void;
  onClearFilters: () => void;
}

/** Stands in for the rows, and says what a person can do about it. */
export function ExplorerPlaceholder({
  hasFailed,
  isOffline,
  isLoading,
  hasFilters,
  onTryAgain,
  onClearFilters,
}: ExplorerPlaceholderProps) {
  // Failure comes before loading because the explorer passes `isLoading` as long as it has no
  // sites: a first load that failed has both flags set, and would otherwise show the loading box.
  if (hasFailed && isOffline) {
    return (
      <Placeholder
        role="alert"
        iconName="no-network"
        title={translate('SITES.NO_NETWORK')}
        hint={translate('SITES.NO_NETWORK_HINT')}
      />
    );
  }
  if (hasFailed) return <ErrorPlaceholder show onTryAgainClickCallback={onTryAgain} />;
  if (isLoading)
    return <LoadingBox loading center="both" bottomText={translate('SITES.LOADING')} />;
  // From here on an answer has come and it was empty.
  if (hasFilters) {
    return (
      <Placeholder
        role="status"
        iconName="search"
        title={translate('SITES.NO_MATCH')}
        hint={translate('SITES.NO_MATCH_HINT')}
      >
        <Button onClick={onClearFilters}>{translate('SITES.CLEAR_FILTERS')}</Button>
      </Placeholder>
    );
  }
  return <NoSites />;
}
