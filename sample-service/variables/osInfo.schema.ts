/*
 * Adds `os_info` to the `Device` type. It is nullable as a whole while the system is locked, and
 * field by field where a system has no such reading.
 */
import type { SchemaPart } from '../search/schema';

export const schema: SchemaPart = {
  types: /* GraphQL */ `
    type OsInfo {
      name: String
      version: String
      build_number: String
    }

    extend type Device {
      os_info: OsInfo
    }
  `,
};
