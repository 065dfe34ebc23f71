import { StateLink } from '@/components/StateLink';
import { useNewWindow } from '@/kit/layers/useNewWindow';
import type { ListedSite } from '../listedRows';
import { trackItemClick } from '../tracking';
import './siteCells.css';

/** Leads to the site, but not out of a window of its own: the main one would leave its screen, unseen. */
export function SiteNameCell({ site: { id, display_name } }: { site: ListedSite }) {
  const { isOpen: isInOwnWindow } = useNewWindow();
  const props = { className: 'tvx-site-name', 'data-testid': 'agentNameStatus' };
  if (isInOwnWindow) return <span {...props}>{display_name}</span>;
  return (
    <StateLink {...props} to="app.agent" params={{ agentId: id }} onFollow={trackItemClick}>
      {display_name}
    </StateLink>
  );
}
