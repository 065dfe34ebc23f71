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

beforeEach(() => {
  state = { orm: ormReducer(undefined, { type: '' }) } as RootState;
});

it('merges organizations with what is known of them, and finds those of an account', () => {
  dispatch(organizationActions.CREATE_ORGANIZATION({ id: 7, name: 'Old', userId: 1 }));
  const data = [
    { id: 9, name: 'Nine', licenceOwnerId: 1 },
    { id: 7, name: 'Seven', inventoryId: 1 },
  ];
  dispatch(organizationActions.CREATE_ORGANIZATIONS(data));
  const merged = { id: 7, name: 'Seven', userId: 1, inventoryId: 1 };
  expect(selectOrganizations(state, 7)).toEqual(merged);
  expect(selectOrganizations(state, [7, 8])).toEqual([merged]);
  expect(selectOwnedOrganizations(state, 1).map(({ id }) => id)).toEqual([9]);
});

it('counts on only from a number that is known', () => {
  dispatch(inventory.OFFLINE_COUNTER_CHANGED({ id: 1, by: 1 }));
  expect(selectInventoryOrganization(state, 1)).toBeNull();

  const counters = { totalOrganizationCount: 4, totalOrganizationWithSitesOfflineCount: 1 };
  dispatch(inventory.COUNTERS_LOADED({ id: 1, ...counters }));
  dispatch(inventory.OFFLINE_COUNTER_CHANGED({ id: 1, by: -1 }));
  expect(selectInventoryOrganization(state, 1)).toMatchObject({
    totalOrganizationWithSitesOfflineCount: 0,
  });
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
