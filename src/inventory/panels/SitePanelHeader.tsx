import { StateLink } from '@/components/StateLink';
import { SquareSvgIcon } from '@/kit/cards/TintedIcon';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../inventory.texts';
import type { ListedSite } from '../listedRows';
import { SiteStatusBadge } from '../sites/siteCells';
import './EntityPanelHeader.css';

interface SitePanelHeaderProps {
  site: ListedSite & { ip_address?: string | null };
}

/** Which site a panel beside a table is about, with the way to it. */
export const SitePanelHeader = ({ site }: SitePanelHeaderProps) => (
  <header className="tvx-entity-header">
    <SquareSvgIcon iconName="site-explorer" color="dark-blue" />
    <div>
      <h3 className="tvx-text-ellipsis">{site.display_name}</h3>
      {site.ip_address && <small>{site.ip_address}</small>}
    </div>
    <SiteStatusBadge site={site} />
    <StateLink to="app.agent" params={{ agentId: site.id }}>
      <SvgIcon iconName="arrow-right" size={2} aria-label={translate('SITE_ACTIONS.OPEN_SITE')} />
    </StateLink>
  </header>
);
