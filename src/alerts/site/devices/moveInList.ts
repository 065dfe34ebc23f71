import { siteLifetime } from '@/domain/sites/siteLifetime';
import { inject } from '@/platform/injector';
import { runAfter } from '@/platform/lifetime';
import { rootScope } from '@/platform/rootScope';
import { moveToProfile } from '../../device/moveToProfile';
import type { ProfileKind } from '../../device/profileKinds';

/** The service needs a moment until its lists show the new profile. */
const UNTIL_LISTED = 500;

/** Gives a device of the list other rules, and tells all who show devices. */
export async function moveInList(deviceId: number, kind: ProfileKind): Promise<boolean> {
  const isMoved = await moveToProfile(deviceId, kind);
  const tell = () => rootScope.$broadcast('DeviceListUpdatedEvent');
  if (isMoved) {
    const id = inject('alertService').getDeviceCurrentAlert(deviceId) ?? 0;
    console.info(`Alert profile successfully updated to id ${id}.`);
    runAfter(UNTIL_LISTED, tell, siteLifetime.signal);
  }
  return isMoved;
}
