import type { AgentRecord } from './agentRecord';

type Figures = 'important_devices_total' | 'important_devices_offline' | 'discovered_issues_count';

type Named = { name: string } | null;

/** A site as searches tell it: figures that its record holds itself stand together. */
export interface SearchedSite extends Omit<AgentRecord, Figures> {
  team?: Named;
  licence?: AgentRecord['licence'] & { owner?: Named };
  /** The systems that it is connected with, such as "ITGLUE". */
  software_integrations?: string[] | null;
  counters: {
    devices_online?: number | null;
    important_devices?: number | null;
    important_devices_offline?: number | null;
    software_integrations?: number | null;
    network_interfaces?: {
      attached_networks?: number | null;
      routed_networks?: number | null;
      external_hosts?: number | null;
    } | null;
    security_issues?: {
      tcp_open_port?: number | null;
      upnp_port_forwarding?: number | null;
    } | null;
  } | null;
}

/** The one place that gives a searched site the names of its record. */
export function siteRecordOf({ counters, ...site }: SearchedSite): AgentRecord {
  const { important_devices, important_devices_offline, security_issues } = counters ?? {};
  const { tcp_open_port, upnp_port_forwarding } = security_issues ?? {};
  return {
    ...site,
    important_devices_total: important_devices ?? 0,
    important_devices_offline: important_devices_offline ?? 0,
    discovered_issues_count: (tcp_open_port ?? 0) + (upnp_port_forwarding ?? 0),
  };
}
