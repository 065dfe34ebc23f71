import type { ReactNode } from 'react';
import { Button } from '../Button';
import { LoadingBox } from '../LoadingBox';
import { Placeholder } from '../Placeholder';
import { facePart } from './gridParts';
import { translate } from './table.texts';

interface TableFaceProps {
  /** Absent until the first answer is there. */
  data: readonly object[] | undefined;
  hasFailed?: boolean | undefined;
  onTryAgain?: (() => void) | undefined;
  /** Told when there is nothing to filter. */
  empty?: ReactNode;
  notFound?: ReactNode;
  isServed?: boolean | undefined;
  filterCount: number;
}

/** In place of the rows: titles, filters and what stands above them are still of use. */
export function TableFace(props: TableFaceProps) {
  return (
    <div {...facePart.row} className="tvx-table-face">
      <div {...facePart.cell}>{faceOf(props)}</div>
    </div>
  );
}

function faceOf({
  data,
  hasFailed,
  onTryAgain,
  empty,
  notFound,
  isServed,
  filterCount,
}: TableFaceProps) {
  if (!data && hasFailed) {
    return (
      <Placeholder role="alert" iconName="alert" title={translate('TABLE.FAILED')}>
        {onTryAgain && <Button onClick={onTryAgain}>{translate('TABLE.TRY_AGAIN')}</Button>}
      </Placeholder>
    );
  }
  if (!data) return <LoadingBox loading bottomText={translate('TABLE.LOADING')} />;
  // The service may have rows again for other filters.
  if (data.length === 0 && !(isServed && filterCount > 0))
    return empty ?? <Placeholder iconName="generic" title={translate('TABLE.EMPTY')} />;
  if (notFound) return notFound;
  return (
    <Placeholder
      iconName="search"
      title={translate('MONITORING_DASHBOARDS.WIDGETS.FILTERS_WITH_NO_RESULTS', {
        appliedFilters: filterCount,
      })}
      hint={translate('TABLE.FILTERS_STAY')}
    />
  );
}
