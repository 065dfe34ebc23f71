/*
 * Changes many sites with one mutation and collects the errors by site. Sites that findFullSites
 * reports are kept out of the edit and their errors are added at the end, so one full site doesn't
 * hold up the others.
 */
import { findFullSites } from '../alerting/mostSharedAlerts';
import { merge } from '../core/merge';
import { type Changes, editEach } from '../search/bulkEdit';
import type { SchemaPart } from '../search/schema';
import { byAgentFilters, findSites } from './findSites';

interface Edit {
  agent_ids: number[];
  agent_data: Changes;
}

export const schema: SchemaPart = {
  types: /* GraphQL */ `
    type UpdateAgentError implements UpdateError {
      error_code: String
      property: String
      reason: String
      agent_id: Int
      device_ids: [Int]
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
      name: String
      last_name: String
      phone: String
      mobile_phone: String
    }

    extend type Mutation {
      update_agents(agent_ids: [Int]!, agent_data: AgentInput!): UpdateResult
    }
  `,
  mutation: {
    update_agents: ({ agent_ids, agent_data }: Edit, asker) => {
      // Goes through findSites, so sites that the asker can't see or use never reach the edit.
      const { data } = findSites(asker, { filters: byAgentFilters(asker, { agent_ids }) });
      const added = agent_data.event_profile_ids_add;
      const full = findFullSites(asker.world.records, agent_ids, added);
      // With no errors at all this is true for every id.
      const isFree = (id: number) => full.every(({ agent_id }) => agent_id !== id);
      // Sites and ids are filtered alike: of 1, 2 and 3 with 2 full, editEach gets the ids 1 and 3
      // and at most those two sites.
      const { errors } = editEach(
        data.filter(({ id }) => isFree(id)),
        agent_ids.filter(isFree),
        agent_data,
        merge,
        (agent_id) => ({ __typename: 'UpdateAgentError', agent_id, device_ids: [] }),
      );
      return { errors: [...errors, ...full.map((error) => ({ ...error, device_ids: [] }))] };
    },
  },
};
