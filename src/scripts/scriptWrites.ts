import { changeRecord } from '@/api/changeRecord';
import { isFailure, logFailure } from '@/api/failure';
import { goneAnyway } from '@/api/goneAnyway';
import { logAndThrow } from '@/api/logAndThrow';
import { store } from '@/domain/core/store';
import { customDriversApi } from '@/requests/scripts/driverRequests';
import type { CustomDriver, NewDriver } from '@/requests/scripts/scriptRecords';
import { associationsChanges } from './associations/associationsSlice';

/** Resolves with the new script as the service has it. */
export async function createScript(driver: NewDriver): Promise<NewDriver & { id: number }> {
  const id = await customDriversApi.createCustomDriver(driver);
  try {
    return await customDriversApi.getDriverDetails({ driverId: id });
  } catch (error) {
    // It is there: a second try would only hear that its name is taken.
    logFailure('The details of a new script were not read', error);
    return { ...driver, id };
  }
}

/**
 * Changes some fields. The service wants the name with each change: it is that of now, so that nobody
 * undoes what a colleague has renamed.
 */
export const updateScript = (
  id: number,
  changes: Partial<Omit<CustomDriver, 'id'>>,
  /** Throws when a colleague's change would be undone. */
  compare?: (stored: CustomDriver) => void,
) =>
  changeRecord(
    `script ${id}`,
    () => readUnlessGone(id),
    (script) => {
      compare?.(script);
      return { ...script, ...changes };
    },
    ({ name }) => customDriversApi.putUpdateDriver({ id, name, ...changes }),
  ).catch((error) => logAndThrow('Error - Failed updating driver', error));

async function readUnlessGone(driverId: number): Promise<CustomDriver | undefined> {
  try {
    return await customDriversApi.getDriverDetails({ driverId });
  } catch (error) {
    if (isFailure(error, 404)) return undefined;
    throw error;
  }
}

/** It goes from its devices, too. */
export async function deleteScript(id: number): Promise<void> {
  await goneAnyway(customDriversApi.deleteCustomDriver(id));
  store.dispatch(associationsChanges.driverDeleted(id));
}
