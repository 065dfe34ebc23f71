import { createSelector, type EntityState } from '@reduxjs/toolkit';
import type { RootState } from '../core/store';
import type { OrmState } from './ormReducer';

interface TableSelector<Row> {
  (state: RootState): Row[];
  (state: RootState, id: number): Row | null;
  (state: RootState, ids: readonly number[]): Row[];
}

/** Every row of a table, the one with an id, or those with some ids. */
function selectorOf<Row>(tableIn: (orm: OrmState) => EntityState<Row, number>): TableSelector<Row> {
  const selectAll = createSelector(
    (state: RootState) => tableIn(state.orm),
    ({ ids, entities }) => ids.map((id) => entities[id] as Row),
  );
  const selectSome = createSelector(
    [(state: RootState) => tableIn(state.orm).entities, (_state, ids: readonly number[]) => ids],
    (entities, ids) => ids.flatMap((id) => entities[id] ?? []),
  );
  const select = (state: RootState, id?: number | readonly number[]) => {
    if (id === undefined) return selectAll(state);
    if (typeof id !== 'number') return selectSome(state, id);
    return tableIn(state.orm).entities[id] ?? null;
  };
  return select as TableSelector<Row>;
}

export const selectInventoryOrganization = selectorOf((orm) => orm.InventoryOrganization);
export const selectOrganizations = selectorOf((orm) => orm.Organization);
const selectContacts = selectorOf((orm) => orm.Contact);
export const selectUser = selectorOf((orm) => orm.User);
export const selectTcpService = selectorOf((orm) => orm.TcpService);
export const selectInactiveAgent = selectorOf((orm) => orm.InactiveAgent);
export const selectCollaborationRequest = selectorOf((orm) => orm.CollaborationRequest);
export const selectCollaborationRequestById = (state: RootState, id: number) =>
  selectCollaborationRequest(state, id);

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
