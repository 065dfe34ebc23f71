import { actingUser } from '@/api/actingUser';
import { tvxResource } from '@/api/tvxResource';
import type { FieldDirection } from './documentationSyncHandlers';

/** A field of our devices and what the documentation system calls it. */
export interface FieldMapping {
  tarvex_field: string;
  documentation_system_field: string;
  enabled: boolean;
  sync_direction: FieldDirection;
}

const mapping = tvxResource('user/:user_id/documentation-system/:system/field-mapping', {
  defaults: actingUser,
});

export const externalIntegrationFieldMappingHandler = {
  getFieldMapping: (system: string, lifetime?: AbortSignal) =>
    mapping.get<{ field_mappings?: FieldMapping[] | null }>({ system }, undefined, lifetime),
  setFieldMapping: (system: string, field: FieldMapping) => mapping.put({ system }, field),
};
