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
export function tellsNothing(deviceId: number): boolean {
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

/**
 * Makes it at the first wish. An empty one begins with the rules that the device has followed until now:
 * whoever only wants to add one must not lose the others, and learn of it by an outage.
 */
async function hasOwnProfile(deviceId: number): Promise<boolean> {
  const alerts = inject('alertService');
  const rulesOf = (id = 0) =>
    alerts.getAlertById(id)?.event_handlers.filter(({ enabled }) => enabled) ?? [];
  const followed = rulesOf(alerts.getDeviceCurrentAlert(deviceId));
  const own = alerts.getDeviceCustomAlert(deviceId);
  if (own && (followed.length === 0 || rulesOf(own).length > 0)) return true;
  return write(
    async () => {
      if (!own) {
        await alerts.createAlert(deviceId);
        console.info('Reading new alert ID');
      }
      const id = alerts.getDeviceCustomAlert(deviceId);
      // Moving the device to a profile whose id nobody knows would leave it without any.
      if (!id) throw new Error('The new profile came without its id');
      if (followed.length === 0) return;
      await alerts.updateAlertEvents(id, (rules) => (rules.length > 0 ? rules : followed));
    },
    { failed: 'ALERTS.PROFILE_NOT_CREATED' },
  );
}
