import { graphqlMutate, graphqlQuery, searchQuery } from '@/api/graphql';
import type { GraphqlOptions } from '@/api/host/httpClientService';
import type { Kinds } from '@/api/soundFields';
import { soundRecords } from '@/api/soundRecords';
import { deviceKinds } from '../devices/deviceKinds';
import type { DeviceRecord } from '../devices/deviceRecord';
import type { AgentRecord } from '../sites/agentRecord';
import { siteKinds } from '../sites/siteKinds';
import { buildAgentsSearchVariables, type SiteSearch } from '../sites/siteSearch';
import {
  DEVICE_ALERTS,
  DEVICE_EDIT,
  DEVICE_EXPORT,
  DEVICE_INFORMATION,
  DEVICE_SEARCH,
  DEVICE_SNMP,
  SITE_ALERTS,
  SITE_EDIT,
  SITE_INFORMATION,
  SITE_SEARCH,
} from './graphqlDocuments';

interface DeviceSearch {
  searchText?: string;
  sorting?: { property: string; descending?: boolean };
  filters?: Record<string, unknown> & { agent_filters?: object };
  /** Comes back with the answer, so that a screen can tell answers to older searches. */
  searchID?: number;
  limit?: number;
}

/** An item that a change did not reach; the others have taken it. */
export interface EditError {
  property: string;
  reason: string;
  device_id?: number;
  agent_id?: number;
  device_ids?: number[];
}

/** Whom a refusal is about. */
export const refusedKinds = {
  device_id: 'id',
  device_ids: 'ids',
  agent_id: 'id',
} satisfies Kinds<EditError>;

const refusalsOf = ({ errors }: { errors: EditError[] }) => ({
  errors: soundRecords(errors, 'What was refused', [], refusedKinds),
});

/** Which shared alerts watch a site or a device now. */
interface WatchedBy {
  id: number;
  event_profile_ids?: number[] | null;
}

const watchedBy = (items: readonly WatchedBy[]) =>
  soundRecords(items, 'Who is watched', ['id'], { event_profile_ids: 'ids' });

const noCache = { fetchPolicy: 'no-cache' } as const;

/** Asks one question about chosen devices. */
const aboutDevices = (query: string) => async (ids: number | number[], lifetime?: AbortSignal) => {
  const { data } = await graphqlQuery<{ devices: { data: DeviceRecord[] } }>({
    ...noCache,
    query,
    variables: { ids: [ids].flat() },
    lifetime,
  });
  const devices = soundRecords(data.devices.data, 'Chosen devices', ['id'], deviceKinds);
  return { data: { devices: { data: devices } } };
};

/** Devices and sites across the whole account: searched, read and edited many at a time. */
export const graphqlHandler = {
  async searchDevices(
    { searchText, sorting, filters, searchID, limit }: DeviceSearch,
    lifetime?: AbortSignal,
  ) {
    const variables = {
      filters: { ...filters, text_match: searchText || undefined },
      sorting: sorting && {
        property: sorting.property,
        direction: sorting.descending ? 'DESCENDING' : 'ASCENDING',
      },
      limit,
    };
    const answer = await graphqlQuery<{ devices: { data: DeviceRecord[]; has_more: boolean } }>({
      ...noCache,
      query: DEVICE_SEARCH,
      variables,
      lifetime,
    });
    return { ...answer, search_id: searchID };
  },
  /** Without the devices of sites that others share with the user. */
  searchOwnedDevices: ({ filters, ...search }: DeviceSearch) =>
    graphqlHandler.searchDevices({
      ...search,
      filters: { ...filters, agent_filters: { ...filters?.agent_filters, owned_only: true } },
    }),
  searchAgents: (
    { textMatch, filters, sort, limit }: SiteSearch & { limit: number },
    lifetime?: AbortSignal,
  ) =>
    searchQuery<{ agents: { data: AgentRecord[]; hits_count: number } }>({
      ...noCache,
      query: SITE_SEARCH,
      variables: buildAgentsSearchVariables(textMatch, filters, sort, limit),
      lifetime,
    }),

  async getAlertsOfDevices(ids: readonly number[]): Promise<WatchedBy[]> {
    const { data } = await graphqlQuery<{ devices: { data: WatchedBy[] } }>({
      ...noCache,
      query: DEVICE_ALERTS,
      variables: { ids },
    });
    return watchedBy(data.devices.data);
  },
  async getAlertsOfSites(ids: readonly number[]): Promise<WatchedBy[]> {
    const { data } = await graphqlQuery<{ agents: { data: WatchedBy[] } }>({
      ...noCache,
      query: SITE_ALERTS,
      variables: { ids },
    });
    return watchedBy(data.agents.data);
  },

  getDevicesInformation: aboutDevices(DEVICE_INFORMATION),
  getDevicesInformationToBeExported: aboutDevices(DEVICE_EXPORT),
  getDeviceSNMPAuthenticationInformation: aboutDevices(DEVICE_SNMP),
  async getAgentsInformation(ids: number[], lifetime?: AbortSignal) {
    const { data } = await graphqlQuery<{ agents: { data: AgentRecord[] } }>({
      ...noCache,
      query: SITE_INFORMATION,
      variables: { ids },
      lifetime,
    });
    const sites = soundRecords(data.agents.data, 'Chosen sites', ['id'], siteKinds);
    return { data: { agents: { data: sites } } };
  },

  /** Resolves also when no item took the change: the errors tell. */
  async editDeviceInfo(ids: number[] = [], changes: object = {}) {
    const { data } = await graphqlMutate<{ update_devices: { errors: EditError[] } }>({
      ...noCache,
      mutation: DEVICE_EDIT,
      variables: { ids, changes },
    });
    return { data: { update_devices: refusalsOf(data.update_devices) } };
  },
  async editAgentInfo(ids: number[] = [], changes: object = {}) {
    const { data } = await graphqlMutate<{ update_agents: { errors: EditError[] } }>({
      ...noCache,
      mutation: SITE_EDIT,
      variables: { ids, changes },
    });
    return { data: { update_agents: refusalsOf(data.update_agents) } };
  },

  customQuery: <Data>(options: GraphqlOptions) => graphqlQuery<Data>(options),
};
