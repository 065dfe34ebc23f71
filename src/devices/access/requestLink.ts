import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { translate } from './access.texts';

/** Asks for the page on which a device is unlocked. Most devices have none: they ask for a password. */
export async function requestLink(deviceId: number): Promise<string | undefined> {
  const loader = inject('globalLoaderService');
  loader.showLoader(translate('DEVICE.UNLOCK.GENERATE_AUTHORIZATION_LINK'), false);
  try {
    const answer: unknown = await inject('deviceService').getDevice(deviceId)?.authorize();
    if (!answer) {
      logFailure('Error:', answer);
      return undefined;
    }
    const { link } = answer as { link?: string };
    if (!link) void inject('tvxPopup').error();
    return link;
  } catch (error) {
    logFailure('Error:', error);
    return undefined;
  } finally {
    rootScope.$broadcast('DeviceDetailUpdatedEvent');
    loader.hideLoader();
  }
}
