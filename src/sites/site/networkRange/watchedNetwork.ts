/*
 * Asks for the networks of a site and works out how much of the widest one is watched.
 * `siteNetworks` fetches the attached and routed networks, and `rangeWarningOf` turns that answer
 * and the site's limit into a `RangeWarning` without asking anything itself. Prefix lengths run
 * against size: the smaller the number, the larger the network.
 */
import { question } from '@/api/question';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import { type AddressRange, addressRange } from './addressRange';

const AGENT_NETMASK = `query agent_netmask($agent_id: Int) {
  agents(filters: { agent_ids: [$agent_id] }) {
    data {
      network_interfaces {
        attached { name address netmask allowed }
        big_networks_alert
        routed { name address netmask allowed }
      }
    }
  }
}`;

interface Network {
  name: string;
  address: string;
  /** Prefix length. */
  netmask: number;
  allowed: boolean;
}

interface SiteNetworks {
  attached?: Network[] | null;
  routed?: Network[] | null;
  big_networks_alert?: string | null;
}

/** What is watched of the widest network of a site. */
export interface RangeWarning {
  interface: string;
  currentRange: AddressRange | undefined;
  /** The largest network that the site watches whole, as a prefix length. */
  greatestNetmask: number;
  potentialRange: { ips: AddressRange; netmask: number } | undefined;
  show: boolean;
  /** The ranges are known. */
  showExamples: boolean;
}

/** The networks that a site is attached to, or reaches through a router. */
export const siteNetworks = question('siteNetworks', async (lifetime, siteId: number) => {
  const { data } = await graphqlHandler.customQuery<{
    agents: { data: { network_interfaces?: SiteNetworks | null }[] };
  }>({
    query: AGENT_NETMASK,
    variables: { agent_id: siteId },
    fetchPolicy: 'no-cache',
    lifetime,
  });
  // A site that is missing from the answer, or has no interfaces, yields an empty object, for
  // which `rangeWarningOf` shows no warning.
  return data.agents.data[0]?.network_interfaces ?? {};
});

export function rangeWarningOf(
  { attached, routed, big_networks_alert }: SiteNetworks,
  greatestNetmask: number,
): RangeWarning {
  // Address and mask are tested at run time although the type promises them, because
  // `addressRange` splits the one and calculates with the other.
  const networks = [...(attached ?? []), ...(routed ?? [])].filter(
    ({ address, netmask, allowed }) =>
      allowed && typeof address === 'string' && typeof netmask === 'number',
  );
  // Ascending prefix lengths put the largest network first. Sorting in place is harmless to the
  // answer, since `networks` is a new array.
  const [widest] = networks.sort((a, b) => a.netmask - b.netmask);
  // With a limit of 22 and a /20 network whose address has 5 as its third octet, the watched range
  // covers 4 to 7 in that octet and the whole network 0 to 15. As 22 > 20, the warning shows
  // unless it was silenced; a /22 network would not raise it.
  return {
    interface: widest?.name ?? '',
    currentRange: widest && addressRange(widest.address, greatestNetmask),
    greatestNetmask,
    potentialRange: widest && {
      ips: addressRange(widest.address, widest.netmask),
      netmask: widest.netmask,
    },
    show:
      widest !== undefined && greatestNetmask > widest.netmask && big_networks_alert !== 'SILENT',
    showExamples: true,
  };
}
