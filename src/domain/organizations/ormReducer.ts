import { combineReducers } from '@reduxjs/toolkit';
import { contactTable } from './contactTable';
import { inventoryOrganizationTable } from './inventoryOrganizationTable';
import { collaborationRequestTable, inactiveAgentTable } from './notUsableAgentTables';
import { organizationTable } from './organizationTable';
import { tcpServiceTable } from './tcpServiceTable';
import { userTable } from './userTable';

declare module '../core/store' {
  interface RootState {
    orm: OrmState;
  }
}

export type OrmState = ReturnType<typeof ormReducer>;

/** Tables of records that refer to one another by id. */
export const ormReducer = combineReducers({
  InventoryOrganization: inventoryOrganizationTable.reducer,
  Organization: organizationTable.reducer,
  Contact: contactTable.reducer,
  TcpService: tcpServiceTable.reducer,
  User: userTable,
  InactiveAgent: inactiveAgentTable.reducer,
  CollaborationRequest: collaborationRequestTable.reducer,
});
