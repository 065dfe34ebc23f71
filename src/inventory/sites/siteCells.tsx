/*
 * Maps column ids to the components that draw them. SitesTab looks up each declared column here by
 * its id, so a key has to match the id in siteColumns or plainSiteColumns exactly, dots included.
 * Most entries hand the whole site to a component; two build a cell of two lines from single
 * fields, and the one for networks also passes a callback that patches the known rows.
 */
import type { ReactNode } from 'react';
import { TwoLineCell } from '@/kit/table/cells/TwoLineCell';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { SiteSoftwareIntegrationsCell } from '../integrations/SiteSoftwareIntegrationsCell';
import { SiteNetworkInterfacesCell } from '../networks/SiteNetworkInterfacesCell';
import { SiteAlertsCell } from './SiteAlertsCell';
import { SiteImportantOfflineDevicesCell, SiteOnlineDevicesCell } from './SiteDevicesCells';
import { SiteNameCell } from './SiteNameCell';
import { SiteOrganizationCell } from './SiteOrganizationCell';
import { SitePlatformIconCell } from './SitePlatformIconCell';
import { SiteSecurityIssuesCell } from './SiteSecurityIssuesCell';
import { SiteStatusCell } from './SiteStatusCell';
import { changeSites } from './siteQueries';

/** How the table of sites draws its columns; those that are missing show their text. */
export const siteCells: Readonly<Record<string, (site: SearchedSite) => ReactNode>> = {
  display_name: (site) => <SiteNameCell site={site} />,
  status: (site) => <SiteStatusCell site={site} />,
  importantDevicesOffline: (site) => <SiteImportantOfflineDevicesCell site={site} />,
  securityIssues: (site) => <SiteSecurityIssuesCell site={site} />,
  networkInterfaces: (site) => (
    <SiteNetworkInterfacesCell site={site} onSilenced={() => silence(site.id)} />
  ),
  softwareIntegrations: (site) => <SiteSoftwareIntegrationsCell site={site} />,
  // Turns null into undefined for both lines, and copes with a site that has no installation_info.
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

/**
 * Marks the alert as silent in the rows already known and sends no request itself. changeSites
 * merges just the top level of a site, so network_interfaces is rebuilt from its old fields;
 * without the spread partially_scanned would be lost from the row.
 */
const silence = (id: number) =>
  changeSites([id], ({ network_interfaces }) => ({
    network_interfaces: { ...network_interfaces, big_networks_alert: 'SILENT' },
  }));
