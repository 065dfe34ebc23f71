import { actingUser } from '@/api/actingUser';
import { tvxResource } from '@/api/tvxResource';

export const SYNC_TO_DOC_SYSTEM = 'TARVEX_2_DOC_SYSTEM';
export const SYNC_TO_TARVEX = 'DOC_SYSTEM_2_TARVEX';
/** Each field in the direction that its mapping has. */
export const USER = 'USER';

export type FieldDirection = typeof SYNC_TO_DOC_SYSTEM | typeof SYNC_TO_TARVEX;
export type SyncDirection = FieldDirection | typeof USER;

const ofSite = 'user/:user_id/documentation-system/:system/agent/:agent_id/organization/sync';
const sync = tvxResource(ofSite, { defaults: actingUser });
const automaticSync = tvxResource(`${ofSite}/auto`, { defaults: actingUser });

export const documentationSystemAgentOrganizationSyncHandler = {
  /** Begins a sync; how it went stands in the links of the sites. */
  synchronize: (system: string, agent_id: number, sync_direction: SyncDirection) =>
    sync.post({ system, agent_id }, { sync_direction }),
};

export const externalIntegrationAgentSyncAutoHandler = {
  getSyncAuto: (system: string, agent_id: number) =>
    automaticSync.get<{ enabled: boolean }>({ system, agent_id }),
  setSyncAuto: (system: string, agent_id: number, enabled: boolean) =>
    automaticSync.put({ system, agent_id }, { enabled }),
};
