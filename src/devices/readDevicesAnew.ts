import { write } from '@/api/write';
import { inject } from '@/platform/injector';
import type { TextKey } from '@/platform/texts';
import { translate } from './devices.texts';

/** After devices became one, or one became several. The screen waits for it. */
export async function readDevicesAnew(loading: TextKey): Promise<void> {
  const { showLoader, hideLoader } = inject('globalLoaderService');
  const { getCurrentAgentID, loadCurrentAgentResourcesProView } = inject('agentService');
  const siteId = getCurrentAgentID();
  if (siteId === undefined) return;
  showLoader(translate(loading), false);
  // With the devices alone their favourites, tags and alerts would be missing.
  await write(() => loadCurrentAgentResourcesProView({ stateParams: { agentId: siteId } }), {
    failed: 'DEVICE.LIST.OUTDATED',
  });
  hideLoader();
}
