/*
 * Adds two mutations to the schema that give one change to many sites or devices. Both look up
 * what the asker can find, index it by id and leave the rest to `change`, which edits the records
 * in place and returns an error for each id without a record.
 */
import { merge } from '../core/merge';
import { byDeviceFilters, findDevices } from '../devices/findDevices';
import { findSites } from '../sites/findSites';
import type { Asker, SchemaPart } from './schema';

/**
 * The ids to add are kept apart from the other changes: they extend a list of the record and are
 * not a field to be merged into it.
 */
type Changes = Record<string, unknown> & { event_profile_ids_add?: number[] };

export const schema: SchemaPart = {
  types: /* GraphQL */ `
    interface UpdateError {
      property: String
      reason: String
    }

    type UpdateDeviceError implements UpdateError {
      property: String
      reason: String
      device_id: Int
    }

    type UpdateAgentError implements UpdateError {
      property: String
      reason: String
      agent_id: Int
      device_ids: [Int]
    }

    type UpdateResult {
      errors: [UpdateError]
    }

    input AgentInput {
      display_name: String
      timezone: String
      installation_info: InstallationInfoInput
      event_profile_ids: [Int]
      event_profile_ids_add: [Int]
    }

    input InstallationInfoInput {
      email: String
      customer_id: String
      contract_id: String
    }

    input DeviceInput {
      name: String
      vendor: String
      model: String
      importance: String
      user_type: Int
      details: DeviceDetailsInput
      has_custom_offline: Boolean
      grace_period: Int
      event_profile_ids: [Int]
      event_profile_ids_add: [Int]
    }

    input DeviceDetailsInput {
      room: String
      zone: String
      serial: String
    }

    extend type Mutation {
      update_agents(agent_ids: [Int]!, agent_data: AgentInput!): UpdateResult
      update_devices(device_ids: [Int]!, device_data: DeviceInput!): UpdateResult
    }
  `,
  mutation: {
    update_agents: (args: { agent_ids: number[]; agent_data: Changes }, asker: Asker) => {
      const { data } = findSites(asker);
      const sites = new Map(data.map((site) => [site.id, site]));
      // `__typename` lets GraphQL pick the concrete type behind the `UpdateError` interface, so a
      // query can ask for `agent_id` in a fragment.
      return change(sites, args.agent_ids, args.agent_data, (id) => ({
        __typename: 'UpdateAgentError',
        agent_id: id,
        device_ids: [],
      }));
    },
    update_devices: (args: { device_ids: number[]; device_data: Changes }, asker: Asker) => {
      // Narrowed to the wanted ids before the map is built, unlike the sites above, which are all
      // listed first.
      const { data } = findDevices(asker, {
        filters: byDeviceFilters({ device_ids: args.device_ids }),
      });
      const devices = new Map(data.map((device) => [device.id, device]));
      return change(devices, args.device_ids, args.device_data, (id) => ({
        __typename: 'UpdateDeviceError',
        device_id: id,
      }));
    },
  },
};

/** Each record takes the change by itself; those that can't are named. */
function change(
  records: Map<number, { event_profile_ids: number[] }>,
  ids: number[],
  { event_profile_ids_add = [], ...changes }: Changes,
  errorOf: (id: number) => object,
) {
  // An empty array adds nothing to the flattened result and an object adds one error, so an
  // unknown id doesn't keep the ids after it from being changed.
  const errors = ids.flatMap((id) => {
    const record = records.get(id);
    if (!record) return { ...errorOf(id), property: Object.keys(changes)[0], reason: 'NOT_FOUND' };
    merge(record, changes);
    // Runs after the merge, so that additions join the list it leaves; the set drops repeats: [1,
    // 2] with [2, 3] added becomes [1, 2, 3].
    record.event_profile_ids = [
      ...new Set([...record.event_profile_ids, ...event_profile_ids_add]),
    ];
    return [];
  });
  return { errors };
}
