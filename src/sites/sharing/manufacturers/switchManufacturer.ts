/*
 * Lets the support user of a manufacturer in on a site for a limited time, or removes that user
 * again.
 */
import { inject } from '@/platform/injector';
import type { Manufacturer } from '../manufacturersService';
import { shortName } from '../shortName';
import { translate } from './manufacturers.texts';

/**
 * In seconds: 3 × 3,600.
 */
const THREE_HOURS = 10_800;

/** The access ends by itself, or when the owner stops it. */
export async function switchManufacturer(
  siteId: number,
  { name, user }: Manufacturer,
  isOn: boolean,
): Promise<void> {
  const { inviteGuestWithDuration, removeGuest } = inject('collaborationService');
  const userName = user?.name ?? '';
  if (!isOn) return removeGuest(userName, siteId);
  // Awaited before the notice: if the invitation fails, the error reaches the caller and no
  // success is announced.
  await inviteGuestWithDuration(userName, 'GRANTED', THREE_HOURS, siteId);
  void inject('tvxPopup').alert({
    cssClass: 'tvx-manufacturer-popup',
    iconClass: 'manufacturer-support',
    title: translate('MANUFACTURERS.ACCESS_GRANTED'),
    subTitle: translate('MANUFACTURERS.CONTACT_THEM', { name: shortName(name) }),
  });
}
