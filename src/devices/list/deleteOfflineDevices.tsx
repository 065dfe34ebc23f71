/*
 * Removes the offline devices of the open site once a person has confirmed it, with a loader on
 * screen while the request runs.
 */
import { write } from '@/api/write';
import { inject } from '@/platform/injector';
import { translate } from '../devices.texts';

/** Asks first: what people have entered about the devices goes with them. */
export async function deleteOfflineDevices(): Promise<void> {
  const { confirm } = inject('tvxPopup');
  const { devices } = inject('deviceService').data;
  // Compares with false on purpose: a device whose isOnline is undefined is not known to be
  // offline and isn't counted.
  const count = devices.filter(({ isOnline }) => isOnline === false).length;
  const isSure = await confirm({
    type: 'negative',
    title: translate('DEVICE.LIST.REMOVING_OFFLINE'),
    subTitle: (
      <>
        {translate('DEVICE.LIST.REMOVE_SURE')}
        <br />
        <br />
        <b>{translate('DEVICE.LIST.REMOVE_WHAT', { count })}</b>
      </>
    ),
    okText: translate('DEVICE.LIST.REMOVE_ALL'),
    okType: 'tvx-destructive',
  });
  // Nothing has been sent or shown as loading up to here, so a refusal leaves everything as it
  // was.
  if (!isSure) return;
  const { showLoader, hideLoader } = inject('globalLoaderService');
  showLoader(translate('DEVICE.LIST.REMOVING'), false);
  await write(inject('deviceService').removeOfflineDevices, { failed: 'DEVICE.LIST.NOT_REMOVED' });
  hideLoader();
}
