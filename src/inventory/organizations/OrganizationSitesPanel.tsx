/*
 * Shows the sites linked to one organization in a side panel and lets a person add more or take
 * single ones out. The list comes from the store through a selector, so it follows the store and
 * needs no reading of its own. Adding goes through a popup opened on a layer. Each row holds its
 * own write for the removal, and after a removal the organization counters are asked for again.
 */
import { useSelector } from 'react-redux';
import { useWrite } from '@/api/useWrite';
import { StateLink } from '@/components/StateLink';
import { SidePanelFrame } from '@/components/sidePanel/SidePanelFrame';
import type { RootState } from '@/domain/core/store';
import { store } from '@/domain/core/store';
import type { AgentState } from '@/domain/sites/agentState';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { agentsThunks } from '@/domain/sites/agentsThunks';
import { siteReference } from '@/domain/sites/siteLabels';
import { isOnline } from '@/domain/sites/siteStatus';
import { Button } from '@/kit/Button';
import { ActionBadgeAdd } from '@/kit/cards/ActionBadgeAdd';
import { openLayer } from '@/kit/layers/openLayer';
import { Placeholder } from '@/kit/Placeholder';
import { SvgIcon } from '@/kit/SvgIcon';
import { StatusBadge } from '@/kit/status/StatusBadge';
import { VirtualRows } from '@/kit/table/VirtualRows';
import { AssociateSitesPopup } from './AssociateSitesPopup';
import { organizationCounters } from './organizationQueries';
import { translate } from './organizations.texts';
import { useShownOrganization } from './useShownOrganization';
import './OrganizationSitesPanel.css';

interface OrganizationSitesPanelProps {
  organizationId: number;
  onClose: () => void;
}

/**
 * Given to VirtualRows as the height of each row, whatever the site.
 */
const ROW_HEIGHT = 60;

/** The sites of an organization: each can be opened, or taken out. */
export function OrganizationSitesPanel({ organizationId, onClose }: OrganizationSitesPanelProps) {
  // Both hooks stand before the early return, because React needs the same hooks in the same order
  // on every render.
  const organization = useShownOrganization(organizationId, onClose);
  const sites = useSelector((state: RootState) =>
    agentsSelectors.selectAllByOrganizationId(state, organizationId),
  );
  // Without an organization nothing is drawn, and the name below can be read without a check.
  if (!organization) return null;
  // Used twice: as the heading of the panel and as the accessible name of the list.
  const title = translate('INVENTORY_DASHBOARD.ORGANIZATIONS.TOTAL_SITES_SIDE_PANEL.TITLE', {
    organizationName: organization.name,
  });
  return (
    <SidePanelFrame title={title} onClose={onClose} isFlush>
      <div className="tvx-organization-sites">
        <ActionBadgeAdd py="sm" onClick={() => openLayer(AssociateSitesPopup, { organization })}>
          {translate(
            'INVENTORY_DASHBOARD.ORGANIZATIONS.TOTAL_SITES_SIDE_PANEL.ADD_SITES_ORGANIZATION',
          )}
        </ActionBadgeAdd>
        {sites.length === 0 && (
          <Placeholder
            iconName="site-explorer"
            title={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.TOTAL_SITES_SIDE_PANEL.NO_SITES')}
          />
        )}
        <VirtualRows
          aria-label={title}
          rows={sites}
          question={String(organizationId)}
          keyOf={({ id }) => id}
          heightOf={() => ROW_HEIGHT}
        >
          {(site) => <OrganizationSiteRow site={site} organizationId={organizationId} />}
        </VirtualRows>
      </div>
    </SidePanelFrame>
  );
}

/**
 * A component of its own, so that each row has its own useWrite state. A hook could not be called
 * inside the row callback, and with one shared state all the buttons would show as busy at once.
 */
function OrganizationSiteRow({
  site,
  organizationId,
}: {
  site: AgentState;
  organizationId: number;
}) {
  const agentId = site.id;
  // Taking a site out can change how many organizations have offline sites: one whose single
  // offline site leaves no longer belongs to that count. Hence the counters are renewed along with
  // the write.
  const removal = useWrite(
    () => store.dispatch(agentsThunks.unlinkFromOrganization({ organizationId, agentId })),
    {
      failed: 'INVENTORY_DASHBOARD.ORGANIZATIONS.TOTAL_SITES_SIDE_PANEL.NOT_REMOVED',
      renews: [organizationCounters],
    },
  );
  // The button holds nothing but an icon, so its label carries the site's name. Without it the
  // buttons of different rows would sound alike to a screen reader.
  return (
    <div className="tvx-organization-site">
      <StatusBadge isOnline={isOnline(site.status)} lastStatusChange={site.status.lastChange} />
      <div>
        <StateLink to="app.agent" params={{ agentId }} title={site.displayName}>
          {site.displayName}
        </StateLink>
        <small>{siteReference(site)}</small>
      </div>
      <Button
        type="navigation"
        height="small"
        loading={removal.isBusy}
        aria-label={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.TOTAL_SITES_SIDE_PANEL.REMOVE', {
          name: site.displayName,
        })}
        onClick={() => void removal.run()}
      >
        <SvgIcon iconName="close" size={1} />
      </Button>
    </div>
  );
}
