import '../columns.texts';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { StateLink } from '@/components/StateLink';
import type { RootState } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { getPlatformIcon } from '@/domain/sites/getPlatformIcon';
import { Box } from '@/kit/Box';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { MultiBadgeCell } from '@/kit/table/cells/MultiBadgeCell';
import { StatusCell } from '@/kit/table/cells/StatusCell';
import { TwoLineCell } from '@/kit/table/cells/TwoLineCell';
import { fromNow } from '@/platform/dates';
import { useLive } from '@/platform/live';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { platformLabel } from '@/sites/platformLabel';
import { LeadingCell } from '../cells/LeadingCell';
import { SiteSoftwareIntegrationsCell } from '../integrations/SiteSoftwareIntegrationsCell';
import { translate } from '../inventory.texts';
import type { ListedSite } from '../listedRows';
import { SiteNetworkInterfacesCell } from '../networks/SiteNetworkInterfacesCell';
import { capitalize } from '../rules/typedRule';
import { trackItemClick } from '../tracking';
import { SiteAlertsCell } from './SiteAlertsCell';
import { SiteOrganizationCell } from './SiteOrganizationCell';
import { findingsOf } from './siteCounts';
import { changeSites } from './siteQueries';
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
  networkInterfaces: (site) => (
    <SiteNetworkInterfacesCell site={site} onSilenced={() => silence(site.id)} />
  ),
  softwareIntegrations: (site) => <SiteSoftwareIntegrationsCell site={site} />,
  customerIDEmail: ({ installation_info: info }) => (
    <TwoLineCell primary={info?.customer_id ?? undefined} secondary={info?.email ?? undefined} />
  ),
  ipMAC: ({ ip_address, hw_address }) => (
    <TwoLineCell primary={ip_address ?? undefined} secondary={hw_address ?? undefined} />
  ),
  alertsProfiles: (site) => <SiteAlertsCell site={site} />,
  'counters.devices_online': (site) => <SiteOnlineDevicesCell site={site} />,
  platform: (site) => <SitePlatformIconCell site={site} />,
  'organization.name': (site) => <SiteOrganizationCell site={site} />,
};

const silence = (id: number) =>
  changeSites([id], ({ network_interfaces }) => ({
    network_interfaces: { ...network_interfaces, big_networks_alert: 'SILENT' },
  }));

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

const SiteOnlineDevicesCell = ({ site: { id, counters } }: SiteCellProps) => (
  <LeadingCell
    to="app.agent.devices"
    params={{ agentId: id, display_online: true }}
    buttonText={translate('VIEW_DETAILS')}
  >
    {counters?.devices_online ?? 0}
  </LeadingCell>
);

/** What the collector runs on. */
function SitePlatformIconCell({ site: { id, platform } }: SiteCellProps) {
  const isTarvexBox = useSelector((state: RootState) =>
    agentsSelectors.selectIsTarvexBoxById(state, id),
  );
  const text = platformLabel(platform, Boolean(isTarvexBox));
  return (
    <Box center="vertically" title={text}>
      <SvgIcon
        iconName={getPlatformIcon({ platform, isTarvexBox }) as IconName}
        size={2}
        aria-label={text}
      />
    </Box>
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
