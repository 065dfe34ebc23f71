/*
 * Declares the searchable columns of the table of sites, in the order in which they show. Each
 * pairs a rule, which knows how to filter, with the way to read, sort and size the column. The
 * kind of user decides whether the organization column exists and whether the last column is about
 * teams or licence owners. SitesTab adds the plain columns and the cells. Values are read from the
 * rows of searchedSites, so a field read here has to be asked for in its query.
 */
import { figure } from '@/platform/figures';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { translate } from '../columns.texts';
import { siteNameFilter } from '../filters/siteNameFilter';
import { softwareIntegrationsNames } from '../integrations/softwareIntegrations';
import { capitalize } from '../rules/typedRule';
import { type SearchColumn, withRule } from '../searchColumn';
import { sharedAlertsColumn } from '../sharedAlertsColumn';
import { securityIssuesRule } from './securityIssuesRule';
import {
  keeperFilter,
  securityIssuesFilter,
  softwareIntegrationsFilter,
} from './siteColumnFilters';
import { findingsOf, networksOf } from './siteCounts';
import {
  contractRule,
  customerRule,
  importantOfflineRule,
  integrationsRule,
  keeperRule,
  networksRule,
  organizationRule,
  ownerRule,
  siteAddressRule,
  siteAlertsRule,
  siteNameRule,
  siteStatusRule,
} from './siteRules';

/**
 * All flags may be missing and then count as false, so a call without arguments yields the
 * organization column and licence owners.
 */
interface KindOfUser {
  isSaffron?: boolean;
  isMinion?: boolean;
  isCorporate?: boolean;
}

/** Whoever has no organizations in the inventory finds none in its table of sites either. */
export const siteColumns = ({
  isSaffron = false,
  isMinion = false,
  isCorporate = false,
}: KindOfUser = {}): SearchColumn<SearchedSite>[] => [
  withRule(siteNameRule, {
    id: 'display_name',
    filter: siteNameFilter,
    value: (site) => site.display_name,
    pinned: 'left',
    width: 200,
  }),
  withRule(siteStatusRule, {
    id: 'status',
    // By the time since it changed, as the cell tells it.
    sortFields: ['-status.last_change'],
    // Read without a guard, unlike the counters: a row needs its status.
    value: ({ status }) => capitalize(status.value),
    width: 165,
  }),
  withRule(importantOfflineRule, {
    id: 'importantDevicesOffline',
    sortFields: ['counters.important_devices_offline'],
    // Missing counters count as 0, so the column has a number for each site.
    value: ({ counters }) => counters?.important_devices_offline ?? 0,
    // The value is the offline count alone, while the text sets it against the total: 2 offline
    // among 5 important devices passes "2" and "5", formatted by figure.
    text: ({ counters }) =>
      translate('COLUMN_DEFINITIONS.AGENT.IMPORTANT_DEVICES_OFFLINE.OF', {
        offline: figure(counters?.important_devices_offline ?? 0),
        total: figure(counters?.important_devices ?? 0),
      }),
    isFigure: true,
    width: 150,
  }),
  withRule(securityIssuesRule, {
    id: 'securityIssues',
    filter: securityIssuesFilter,
    sortFields: ['counters.security_issues.total'],
    value: findingsOf,
    // findingsOf gives an empty list when nothing was found; joined, that is an empty string,
    // which is falsy and so yields the text for no issues. Two kinds are joined with a comma.
    text: (site) => findingsOf(site).join(', ') || translate('INVENTORY_DASHBOARD.SITES.NO_ISSUES'),
    width: 190,
  }),
  withRule(networksRule, {
    id: 'networkInterfaces',
    sort: false,
    value: networksOf,
    width: 200,
  }),
  withRule(siteAlertsRule, sharedAlertsColumn),
  ...(isSaffron || isMinion
    ? []
    : [
        withRule<SearchedSite>(organizationRule, {
          id: 'organization.name',
          // Undefined for a site that belongs to no organization.
          value: ({ organization }) => organization?.name,
          width: 180,
        }),
      ]),
  withRule(keeperRule, {
    id: 'keeper.name',
    filter: keeperFilter,
    value: ({ keeper }) => keeper?.name,
    width: 180,
  }),
  withRule(integrationsRule, {
    id: 'softwareIntegrations',
    filter: softwareIntegrationsFilter,
    sortFields: ['counters.software_integrations'],
    // An integration without a name in the table shows its raw key. Sorting goes by how many there
    // are, not by these names.
    value: ({ software_integrations }) =>
      software_integrations?.map((name) => softwareIntegrationsNames[name] ?? name),
    width: 230,
  }),
  withRule(customerRule, {
    id: 'customerIDEmail',
    sortFields: customerRule.ruleFields,
    // A site with an email but no customer id yields a list of one, so no gap shows for the
    // missing part.
    value: ({ installation_info }) =>
      [installation_info?.customer_id, installation_info?.email].filter(
        (text) => text !== undefined,
      ),
    width: 220,
  }),
  withRule(contractRule, {
    id: 'installation_info.contract_id',
    value: ({ installation_info }) => installation_info?.contract_id,
    width: 130,
  }),
  withRule(siteAddressRule, {
    id: 'ipMAC',
    sortFields: siteAddressRule.ruleFields,
    value: ({ ip_address, hw_address }) =>
      [ip_address, hw_address].filter((text) => text !== undefined),
    width: 240,
  }),
  withRule(ownerRule(isCorporate), {
    id: 'teamLicenceOwner',
    sortFields: [isCorporate ? 'team.name' : 'licence.owner.name'],
    // Has to make the same choice as sortFields and ownerRule; otherwise the column would show one
    // name and sort or filter by another.
    value: ({ team, licence }) => (isCorporate ? team : licence?.owner)?.name,
    width: 200,
  }),
];
