import './deviceAlerts.texts';
import { logStatusAndThrow } from '@/api/logAndThrow';
import { write } from '@/api/write';
import { inject } from '@/platform/injector';
import { STANDARD_PROFILE } from '../profiles/alertService';
import type { ProfileKind } from './profileKinds';

export function profileKindOf(deviceId: number): ProfileKind {
  const current = inject('alertService').getDeviceCurrentAlert(deviceId);
  if (!current) return 'none';
  return current === STANDARD_PROFILE ? 'standard' : 'custom';
}

/** The profile that the device follows tells nothing. */
export function isSilent(deviceId: number): boolean {
  const { getAlertById, getDeviceCurrentAlert } = inject('alertService');
  const profile = getAlertById(getDeviceCurrentAlert(deviceId) ?? 0);
  return !profile?.event_handlers.some(({ enabled }) => enabled);
}

/** Resolves with whether the device has it now; a refusal has been told, and changes nothing. */
export async function moveToProfile(deviceId: number, kind: ProfileKind): Promise<boolean> {
  if (kind === 'custom' && !(await hasOwnProfile(deviceId))) return false;
  const { getDeviceCurrentAlert, getDeviceCustomAlert, updateDeviceCurrentAlert } =
    inject('alertService');
  const former = getDeviceCurrentAlert(deviceId);
  const next = {
    none: undefined,
    standard: STANDARD_PROFILE,
    custom: getDeviceCustomAlert(deviceId),
  }[kind];
  if (former === next) return true;
  return write(
    () =>
      updateDeviceCurrentAlert(deviceId, next, former).catch(
        logStatusAndThrow('Error while updating alert profile, status: '),
      ),
    { failed: 'ALERTS.PROFILE_NOT_CHANGED' },
  );
}

/** Makes it at the first wish. */
async function hasOwnProfile(deviceId: number): Promise<boolean> {
  const { createAlert, getDeviceCustomAlert } = inject('alertService');
  if (getDeviceCustomAlert(deviceId)) return true;
  return write(
    async () => {
      await createAlert(deviceId);
      console.info('Reading new alert ID');
      // Moving the device to a profile whose id nobody knows would leave it without any.
      if (!getDeviceCustomAlert(deviceId)) throw new Error('The new profile came without its id');
    },
    { failed: 'ALERTS.PROFILE_NOT_CREATED' },
  );
}
