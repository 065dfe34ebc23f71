import { translate } from '@/platform/texts';
import { Button } from '../Button';
import { Placeholder } from '../Placeholder';

/** In place of a table whose rows could not be read. */
export function FailedTable({ onTryAgain }: { onTryAgain: (() => void) | undefined }) {
  return (
    <Placeholder role="alert" iconName="alert" title={translate('TABLE.FAILED')}>
      {onTryAgain && <Button onClick={onTryAgain}>{translate('TABLE.TRY_AGAIN')}</Button>}
    </Placeholder>
  );
}

/** Below the titles and filters, which stay. */
export function NothingLeft({ filterCount }: { filterCount: number }) {
  return (
    <Placeholder
      iconName="search"
      className="tvx-table-face"
      title={translate('MONITORING_DASHBOARDS.WIDGETS.FILTERS_WITH_NO_RESULTS', {
        appliedFilters: filterCount,
      })}
      hint={translate('TABLE.FILTERS_STAY')}
    />
  );
}
