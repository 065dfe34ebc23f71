/*
 * Decides whether somebody may look through a camera now. Callers ask isCameraThere first and then
 * mayLook, which checks the lock, the owner, the e-mail of the customer and at last the person's
 * consent. The first check that fails ends it and opens its own popup, so a caller that gets false
 * has nothing more to tell.
 */
import { isSharedByAnother } from '@/domain/core/presentation/openedSite';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { askToUnlock } from '../access/askToUnlock';
import { translate } from './camera.texts';

/** The camera lets the collector in; where it can't even try, nobody is asked for a password. */
export function isCameraUnlocked(device: Device): boolean {
  if (!device.getAgent()?.hasOnvifCapability()) return true;
  const { unlockingDevice } = inject('unlockDeviceService').data;
  const { isAuthenticatedForGenericPurpose: isLetIn, capabilities } = device;
  return isLetIn && !unlockingDevice && Boolean(capabilities.authorizable);
}

/**
 * An isOnline that is undefined doesn't count against the camera; just a plain false does.
 */
export const isCameraThere = (device: Device): boolean =>
  !device.is_jammed && device.isOnline !== false && device.isAgentReachable();

const notices = {
  COLLABORATION_ALERT: 'DEVICE.DETAILS.ONVIF.CAMERA.COLLABORATION_ALERT',
  CUSTOMER_EMAIL_REQUIRED: 'DEVICE.DETAILS.ONVIF.CAMERA.CUSTOMER_EMAIL_REQUIRED',
} as const;

/** Whoever looks into somebody's rooms has a right to, can be told of, and knows what that means. */
export async function mayLook(device: Device, what: 'SNAPSHOT' | 'STREAMING'): Promise<boolean> {
  const site = device.getAgent();
  if (!isCameraUnlocked(device)) {
    askToUnlock(device.id);
    return false;
  }
  if (isSharedByAnother(site) || inject('userService').getUser().isManufacturer()) {
    return tellWhyNot('COLLABORATION_ALERT');
  }
  if (!site?.installation_info?.email) return tellWhyNot('CUSTOMER_EMAIL_REQUIRED');
  const answer = await inject('tvxPopup').confirm({
    cssClass: 'tvx-onvif-privacy-warning',
    type: 'negative',
    iconClass: 'notice2',
    title: translate('PRIVACY_WARNING'),
    subTitle: translate(`DEVICE.DETAILS.ONVIF.CAMERA.${what}_PRIVACY_ALERT.DESCRIPTION`),
    okText: translate(`DEVICE.DETAILS.ONVIF.CAMERA.${what}_PRIVACY_ALERT.OK_BUTTON`),
    okType: 'tvx-destructive',
  });
  // Any other way in which the popup ends counts as a no.
  return answer === true;
}

/**
 * The popup is not awaited, so the refusal is returned while the notice is still open. The return
 * type false lets mayLook pass the result straight on.
 */
function tellWhyNot(reason: keyof typeof notices): false {
  const text = notices[reason];
  void inject('tvxPopup').alert({
    iconClass: 'notice2',
    title: translate(`${text}.TITLE`),
    subTitle: translate(`${text}.DESCRIPTION`),
    okText: translate(`${text}.OK_BUTTON`),
  });
  return false;
}
