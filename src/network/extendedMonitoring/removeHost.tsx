/*
 * Deletes an external host for good after a confirmation, and takes it out of the open site's
 * devices without reading them all again.
 */
import { goneAnyway } from '@/api/goneAnyway';
import { sendWithLoader } from '@/devices/actions/sendWithLoader';
import { devicesRemoved } from '@/domain/devices/openSite/takeInDevices';
import { inject } from '@/platform/injector';
import { translate } from './extendedMonitoring.texts';

/** Asks first. */
export async function removeHost({ id, name }: { id: number; name: string }): Promise<void> {
  // Read before the question, so that the deletion goes to the site that was open when it was
  // asked.
  const site = inject('agentService').getCurrentAgent();
  const isSure = await inject('tvxPopup').confirm({
    type: 'negative',
    iconClass: 'delete',
    title: translate('DEVICE.EXTEND_MONITORING.EXTERNAL_IP.DELETE.REMOVE_ITEM', { item: name }),
    subTitle: (
      <>
        {translate('DEVICE.EXTEND_MONITORING.EXTERNAL_IP.DELETE.SURE_TO_REMOVE')}
        <br />
        {translate('DEVICE.EXTEND_MONITORING.EXTERNAL_IP.DELETE.ACTION_CANT_BE_UNDONE')}
      </>
    ),
    okText: translate('YES_REMOVE'),
    okType: 'tvx-destructive',
  });
  // Without a yes or without a site nothing is sent.
  if (!isSure || !site) return;
  const remove = async () => {
    // The order matters: if the deletion rejects, the device stays in the list and sendWithLoader
    // gets the failure.
    await goneAnyway(site.deleteExternalIPDevice(id));
    devicesRemoved([id]);
  };
  await sendWithLoader(remove, {
    loading: 'DEVICE.EXTEND_MONITORING.EXTERNAL_IP.DELETE.REMOVING_EXTERNAL_IP',
    done: 'DEVICE.EXTEND_MONITORING.EXTERNAL_IP.DELETE.EXTERNAL_IP_REMOVED',
    failed: 'DEVICE.EXTEND_MONITORING.EXTERNAL_IP.DELETE.NOT_REMOVED',
  });
}
