/*
 * Starts a stopped script again and brings the app's state in line with it. `startAgain` sends the
 * request, marks the association as enabled in the store, and then has the device's access keys
 * read anew in the background. When the check fails it throws a `FailedRun`, which the caller can
 * hand to `tellFailedRun` to have it shown.
 */
import { logFailure } from '@/api/failure';
import { tellRefusal } from '@/api/write';
import { beforeAsking } from '@/domain/core/acceptedWrites';
import { store } from '@/domain/core/store';
import { takeInDevices } from '@/domain/devices/openSite/takeInDevices';
import { reEnableCustomDriver } from '@/requests/scripts/driverRequests';
import type { DriverCredentials, ScriptRun } from '@/requests/scripts/scriptRecords';
import type { DriverAssociation } from '../associations/driverAssociation';
import { driverAssociationsActions } from '../associations/driverAssociationsActions';
import { readAccessKeys } from '../foundDevices';
import { outcomeText } from '../outcomeText';
import { translate } from '../scripts.texts';

class FailedRun extends Error {
  constructor(readonly run: ScriptRun) {
    super(`The check ended with ${run.error_type ?? run.outcome}`);
  }
}

interface Stopped {
  siteId: number;
  deviceId: number;
  association: DriverAssociation;
  credentials?: DriverCredentials | undefined;
}

/** A script that has stopped runs again if its own check passes now. */
export async function startAgain({
  siteId,
  deviceId,
  association,
  credentials,
}: Stopped): Promise<void> {
  const { id: associationId, customDriverId } = association;
  const { data } = await reEnableCustomDriver(siteId, deviceId, customDriverId, credentials);
  // Both are looked at: an outcome of success that still carries an `error_type` counts as failed.
  // The throw comes before the dispatch, so the store keeps the old status.
  if (data.outcome !== 'success' || data.error_type) throw new FailedRun(data);
  const changes = { status: 'ENABLED' };
  store.dispatch(driverAssociationsActions.offlineUpdateAssociation({ associationId, changes }));
  // Not awaited: the script runs already, so a failure here is logged and does not reject
  // `startAgain`.
  renewKeys(deviceId).catch((error) => logFailure('The keys of a device were not read', error));
}

/** The next script on the device need not ask for what was accepted now. */
async function renewKeys(id: number): Promise<void> {
  // Taken before the keys are read, since it has to mark the moment of asking and not that of the
  // answer.
  const asked = beforeAsking();
  const device_access_keys = [...(await readAccessKeys(id))];
  takeInDevices([{ id, device_access_keys }], { asked, isPartial: true });
}

/** The device has answered, and says itself what is wrong. */
export function tellFailedRun(error: unknown): boolean {
  // False leaves any other error to the caller, who has to tell it in another way.
  if (!(error instanceof FailedRun)) return false;
  const isLogin = error.run.error_type === 'AUTHENTICATION_ERROR';
  tellRefusal(
    translate(isLogin ? 'WRONG_CREDENTIALS' : 'SCRIPTS.NOT_STARTED'),
    outcomeText(error.run),
  );
  return true;
}
