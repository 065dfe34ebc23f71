/*
 * Offers organizations to GraphQL in two ways: a query by ids with a limit, and a search with
 * conditions, text, sorting and paging. Both start from organizationsOf, so naming the id of a
 * foreign organization yields nothing, and both leave the narrowing to select.
 */
import { named } from '../search/named';
import type { Asker, SchemaPart } from '../search/schema';
import { type Selection, select } from '../search/select';

export const schema: SchemaPart = {
  types: /* GraphQL */ `
    type Organization {
      id: Int!
      name: String
      external_reference: String
      creation_time: String
      licence_owner_id: Int
      details: OrganizationDetails
      counters: OrganizationCounters
      contacts: [Contact]
    }

    type OrganizationDetails {
      agents: [Int]
    }

    type OrganizationCounters {
      agents: Int
      agents_offline: Int
      contacts: Int
    }

    type Contact {
      id: Int!
      name: String
      email: String
      mobile_phone: String
      phone: String
    }

    type OrganizationList {
      data: [Organization]
      hits_count: Int
    }

    input OrganizationFilters {
      organization_ids: [Int]
    }

    input OrganizationSearchFilters {
      fields: [[Condition]]
      text_match: String
    }

    extend type Query {
      organizations(filters: OrganizationFilters, limit: Int): OrganizationList
    }

    extend type Search {
      organizations(
        filters: OrganizationSearchFilters
        sorting: [SortingFilter]
        from: Int
        size: Int
      ): OrganizationList
    }
  `,
  query: {
    // This query has no text to match, hence the empty list of searched fields; its limit is
    // passed on as size.
    organizations: (
      { filters, limit }: { filters?: { organization_ids?: number[] }; limit?: number },
      asker,
    ) =>
      select(
        organizationsOf(asker),
        { filters: named({ id: filters?.organization_ids }), size: limit },
        [],
      ),
  },
  search: {
    // The arguments of the search already have the shape of a Selection and go on unchanged.
    organizations: (selection: Selection, asker) =>
      select(organizationsOf(asker), selection, ['name', 'external_reference']),
  },
};

/**
 * Reads only the owner, since details and counters are getters that go through all sites each
 * time.
 */
const organizationsOf = ({ world, user }: Asker) =>
  [...world.records.organizations.values()].filter(
    ({ licence_owner_id }) => licence_owner_id === user.employer_id,
  );
