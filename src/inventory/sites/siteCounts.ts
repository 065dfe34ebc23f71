import type { TextKey } from '@/platform/texts';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { translate } from '../columns.texts';

type Count = [count: number | null | undefined, text: TextKey];

const present = (...counts: Count[]): string[] =>
  counts.flatMap(([count, text]) => (count ? translate(text, { count }) : []));

/** "3 open ports", "1 UPnP": what scans have found, by kind. */
export function findingsOf({ counters }: Pick<SearchedSite, 'counters'>): string[] {
  const { tcp_open_port, upnp_port_forwarding } = counters?.security_issues ?? {};
  return present(
    [tcp_open_port, 'INVENTORY_DASHBOARD.SITES.OPEN_PORTS'],
    [upnp_port_forwarding, 'INVENTORY_DASHBOARD.SITES.UPNP_PORTS'],
  );
}

/** "1 attached", "2 routed": what the collector watches. */
export function networksOf({ counters }: Pick<SearchedSite, 'counters'>): string[] {
  const { attached_networks, routed_networks, external_hosts } = counters?.network_interfaces ?? {};
  return present(
    [attached_networks, 'INVENTORY_DASHBOARD.SITES.ATTACHED_NETWORKS'],
    [routed_networks, 'INVENTORY_DASHBOARD.SITES.ROUTED_NETWORKS'],
    [external_hosts, 'INVENTORY_DASHBOARD.SITES.EXTERNAL_HOSTS'],
  );
}
