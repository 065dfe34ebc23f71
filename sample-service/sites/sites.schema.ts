/*
 * Declares the GraphQL face of the sites, where a site goes by the name Agent, and resolves agents
 * and notUsableAgents under both Query and Search. The two roots differ in how the arguments
 * arrive: behind them, findSites serves both agents fields and findNotUsableSites both
 * notUsableAgents fields. Each resolver hands the asker on to the finder. The counters that
 * siteRecord leaves out of a site are offered here as AgentCounters.
 */
import type { SchemaPart } from '../search/schema';
import type { Selection } from '../search/select';
import { type AgentFilters, byAgentFilters, findNotUsableSites, findSites } from './findSites';

/**
 * Agent is no copy of BaseSite: status, health_status and software_integrations have no member
 * there, and settings.alert nests what SiteSettings holds flat as alert_level and
 * wake_up_timestamp. As a Float, that timestamp may pass 2,147,483,647, where a GraphQL Int ends.
 */
export const schema: SchemaPart = {
  types: /* GraphQL */ `
    type Agent {
      id: Int!
      display_name: String
      creation_time: String
      status: AgentStatus
      health_status: String
      access_right: AccessRight
      ip_address: String
      hw_address: String
      platform: String
      capabilities: [String]
      timezone: String
      location: Location
      organization: NamedOrganization
      team: Named
      keeper: Named
      licence: Licence
      installation_info: InstallationInfo
      chat_status: String
      counters: AgentCounters
      settings: AgentSettings
      feature: AgentFeature
      event_profile_ids: [Int]
      software_integrations: [String]
    }

    type Named {
      name: String
    }

    type NamedOrganization {
      id: Int
      name: String
    }

    type AgentStatus {
      value: String
      last_change: String
    }

    type AccessRight {
      mode: String
      status: String
      target_user_id: Int
      granting_user: Named
    }

    type Location {
      latitude: Float
      longitude: Float
    }

    type Licence {
      owner: Named
    }

    type InstallationInfo {
      email: String
      customer_id: String
      contract_id: String
      name: String
      last_name: String
      phone: String
      mobile_phone: String
    }

    type AgentCounters {
      devices: Int
      devices_online: Int
      important_devices: Int
      important_devices_offline: Int
      security_issues: SecurityIssueCounters
      usage: SensorUsage
    }

    type SecurityIssueCounters {
      total: Int
      tcp_open_port: Int
      upnp_port_forwarding: Int
    }

    type AgentSettings {
      alert: AlertSettings
    }

    type AlertSettings {
      level: String
      wake_up_timestamp: Float
    }

    type AgentFeature {
      limit: [AgentLimit]
    }

    type AgentLimit {
      name: String
      value: Int
    }

    type AgentList {
      data: [Agent]
      hits_count: Int
    }

    input AgentFilters {
      agent_ids: [Int]
      status: String
      owned_only: Boolean
      features: [String]
    }

    input AgentSearchFilters {
      fields: [[Condition]]
      text_match: String
    }

    extend type Query {
      agents(filters: AgentFilters, limit: Int): AgentList
      notUsableAgents(limit: Int): AgentList
    }

    extend type Search {
      agents(
        filters: AgentSearchFilters
        sorting: [SortingFilter]
        from: Int
        size: Int
      ): AgentList
      notUsableAgents(size: Int): AgentList
    }
  `,
  query: {
    // The flat filters of this root first go through byAgentFilters to get the form that findSites
    // takes, and limit is handed on as size, undefined when nobody gave one.
    agents: ({ filters, limit }: { filters?: AgentFilters; limit?: number }, asker) =>
      findSites(asker, { filters: byAgentFilters(asker, filters), size: limit }),
    notUsableAgents: ({ limit }: { limit?: number }, asker) => findNotUsableSites(asker, limit),
  },
  search: {
    // Here the arguments go on whole as the selection, with filters, sorting, from and size under
    // their own names.
    agents: (selection: Selection, asker) => findSites(asker, selection),
    notUsableAgents: ({ size }: { size?: number }, asker) => findNotUsableSites(asker, size),
  },
};
