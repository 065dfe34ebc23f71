import type { SiteChanges } from '@/api/agentRecord';
import type { DeviceChanges, DeviceRecord } from '@/api/deviceRecord';
import { graphqlQuery } from '@/api/graphql';
import type { GraphqlAnswer, GraphqlOptions } from '@/api/host/httpClientService';
import { EDIT_DEVICES, EDIT_SITES } from './bulkEditDocuments';
import {
  DEVICE_INFORMATION,
  DEVICE_SEARCH,
  SITE_INFORMATION,
  SITE_SEARCH,
} from './searchDocuments';

interface List<Item> {
  data: Item[];
  /** How many there are, whatever the answer holds. */
  hits_count: number;
  has_more?: boolean;
}

interface Search {
  searchText?: string;
  filters?: Record<string, unknown> & { agent_filters?: object };
  limit?: number;
}

interface DeviceSearch extends Search {
  sorting?: { property: string; descending?: boolean };
  /** Comes back with the answer, so that a screen can tell answers to older searches. */
  searchID?: number;
}

/** A change that did not reach one of the items; the others have taken it. */
interface EditError {
  property: string;
  reason: string;
  agent_id?: number;
  device_id?: number;
  device_ids?: number[];
}

const ask = <Data>(query: string, variables: Record<string, unknown>) =>
  graphqlQuery<Data>({ query, variables, fetchPolicy: 'no-cache' });

/** Searches, reads and edits of many devices or sites at once. */
export const graphqlHandler = {
  async searchDevices({ searchText, sorting, filters = {}, searchID, limit }: DeviceSearch) {
    const answer = await ask<{ devices: List<DeviceRecord> }>(DEVICE_SEARCH, {
      filters: { ...filters, text_match: searchText },
      sorting: sorting && {
        property: sorting.property,
        direction: sorting.descending ? 'DESCENDING' : 'ASCENDING',
      },
      limit,
    });
    return { ...answer, search_id: searchID };
  },
  /** Leaves out the devices of sites that others share with the user. */
  searchOwnedDevices: ({ filters = {}, ...search }: DeviceSearch) =>
    graphqlHandler.searchDevices({
      ...search,
      filters: { ...filters, agent_filters: { ...filters.agent_filters, owned_only: true } },
    }),
  searchAgents: ({ searchText, filters = {}, limit }: Search) => searchQuery,
};
