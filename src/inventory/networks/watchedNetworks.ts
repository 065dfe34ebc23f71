/*
 * Asks for the attached networks and external hosts of one agent, and turns them into the rows of
 * a panel. `watchedNetworks` is the question that fetches both in a single request; `entriesOf` is
 * a pure step after it, which also takes the routed subnets, since these are not part of the
 * query. Its result has one list for each kind of network.
 */
import { graphqlQuery } from '@/api/graphql';
import { question } from '@/api/question';
import type { RoutedSubnet } from '@/domain/sites/agentState';
import type { NetworkKind } from './networkInterfacesSections';
import { translate } from './networks.texts';

const NETWORKS = `query getAgentsNetworkInterfaces($agentId: Int) {
  agents(filters: { agent_ids: [$agentId] }) {
    data { network_interfaces { attached { name address netmask allowed } } }
  }
  devices(filters: { agent_filters: { agent_ids: [$agentId] }, hw_address: "EX:TN" }) {
    data { name primary_ip_address details { user_host } }
  }
}`;

interface AttachedNetwork {
  name: string;
  address: string;
  /** Prefix length. */
  netmask: number;
  allowed: boolean;
}

interface ExternalHost {
  name: string;
  primary_ip_address: string | null;
  /**
   * Both `details` and `user_host` may be missing; `entriesOf` reads the latter only when
   * `primary_ip_address` is null.
   */
  details: { user_host?: string | null } | null;
}

interface WatchedNetworks {
  attached: AttachedNetwork[];
  hosts: ExternalHost[];
}

export const watchedNetworks = question('watchedNetworks', async (lifetime, agentId: number) => {
  const { data } = await graphqlQuery<{
    agents: { data: { network_interfaces?: { attached?: AttachedNetwork[] | null } | null }[] };
    devices: { data: ExternalHost[] };
  }>(
    { fetchPolicy: 'no-cache', query: NETWORKS, variables: { agentId }, lifetime },
    'network_interfaces_side_panel',
  );
  // The filter names one agent, so the first row is the one wanted. No row, no interfaces or a
  // null list all end as an empty list.
  const attached = data.agents.data[0]?.network_interfaces?.attached ?? [];
  return { attached, hosts: data.devices.data };
});

export interface NetworkEntry {
  name: string;
  /** Too large to be watched whole. */
  alert: boolean;
  /** Only of routed networks. */
  id?: number;
}

/** How a panel lists them. `limit` is the largest network that is watched whole, as a prefix length. */
export function entriesOf(
  { attached, hosts }: WatchedNetworks,
  subnets: readonly RoutedSubnet[],
  { limit, isPartial }: { limit: number; isPartial: boolean },
): Record<NetworkKind, NetworkEntry[]> {
  // A shorter prefix means a larger network, hence the direction of the comparison: with a limit
  // of 24, a /23 is too large and a /24 is not. Without `isPartial` nothing is flagged, whatever
  // its size.
  const isTooLarge = ({ netmask }: { netmask: number }) => isPartial && limit > netmask;
  return {
    attached_networks: attached.map((network) => ({
      name: translate('NETWORK_INTERFACES.ATTACHED_NETWORKS.BADGE_TITLE', { ...network }),
      alert: isTooLarge(network),
    })),
    routed_networks: subnets.map((subnet) => ({
      id: subnet.id,
      name: translate('NETWORK_INTERFACES.ROUTED_NETWORKS.BADGE_TITLE', { ...subnet }),
      alert: isTooLarge(subnet),
    })),
    external_hosts: hosts.map(({ name, primary_ip_address, details }) => ({
      name: translate('NETWORK_INTERFACES.EXTERNAL_HOSTS.BADGE_TITLE', {
        name,
        primary_ip_address: primary_ip_address ?? details?.user_host,
      }),
      alert: false,
    })),
  };
}
