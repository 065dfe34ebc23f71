/*
 * Shows the count, a button that reverses the order and the menu of orders. It keeps no state:
 * each change goes to `onSort` as a whole new sort.
 */
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../sites.texts';
import { SortMenu } from './SortMenu';
import type { SortControls } from './sort';
import { useHasSites } from './useHasSites';
import './AgentsSortBar.css';

/** How many sites are listed, and in which order. */
export function AgentsSortBar({
  count,
  ...controls
}: SortControls & { count: number | undefined }) {
  const { sort, onSort } = controls;
  if (!useHasSites()) return null;
  // A count of 0 is still told; only undefined leaves the text out, while the status element
  // itself stays in place for the next count.
  return (
    <div className="tvx-sort-bar" data-testid="agentsSortBar">
      <span role="status">
        {count !== undefined && translate('SITES_EXPLORER.SITES_COUNT', { count })}
      </span>
      <Button
        type="navigation"
        aria-label={translate('SITES_EXPLORER.SORT')}
        title={translate('SITES_EXPLORER.SORT')}
        onClick={() => onSort({ ...sort, sortDesc: !sort.sortDesc })}
      >
        <SvgIcon iconName={sort.sortDesc ? 'sorting-za' : 'sorting-az'} />
      </Button>
      <SortMenu {...controls} />
    </div>
  );
}
