/*
 * Removes a device once somebody has confirmed it, either for good or by hiding it. The choice
 * between the two is made once at the start and then governs both the wording of the question and
 * the request that is sent. After an accepted removal the site's network is read again and the
 * page or panel of the device is left; a refusal at any step ends the work there.
 */
import { logFailure } from '@/api/failure';
import type { Device } from '@/domain/devices/Device';
import { removalOf } from '@/domain/devices/openSite/deviceWrites';
import { inject } from '@/platform/injector';
import type { DeviceHost } from '../detail/DeviceHost';
import { translate } from './actions.texts';
import { leaveDevice } from './leaveDevice';
import { sendRemoval } from './sendRemoval';
import { sendWithLoader } from './sendWithLoader';

/** Deletes a device, or hides one that may answer again. */
export async function removeDevice(device: Device, host: DeviceHost): Promise<void> {
  const isDestroyed = removalOf(device) === 'remove';
  if (!(await isSure(device, isDestroyed))) return;
  // Read before the removal, so that the steps after it do not depend on what has become of the
  // device object.
  const { id, agent_id: siteId } = device;
  const isRemoved = await sendWithLoader(() => sendRemoval(device, isDestroyed), {
    loading: 'DEVICE.DEVICE_DELETION.DELETING_DEVICE',
    done: 'DEVICE.DEVICE_DELETION.DEVICE_DELETED',
    failed: 'DEVICE.DEVICE_DELETION.UNABLE_TO_REMOVE',
    names: { device_name: device.enriched_name },
  });
  if (!isRemoved) return;
  // Not awaited: the device is removed already, so leaving its page does not depend on this read,
  // and a failure is only logged.
  inject('deviceService')
    .getNetworkTopology(siteId)
    .catch((error) => logFailure('The network was not read again', error));
  leaveDevice(id, host);
}

/**
 * The customers are looked up before the popup opens, because the warning about them is part of
 * its text.
 */
async function isSure(device: Device, isDestroyed: boolean): Promise<boolean> {
  const hasCustomers = await isUsedByCustomers(device);
  const answer = await inject('tvxPopup').confirm({
    type: 'negative',
    iconClass: 'delete',
    title: translate(
      isDestroyed ? 'DEVICE.DELETE_MODAL.DESTROY_TITLE' : 'DEVICE.DELETE_MODAL.HIDE_TITLE',
      { device_name: device.enriched_name },
    ),
    subTitle: (
      <>
        {consequencesOf(device, isDestroyed)}
        {hasCustomers && (
          <>
            <br />
            <br />
            <b>{translate('DEVICE.DELETE_MODAL.HAS_CUSTOMER_INFO')}</b>
          </>
        )}
      </>
    ),
    okText: translate('DEVICE.DELETE_MODAL.DELETE_CONFIRM', { isDestroyed }),
    okType: 'tvx-destructive',
  });
  // Closing the popup with any result other than true counts as a no.
  return answer === true;
}

function consequencesOf(device: Device, isDestroyed: boolean): string {
  // The warning about a return needs a device that the network can bring back, which leaves out
  // dummies and external IP devices.
  const mayReappear = !device.isDummy && !device.isExternalIPDevice;
  // Only an explicit false means that the site does not search; a missing site or setting counts
  // as searching.
  const isSearched = device.getAgent()?.settings?.broadcast_discovery !== false;
  return [
    translate('DEVICE.DELETE_MODAL.SUBTITLE_HIDE', { isDestroyed }),
    isDestroyed && translate('DEVICE.DELETE_MODAL.SUBTITLE_DESTROY'),
    isDestroyed &&
      mayReappear &&
      isSearched &&
      translate('DEVICE.DELETE_MODAL.SUBTITLE_DESTROY_REAPPEAR_INFO'),
  ]
    .filter(Boolean)
    .join(' ');
}

async function isUsedByCustomers(device: Device): Promise<boolean> {
  if (!device.getAgent()?.hasCustomerCapability()) return false;
  const { showLoader, hideLoader } = inject('globalLoaderService');
  showLoader(translate('LOADING'), false);
  try {
    // With a failed read the answer is false, so the question is still asked, just without the
    // paragraph on customers.
    return (await inject('agentService').getAgentCustomer(device.agent_id)).length > 0;
  } catch (error) {
    logFailure('The customers of the site were not read', error);
    return false;
  } finally {
    hideLoader();
  }
}
