import { useSelector } from 'react-redux';
import { StateLink } from '@/components/StateLink';
import type { RootState } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { SquareSvgIcon } from '@/kit/cards/TintedIcon';
import { SvgIcon } from '@/kit/SvgIcon';
import { StatusCell } from '@/kit/table/cells/StatusCell';
import { translate } from '../inventory.texts';
import type { ListedSite } from '../listedRows';
import { capitalize } from '../rules/typedRule';
import './EntityPanelHeader.css';

/** What a panel beside a table knows of its site from the start. */
export type PanelSite = ListedSite & { ip_address?: string | null };

/** Which site a panel beside a table is about, with the way to it. It stays open while the status changes. */
export function SitePanelHeader({ site }: { site: PanelSite }) {
  const known = useSelector(
    (state: RootState) => agentsSelectors.selectById(state, site.id)?.status.value,
  );
  const status = known ?? site.status.value;
  return (
    <header className="tvx-entity-header">
      <SquareSvgIcon iconName="site-explorer" color="dark-blue" />
      <div>
        <h3 className="tvx-text-ellipsis">{site.display_name}</h3>
        {site.ip_address && <small>{site.ip_address}</small>}
      </div>
      <StatusCell isOnline={status === 'ONLINE'} label={String(capitalize(status))} />
      <StateLink to="app.agent" params={{ agentId: site.id }}>
        <SvgIcon iconName="arrow-right" size={2} aria-label={translate('SITE_ACTIONS.OPEN_SITE')} />
      </StateLink>
    </header>
  );
}
