/*
 * Tells which documentation systems can be connected, what each asks for, and how fields are
 * mapped at first. The keys of one table give both the SystemName type and the list of names, so
 * the two can't drift apart.
 */
import { isText } from '../core/changes';

/** What each system wants to know of the account that it is connected with. The last one is the secret. */
export const DOCUMENTATION_SYSTEMS = {
  itglue: { api_key: isText },
  'connectwise-doc': {
    company_id: isText,
    base_url: isText,
    public_key: isText,
    private_key: isText,
  },
  'syncromsp-doc': { base_url: isText, bearer_token: isText },
} as const;

export type SystemName = keyof typeof DOCUMENTATION_SYSTEMS;
export const SYSTEM_NAMES = Object.keys(DOCUMENTATION_SYSTEMS) as SystemName[];

/** Syncro knows customers, but not where they are. */
export const LOCATIONS = ['Head office', 'Annex', 'Warehouse'];

type SyncDirection = 'TARVEX_2_DOC_SYSTEM' | 'DOC_SYSTEM_2_TARVEX';

/**
 * The direction counts only in a sync ordered as USER, while a mapping that is not enabled is left
 * out of every sync.
 */
export interface FieldMapping {
  tarvex_field: string;
  documentation_system_field: string;
  enabled: boolean;
  sync_direction: SyncDirection;
}

/**
 * Our field may appear twice, as name does, so it can't serve as a key.
 */
const FIELDS: readonly (readonly [ours: string, theirs: string, enabled: boolean])[] = [
  ['name', 'name', true],
  ['name', 'hostname', false],
  ['type', 'configuration_type_id', false],
  ['make', 'manufacturer', true],
  ['model', 'model', true],
  ['room', 'location_notes', true],
  ['user_serial', 'serial_number', true],
  ['hw_address', 'mac_address', true],
  ['primary_ip', 'primary_ip', true],
  ['notes', 'notes', false],
  ['status', 'status', true],
];

/**
 * Makes new objects at each call, so switching a mapping in one system leaves the others alone.
 */
export const createFieldMappings = (): FieldMapping[] =>
  FIELDS.map(([tarvex_field, documentation_system_field, enabled]) => ({
    tarvex_field,
    documentation_system_field,
    enabled,
    sync_direction: tarvex_field === 'user_serial' ? 'DOC_SYSTEM_2_TARVEX' : 'TARVEX_2_DOC_SYSTEM',
  }));
