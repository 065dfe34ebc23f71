/*
 * Sends new, changed and removed subnets to the service and then repeats the change in the store.
 * Each function awaits its request before it dispatches, so one that throws leaves the store as it
 * was.
 */
import { changeRecord } from '@/api/changeRecord';
import { createdId } from '@/api/created';
import { goneAnyway } from '@/api/goneAnyway';
import { store } from '@/domain/core/store';
import type { RoutedSubnet } from '@/domain/sites/agentState';
import { agentsActions } from '@/domain/sites/agentsSlice';
import {
  addAgentSubnet,
  calculateMask,
  getAgentSubnets,
  removeSubnet,
  updatedAgentSubnet,
} from '@/requests/sites/subnetRequests';
import type { SubnetDetails } from './subnetForm';

const toRequest = (agentId: number, { advanced_discovery, ...details }: SubnetDetails) => ({
  agentId,
  ...details,
  advancedDiscovery: advanced_discovery,
});

/**
 * The service takes no `netmask`, so it is derived here from the mask to complete the record for
 * the store.
 */
const kept = (details: SubnetDetails, id: number): RoutedSubnet => ({
  ...details,
  id,
  netmask: calculateMask(details.subnet_mask),
});

export async function addSubnet(agentId: number, details: SubnetDetails): Promise<void> {
  const id = createdId(await addAgentSubnet(toRequest(agentId, details)));
  // Without an id there is nothing to file the subnet under, so the store is left alone.
  if (id) store.dispatch(agentsActions.addSubnet({ agentId, subnet: kept(details, id) }));
}

/** A colleague may have changed the other fields, which the service only takes together with these. */
export async function editSubnet(
  agentId: number,
  id: number,
  changes: Partial<SubnetDetails>,
  compare: (stored: SubnetDetails) => void,
): Promise<void> {
  const { name, address, subnet_mask, advanced_discovery } = await changeRecord<SubnetDetails>(
    `subnet ${id} of site ${agentId}`,
    async () => {
      const { data } = await getAgentSubnets(agentId, 'IP');
      return data.find((subnet) => subnet?.id === id);
    },
    (subnet) => {
      // Has to come before the merge, so that the comparison sees what is stored and not the
      // person's own changes.
      compare(subnet);
      // If a colleague renamed the subnet while only the mask was changed here, the new name is
      // kept and sent along.
      return { ...subnet, ...changes };
    },
    (subnet) => updatedAgentSubnet({ ...toRequest(agentId, subnet), id }),
  );
  const details = { name, address, subnet_mask, advanced_discovery };
  store.dispatch(agentsActions.editSubnet({ agentId, subnet: kept(details, id) }));
}

export async function deleteSubnet(agentId: number, id: number): Promise<void> {
  await goneAnyway(removeSubnet({ agentId, id }));
  store.dispatch(agentsActions.removeSubnet({ agentId, id }));
}
