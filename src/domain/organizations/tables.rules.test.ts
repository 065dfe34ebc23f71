import { beforeEach, expect, it } from 'vitest';
import type { RootState } from '../core/store';
import { contactActions } from './contactTable';
import { inventoryOrganizationActions as inventory } from './inventoryOrganizationTable';
import { notUsableAgentActions } from './notUsableAgentTables';
import { organizationActions } from './organizationTable';
import { ormReducer } from './ormReducer';
import {
  selectCollaborationRequest,
  selectContactsByOrganizationId,
  selectInventoryOrganization,
  selectOrganizations,
  selectOwnedOrganizations,
} from './tableSelectors';

type Action = Parameters<typeof ormReducer>[1];

let state: RootState;
const dispatch = (action: Action) => {
  state = { ...state, orm: ormReducer(state.orm, action) };
};
const record = () => selectInventoryOrganization(state, 1);

beforeEach(() => {
  state = { orm: ormReducer(undefined, { type: '' }) } as RootState;
});

it('lists the organizations of a search and merges them with what is known of them', () => {
  dispatch(organizationActions.CREATE_ORGANIZATION({ id: 7, name: 'Old', userId: 1 }));
  dispatch(inventory.START_LOADING({ id: 1 }));
  expect(record()).toMatchObject({ loading: true, error: null });
  const data = [
    { id: 9, name: 'Nine', licenceOwnerId: 1 },
    { id: 7, name: 'Seven', inventoryId: 1 },
  ];
  dispatch(inventory.END_LOADING({ id: 1, data, currentSearchHits: 2 }));
  expect(record()).toMatchObject({ loading: false, currentPageOrganizationIds: [9, 7] });
  expect(record()?.fetchTimestamp).toBeGreaterThan(0);
  expect(selectOrganizations(state, 7)).toEqual({
    id: 7,
    name: 'Seven',
    userId: 1,
    inventoryId: 1,
  });
  expect(selectOwnedOrganizations(state, 1).map(({ id }) => id)).toEqual([9]);

  dispatch(inventory.END_LOADING({ id: 1, data: [], searchError: 'No answer' }));
  expect(record()).toMatchObject({ currentPageOrganizationIds: [], searchError: 'No answer' });
  expect(record()?.currentSearchHits).toBeUndefined();
  expect(selectOrganizations(state)).toHaveLength(2);
});

it('keeps the page in order when organizations come and go', () => {
  const data = [3, 4, 5].map((id) => ({ id }));
  dispatch(inventory.END_LOADING({ id: 1, data }));
  dispatch(inventory.ADD_ORGANIZATION_ON_TOP_OF_INVENTORY({ id: 1, organizationId: 6 }));
  dispatch(inventory.REMOVE_ORGANIZATION_ON_PAGE({ id: 1, organizationIds: [4, 99] }));
  expect(record()?.currentPageOrganizationIds).toEqual([6, 3, 5]);
});

it('counts on only from a number that is known', () => {
  dispatch(inventory.INCREASE_TOTAL_COUNTER({ id: 1 }));
  expect(record()).toBeNull();

  dispatch(inventory.START_COUNTERS_LOADING({ id: 1 }));
  dispatch(
    inventory.END_COUNTERS_LOADING({
      id: 1,
      totalOrganizationCount: 4,
      totalOrganizationWithSitesOfflineCount: 1,
    }),
  );
  dispatch(inventory.INCREASE_TOTAL_COUNTER({ id: 1 }));
  dispatch(inventory.OFFLINE_COUNTER_CHANGED({ id: 1, by: -1 }));
  expect(record()).toMatchObject({
    counterLoading: false,
    totalOrganizationCount: 5,
    totalOrganizationWithSitesOfflineCount: 0,
  });

  dispatch(inventory.END_COUNTERS_LOADING({ id: 1 }));
  dispatch(inventory.INCREASE_TOTAL_COUNTER({ id: 1 }));
  dispatch(inventory.OFFLINE_COUNTER_CHANGED({ id: 1, by: 1 }));
  expect(record()).toEqual({ id: 1, counterLoading: false });
});

it('drops the contacts of organizations that are gone', () => {
  dispatch(
    contactActions.CREATE_CONTACTS([
      { id: 1, organizationId: 7 },
      { id: 2, organizationId: 8 },
    ]),
  );
  dispatch(contactActions.CREATE_CONTACT({ id: 2, organizationId: 8, phone: '1' }));
  dispatch(contactActions.DELETE_ALL_CONTACTS_OF_ORGANIZATIONS([7]));
  expect(selectContactsByOrganizationId(state, 7)).toEqual([]);
  expect(selectContactsByOrganizationId(state, 8)).toEqual([
    { id: 2, organizationId: 8, phone: '1' },
  ]);
});

it('holds exactly the offers that the service still lists', () => {
  const offer = (id: number) => ({ id, display_name: `Site ${id}`, access_right: null });
  dispatch(notUsableAgentActions.COLLABORATION_REQUESTS_LOADED([offer(1), offer(2)]));
  dispatch(notUsableAgentActions.COLLABORATION_REQUESTS_LOADED([offer(2)]));
  expect(selectCollaborationRequest(state)).toEqual([
    { id: 2, displayName: 'Site 2', accessRight: null },
  ]);
});
