import { createSelector, type EntityState } from '@reduxjs/toolkit';
import type { RootState } from '../core/store';
import type { OrmState } from './ormReducer';

interface TableSelector<Row> {
  (state: RootState): Row[];
  (state: RootState, id: number): Row | null;
}

/** Every row of a table, or the one with an id. */
function selectorOf<Row>(tableIn: (orm: OrmState) => EntityState<Row, number>): TableSelector<Row> {
  const selectAll = createSelector(
    (state: RootState) => tableIn(state.orm),
    ({ ids, entities }) => ids.map((id) => entities[id] as Row),
  );
  const select = (state: RootState, id?: number) =>
    id === undefined ? selectAll(state) : (tableIn(state.orm).entities[id] ?? null);
  return select as TableSelector<Row>;
}

export const selectInventoryOrganization = selectorOf((orm) => orm.InventoryOrganization);
export const selectOrganizations = selectorOf((orm) => orm.Organization);
const selectContacts = selectorOf((orm) => orm.Contact);
export const selectTcpService = selectorOf((orm) => orm.TcpService);
export const selectInactiveAgent = selectorOf((orm) => orm.InactiveAgent);
export const selectCollaborationRequest = selectorOf((orm) => orm.CollaborationRequest);

export const selectInactiveAgentCount = ({ orm }: RootState): number =>
  orm.InactiveAgent.ids.length;
export const selectCollaborationRequestCount = ({ orm }: RootState): number =>
  orm.CollaborationRequest.ids.length;

const second = (_state: RootState, id: number | undefined) => id;

export const selectOwnedOrganizations = createSelector(
  [(state: RootState) => selectOrganizations(state), second],
  (organizations, ownerId) =>
    organizations.filter(({ licenceOwnerId }) => licenceOwnerId === ownerId),
);

export const selectContactsByOrganizationId = createSelector(
  [(state: RootState) => selectContacts(state), second],
  (contacts, id) => contacts.filter(({ organizationId }) => organizationId === id),
);
