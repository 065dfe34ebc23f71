import { httpClient } from '@/api/sessionClient';
import { userAddress } from '@/api/userAddress';

interface SubnetRecord {
  id: number;
  name: string;
  address: string;
  subnet_mask: string;
  advanced_discovery: boolean;
}

export const getAgentSubnets = (siteId: number, type: string, lifetime?: AbortSignal) =>
  httpClient.get<SubnetRecord[]>(
    userAddress('agent/:agent_id/subnet/:type', { agent_id: siteId, type }),
    { lifetime },
  );

/** The prefix length of a dotted mask. */
export const calculateMask = (mask: string): number =>
  mask
    .split('.')
    .reduce((bits, part) => bits + Number(part).toString(2).replaceAll('0', '').length, 0);

export const transformSubnets = (subnets: SubnetRecord[]) =>
  subnets.map((subnet) => ({ ...subnet, netmask: calculateMask(subnet.subnet_mask) }));
