/*
 * Joins each device column's rule, which speaks to the service, to its place in the table: id,
 * width, sorting, filter and plain value. `deviceQueries` passes the same list on when it builds
 * the variables of a search and the rules of the tiles, so a change here also reaches the
 * requests. Cells of their own are found by `id` in `deviceCells`.
 */
import type { SearchedDevice } from '@/requests/devices/searchedDevice';
import { translate } from '../columns.texts';
import { type SearchColumn, withRule } from '../searchColumn';
import { sharedAlertsColumn } from '../sharedAlertsColumn';
import {
  deviceSiteFilter,
  deviceTypeFilter,
  sensorsFilter,
  setupIntegrationsFilter,
} from './deviceColumnFilters';
import { listedStatus } from './deviceFacts';
import {
  AVAILABLE_INTEGRATIONS,
  deviceAddressRule,
  deviceAlertsRule,
  deviceNameRule,
  deviceSiteRule,
  deviceStatusRule,
  deviceTypeRule,
  importanceRule,
  locationRule,
  makeRule,
  serialRule,
  setupRule,
} from './deviceRules';
import { sensorsRule } from './sensorsRule';

/** Those that the device has, as people know them. */
const integrationsOf = ({ setup_integrations }: SearchedDevice): string[] =>
  AVAILABLE_INTEGRATIONS.filter(({ id }) =>
    setup_integrations?.some(({ type }) => type === id),
  ).map(({ label }) => label);

/**
 * Drops null, undefined and empty texts: a vendor "Cisco" with a null model gives ["Cisco"].
 */
const present = (...texts: (string | null | undefined)[]) =>
  texts.filter((text): text is string => Boolean(text));

export const deviceColumns: SearchColumn<SearchedDevice>[] = [
  withRule(deviceNameRule, {
    id: 'name',
    value: ({ name }) => name,
    pinned: 'left',
    width: 270,
  }),
  withRule(deviceSiteRule, {
    id: 'agentName',
    filter: deviceSiteFilter,
    sortFields: ['agent_name'],
    value: (device) => device.agent_name,
    width: 180,
  }),
  withRule(deviceStatusRule, {
    id: 'status',
    // By the time since it changed, as the cell tells it.
    sortFields: ['-last_status_change'],
    // Called without `heard`, so the status comes from the record as the list delivered it.
    value: (device) => listedStatus(device).word,
    width: 175,
  }),
  withRule(deviceAddressRule, {
    id: 'ipMAC',
    sortFields: ['primary_ip_address'],
    // The IP addresses come first and the hardware address last; a missing list of addresses
    // counts as empty.
    value: ({ ip_addresses, hw_address }) => present(...(ip_addresses ?? []), hw_address),
    width: 220,
  }),
  withRule(setupRule, {
    id: 'setup_integrations',
    filter: setupIntegrationsFilter,
    sort: false,
    value: integrationsOf,
    width: 220,
  }),
  withRule(sensorsRule, {
    id: 'sensors',
    filter: sensorsFilter,
    sortFields: ['counters.sensor_total'],
    // A count of 0 becomes null, so a device without sensors has no value instead of a zero.
    value: ({ counters }) => counters?.sensor_total || null,
    width: 190,
  }),
  withRule(deviceAlertsRule, sharedAlertsColumn),
  withRule(deviceTypeRule, {
    id: 'deviceType',
    filter: deviceTypeFilter,
    sortFields: ['type.label'],
    value: ({ type }) => type?.label,
    width: 160,
  }),
  withRule(importanceRule, {
    id: 'importance',
    // Whatever isn't "VITAL" reads as having no tags, a missing value and the service's "FLOATING"
    // included.
    value: ({ importance }) => translate(importance === 'VITAL' ? 'IMPORTANT' : 'NO_TAGS'),
    width: 140,
  }),
  withRule(makeRule, {
    id: 'makeModel',
    sortFields: makeRule.ruleFields,
    // Sorting borrows the fields of `makeRule`, so changing the fields of that rule changes the
    // sort as well; location and serial work the same way.
    value: ({ vendor, model }) => present(vendor, model),
    width: 200,
  }),
  withRule(locationRule, {
    id: 'locationZone',
    sortFields: locationRule.ruleFields,
    value: ({ details }) => present(details?.room, details?.zone),
    width: 180,
  }),
  withRule(serialRule, {
    id: 'serial',
    sortFields: serialRule.ruleFields,
    value: ({ details }) => details?.serial,
    width: 150,
  }),
];
