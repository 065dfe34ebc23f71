/*
 * Declares the columns of the organizations table: how each is titled, sorted, filtered and turned
 * into a value. Sorting and filtering use the field names of the service, while the values come
 * from the organization or from the site counts in the store. What is typed or chosen in a filter
 * becomes a search rule through toRule.
 */
import type { ServedColumn } from '@/components/table/ServedTable';
import { store } from '@/domain/core/store';
import type { Organization } from '@/domain/organizations/organizationTable';
import { selectSiteCounts } from '@/domain/organizations/selectSiteCounts';
import type { Condition } from '@/requests/search/condition';
import { some } from '../rules/countRule';
import { translate } from './organizations.texts';

/**
 * One field for both sorting and filtering by offline sites.
 */
const OFFLINE = 'counters.agents_offline';
export const withSitesOffline: Condition = some(OFFLINE);

/** The service keeps names for its searches in capitals. */
const inCapitals = (field: string) => (value: unknown) =>
  typeof value === 'string' && value.trim()
    ? [[{ field, values: [value.trim().toUpperCase()] }]]
    : [];

/**
 * For the text filters, " alpine " becomes a rule with the value "ALPINE", and a blank text gives
 * an empty list, so it restricts nothing.
 */
export const organizationColumns: ServedColumn<Organization>[] = [
  {
    id: 'organizationName',
    title: translate('INVENTORY_DASHBOARD.ORGANIZATIONS.NAME'),
    sortFields: ['name'],
    toRule: inCapitals('name'),
    value: ({ name }) => name,
    filter: 'text',
    pinned: 'left',
    width: 220,
    minWidth: 85,
    maxWidth: 400,
  },
  {
    id: 'totalSites',
    title: translate('INVENTORY_DASHBOARD.ORGANIZATIONS.TOTAL_SITES'),
    sortFields: ['counters.agents'],
    // Reads the store at the moment of the call and does not subscribe to it. The cell drawn for
    // this column follows the store by itself.
    value: ({ id }) => selectSiteCounts(store.getState(), id).total,
    isFigure: true,
    width: 140,
  },
  {
    id: 'sitesOffline',
    title: translate('INVENTORY_DASHBOARD.ORGANIZATIONS.OFFLINE_SITES'),
    sortFields: [OFFLINE],
    value: ({ id }) => selectSiteCounts(store.getState(), id).offline,
    // Only two choices exist, so anything but WITH_OFFLINE_SITES means none offline: a count of
    // exactly 0, passed as text.
    toRule: (value) =>
      value === 'WITH_OFFLINE_SITES' ? [[withSitesOffline]] : [[{ field: OFFLINE, values: ['0'] }]],
    filter: {
      choices: [
        {
          value: 'NO_OFFLINE_SITES',
          label: translate('INVENTORY_DASHBOARD.ORGANIZATIONS.NO_OFFLINE_SITES'),
        },
        {
          value: 'WITH_OFFLINE_SITES',
          label: translate('INVENTORY_DASHBOARD.ORGANIZATIONS.WITH_OFFLINE_SITES'),
        },
      ],
    },
    isFigure: true,
    width: 180,
  },
  {
    id: 'contacts',
    title: translate('INVENTORY_DASHBOARD.ORGANIZATIONS.CONTACTS'),
    sortFields: ['counters.contacts'],
    // Undefined as long as the organization carries no counters.
    value: ({ counters }) => counters?.contacts,
    isFigure: true,
    width: 140,
    minWidth: 65,
  },
  {
    id: 'id',
    title: translate('INVENTORY_DASHBOARD.ORGANIZATIONS.EXTERNAL_REFERENCE'),
    sortFields: ['external_reference'],
    toRule: inCapitals('external_reference'),
    // The column's id is "id", yet it shows the external reference, not the number that identifies
    // the organization.
    value: ({ externalReference }) => externalReference,
    filter: 'text',
    width: 235,
  },
];
