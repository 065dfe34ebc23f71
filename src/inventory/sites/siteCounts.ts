import type { TextKey } from '@/platform/texts';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { translate } from '../columns.texts';
import { networkInterfacesSections } from '../networks/networkInterfacesSections';

type Counted = Pick<SearchedSite, 'counters'>;

const FINDINGS: Record<'tcp_open_port' | 'upnp_port_forwarding', TextKey> = {
  tcp_open_port: 'INVENTORY_DASHBOARD.SITES.OPEN_PORTS',
  upnp_port_forwarding: 'INVENTORY_DASHBOARD.SITES.UPNP_PORTS',
};

/** "3 open ports", "1 UPnP": what scans have found, by kind. */
export const findingsOf = ({ counters }: Counted): string[] =>
  (Object.keys(FINDINGS) as (keyof typeof FINDINGS)[]).flatMap((kind) => {
    const count = counters?.security_issues?.[kind];
    return count ? translate(FINDINGS[kind], { count }) : [];
  });

/** "1 attached", "2 routed": what the collector watches. Who has read the subnets knows better how many. */
export const networksOf = ({ counters }: Counted, subnets?: number): string[] =>
  networkInterfacesSections.flatMap(({ id, getCellTitle }) => {
    const known = id === 'routed_networks' ? subnets : undefined;
    const count = known ?? counters?.network_interfaces?.[id];
    return count ? getCellTitle(count) : [];
  });
