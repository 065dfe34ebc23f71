import type { AgentRecord } from './agentRecord';

type Figures = 'important_devices_total' | 'important_devices_offline' | 'discovered_issues_count';

/** A site as searches tell it: figures that its record holds itself stand together. */
export interface SearchedSite extends Omit<AgentRecord, Figures> {
  counters: {
    important_devices?: number | null;
    important_devices_offline?: number | null;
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
