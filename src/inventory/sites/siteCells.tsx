import '../columns.texts';
import type { ReactNode } from 'react';
import { StateLink } from '@/components/StateLink';
import { Badge } from '@/kit/Badge';
import { MultiBadgeCell } from '@/kit/table/cells/MultiBadgeCell';
import { StatusCell } from '@/kit/table/cells/StatusCell';
import { fromNow } from '@/platform/dates';
import { useLive } from '@/platform/live';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { LeadingCell } from '../cells/LeadingCell';
import { translate } from '../inventory.texts';
import type { ListedSite } from '../listedRows';
import { capitalize } from '../rules/typedRule';
import { trackItemClick } from '../tracking';
import { SiteAlertsCell } from './SiteAlertsCell';
import { SiteOrganizationCell } from './SiteOrganizationCell';
import { findingsOf, networksOf } from './siteCounts';
import './siteCells.css';

interface SiteCellProps {
  site: SearchedSite;
}

export const isOnline = ({ status }: Pick<ListedSite, 'status'>) => status.value === 'ONLINE';

/** How the table of sites draws its columns; those that are missing show their text. */
export const siteCells: Readonly<Record<string, (site: SearchedSite) => ReactNode>> = {
  display_name: (site) => <SiteNameCell site={site} />,
  status: (site) => <SiteStatusCell site={site} />,
  importantDevicesOffline: (site) => <SiteImportantOfflineCell site={site} />,
  securityIssues: (site) => <SiteSecurityIssuesCell site={site} />,
  networkInterfaces: (site) => <SiteNetworksCell site={site} />,
  alertsProfiles: (site) => <SiteAlertsCell site={site} />,
  'organization.name': (site) => <SiteOrganizationCell site={site} />,
};

const SiteNameCell = ({ site: { id, display_name } }: { site: ListedSite }) => (
  <StateLink
    to="app.agent"
    params={{ agentId: id }}
    className="tvx-site-name"
    onFollow={trackItemClick}
  >
    {display_name}
  </StateLink>
);

/** "Offline 42 mins" grows older without any news. */
function SiteStatusCell({ site }: { site: ListedSite }) {
  const { value, last_change } = site.status;
  const since = useLive(() => fromNow(last_change, { withoutSuffix: true }));
  return (
    <StatusCell
      isOnline={isOnline(site)}
      label={[capitalize(value), since].filter(Boolean).join(' ')}
    />
  );
}

function SiteImportantOfflineCell({ site: { id, counters } }: SiteCellProps) {
  const offline = counters?.important_devices_offline ?? 0;
  return (
    <LeadingCell
      to="app.agent.devices"
      params={{ agentId: id, display_vital: true, display_offline: offline > 0 }}
      buttonText={translate('VIEW_DETAILS')}
    >
      <span>
        {offline > 0 ? <b className="tvx-some-offline">{offline}</b> : offline}
        {` of ${counters?.important_devices ?? 0}`}
      </span>
    </LeadingCell>
  );
}

/** Everything of an offline site is grey but its status. */
function SiteSecurityIssuesCell({ site }: SiteCellProps) {
  return (
    <LeadingCell
      to="app.agent.security"
      params={{ agentId: site.id }}
      buttonText={translate('INVENTORY_DASHBOARD.SITES.REVIEW')}
    >
      <MultiBadgeCell
        items={findingsOf(site)}
        BadgeProps={{ variant: isOnline(site) ? 'negative' : 'neutral' }}
        noItemsNode={<span>{translate('INVENTORY_DASHBOARD.SITES.NO_ISSUES')}</span>}
      />
    </LeadingCell>
  );
}

const SiteNetworksCell = ({ site }: SiteCellProps) => (
  <MultiBadgeCell
    items={networksOf(site)}
    showNotice={Boolean(site.network_interfaces?.partially_scanned)}
    noticeTooltip={translate('COLUMN_DEFINITIONS.AGENT.NETWORK_INTERFACES.WITH_ISSUES')}
  />
);

/** Beside the name of the site in a panel. */
export const SiteStatusBadge = ({ site }: { site: ListedSite }) => (
  <Badge
    variant={isOnline(site) ? 'success' : 'negative'}
    iconName={isOnline(site) ? 'online' : 'offline'}
  >
    {capitalize(site.status.value)}
  </Badge>
);
