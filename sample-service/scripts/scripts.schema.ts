/*
 * Declares for search queries which scripts a device has, in the shape that deviceFields returns.
 */
import type { SchemaPart } from '../search/schema';

export const schema: SchemaPart = {
  types: /* GraphQL */ `
    type ScriptOnDevice {
      id: Int
      custom_driver: ScriptName
    }

    type ScriptName {
      id: Int
      name: String
    }

    extend type Device {
      custom_driver_association: [ScriptOnDevice]
    }
  `,
};
