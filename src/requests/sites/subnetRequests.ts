/*
 * Lists, adds, changes and removes the subnets of a site, and works out the prefix length of each
 * for display. Adding and changing share `bodyOf`, so the service gets the same four fields from
 * both. The list can be asked for by type, while the writes are tied to `IP`.
 */
import { httpClient } from '@/api/sessionClient';
import type { Kinds } from '@/api/soundFields';
import { userAddress } from '@/api/userAddress';

interface SubnetRecord {
  id: number;
  name: string;
  address: string;
  subnet_mask: string;
  advanced_discovery: boolean;
}

export const subnetKinds: Kinds<SubnetRecord> = {
  name: 'text',
  address: 'text',
  subnet_mask: 'text',
};

export const getAgentSubnets = (siteId: number, type: string, lifetime?: AbortSignal) =>
  httpClient.get<SubnetRecord[]>(
    userAddress('agent/:agent_id/subnet/:type', { agent_id: siteId, type }),
    { lifetime },
  );

interface SubnetForm extends Pick<SubnetRecord, 'name' | 'address' | 'subnet_mask'> {
  agentId: number;
  advancedDiscovery: boolean;
}

/**
 * Leaves out `agentId`, which belongs in the address, and gives the discovery flag the name that
 * the service uses.
 */
const bodyOf = ({ name, address, subnet_mask, advancedDiscovery }: SubnetForm) => ({
  name,
  address,
  subnet_mask,
  advanced_discovery: advancedDiscovery,
});
const subnet = (agent_id: number, id: number) =>
  userAddress('agent/:agent_id/subnet/IP/:id', { agent_id, id });

/** The answer names the new subnet only in its `Location` header. */
export const addAgentSubnet = (form: SubnetForm) =>
  httpClient.post(
    userAddress('agent/:agent_id/subnet/IP', { agent_id: form.agentId }),
    bodyOf(form),
  );

/** The service takes it whole. */
export const updatedAgentSubnet = ({ id, ...form }: SubnetForm & { id: number }) =>
  httpClient.put(subnet(form.agentId, id), bodyOf(form));

export const removeSubnet = ({ agentId, id }: { agentId: number; id: number }) =>
  httpClient.delete(subnet(agentId, id));

/** The prefix length of a dotted mask. */
export const calculateMask = (mask: string): number =>
  mask
    .split('.')
    .reduce((bits, part) => bits + Number(part).toString(2).replaceAll('0', '').length, 0);

export const transformSubnets = (subnets: SubnetRecord[]) =>
  subnets.map((subnet) => ({ ...subnet, netmask: calculateMask(subnet.subnet_mask) }));
