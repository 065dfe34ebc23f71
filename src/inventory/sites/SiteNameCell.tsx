import { StateLink } from '@/components/StateLink';
import type { ListedSite } from '../listedRows';
import { trackItemClick } from '../tracking';
import './siteCells.css';

/** Leads to the site. */
export const SiteNameCell = ({ site: { id, display_name } }: { site: ListedSite }) => (
  <StateLink
    to="app.agent"
    params={{ agentId: id }}
    className="tvx-site-name"
    data-testid="agentNameStatus"
    onFollow={trackItemClick}
  >
    {display_name}
  </StateLink>
);
