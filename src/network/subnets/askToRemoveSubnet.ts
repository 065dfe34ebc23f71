/*
 * Joins the question and the deletion, so that the form and useRoutedNetworks remove a subnet in
 * the same way.
 */
import { write } from '@/api/write';
import type { RoutedSubnet } from '@/domain/sites/agentState';
import { translate as translateKit } from '@/kit/kit.texts';
import { inject } from '@/platform/injector';
import { deleteSubnet } from './changeSubnets';
import { siteSubnets } from './siteSubnets';
import { translate } from './subnets.texts';

/** Its devices go with it, so people are asked first. Resolves with whether it is gone. */
export async function askToRemoveSubnet(
  agentId: number,
  { id, name }: RoutedSubnet,
): Promise<boolean> {
  const isSure = await inject('tvxPopup').confirm({
    type: 'negative',
    iconClass: 'delete',
    title: translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.REMOVE_ROUTED_NETWORK'),
    subTitle: translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.SURE_TO_REMOVE_NETWORK', {
      name,
    }),
    okText: translateKit('YES_REMOVE'),
    okType: 'tvx-destructive',
  });
  // Declining gives the same false as a deletion that failed: callers learn only whether the
  // subnet is gone.
  if (!isSure) return false;
  // The deletion is passed as a function, so no request starts before `write` calls it.
  return write(() => deleteSubnet(agentId, id), {
    failed: 'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.NOT_REMOVED',
    renews: [siteSubnets(agentId)],
  });
}
