/*
 * Gives each device in the search schema a list of documentation pages, each with its address and
 * the system that holds it.
 */
import type { SchemaPart } from '../search/schema';

export const schema: SchemaPart = {
  types: /* GraphQL */ `
    type DocumentationSystem {
      name: String
    }

    "What a documentation system tells about a device"
    type DocumentationPage {
      asset_url: String
      integration: DocumentationSystem
    }

    extend type Device {
      documentation_system: [DocumentationPage]
    }
  `,
};
