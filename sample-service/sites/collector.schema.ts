/*
 * Extends the GraphQL type Agent with a field that may be null.
 */
import type { SchemaPart } from '../search/schema';

export const schema: SchemaPart = {
  types: /* GraphQL */ `
    extend type Agent {
      is_tarvex_box: Boolean
    }
  `,
};
