import { changeRecord } from '@/api/changeRecord';
import { isFailure, logFailure } from '@/api/failure';
import { goneAnyway } from '@/api/goneAnyway';
import { logAndThrow } from '@/api/logAndThrow';
import { ChangedMeanwhile } from '@/api/meanwhile';
import { changeAnswer } from '@/api/sessionAnswers';
import { store } from '@/domain/core/store';
import { customDriversApi, driverParametersApi } from '@/requests/scripts/driverRequests';
import type {
  CustomDriver,
  DriverParameter,
  NewDriver,
  NewDriverParameter,
} from '@/requests/scripts/scriptRecords';
import { associationsChanges } from './associations/associationsSlice';
import { scriptDetails, scriptParameters } from './scriptQuestions';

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
export async function updateScript(
  id: number,
  changes: Partial<Omit<CustomDriver, 'id'>>,
  /** Throws when a colleague's change would be undone. */
  compare?: (stored: CustomDriver) => void,
): Promise<void> {
  await changeRecord(
    `script ${id}`,
    () => readUnlessGone(id),
    (script) => {
      compare?.(script);
      return { ...script, ...changes };
    },
    ({ name }) => customDriversApi.putUpdateDriver({ id, name, ...changes }),
  ).catch((error) => logAndThrow('Error - Failed updating driver', error));
  changeAnswer(scriptDetails(id), (script) => ({ ...script, ...changes }));
}

/** The code as an editor holds it: each line ends in one sign. */
export const codeOf = ({ code }: { code?: string | null }): string =>
  (code ?? '').replace(/\r\n?/g, '\n');

/** Somebody has stored other code since this one was opened. */
export class OtherCodeStored extends ChangedMeanwhile {
  constructor(readonly code: string) {
    super('The code is another one by now');
  }
}

/** Takes the place only of code that its writer knows. What is stored already isn't sent again. */
export async function storeCode(id: number, code: string, known: string): Promise<void> {
  let isStored = false;
  await changeRecord(
    `script ${id}`,
    async () => {
      const script = await readUnlessGone(id);
      return script && { name: script.name, code: codeOf(script) };
    },
    ({ name, code: stored }) => {
      isStored = stored === code;
      if (!isStored && stored !== known) throw new OtherCodeStored(stored);
      return { name, code };
    },
    async (script) => {
      if (isStored) return;
      await customDriversApi
        .putUpdateDriver({ id, ...script })
        .catch((error) => logAndThrow('Error - Failed updating driver', error));
    },
  );
}

async function readUnlessGone(driverId: number): Promise<CustomDriver | undefined> {
  try {
    return await customDriversApi.getDriverDetails({ driverId });
  } catch (error) {
    if (isFailure(error, 404)) return undefined;
    throw error;
  }
}

/** The service takes it only whole: what a colleague has changed meanwhile stays. */
export async function changeParameter(
  driverId: number,
  id: number,
  changes: Partial<NewDriverParameter>,
  /** Throws when a colleague's change would be undone. */
  compare?: (stored: DriverParameter) => void,
): Promise<void> {
  const changed = await changeRecord(
    `parameter ${id} of script ${driverId}`,
    async () => {
      const { data } = await driverParametersApi.getDriverParameters(driverId);
      return data.parameters.find((one) => one.id === id);
    },
    (parameter) => {
      compare?.(parameter);
      return { ...parameter, ...changes };
    },
    (parameter) => driverParametersApi.updatePutDriverParameter(driverId, parameter),
  );
  changeAnswer(scriptParameters(driverId), (known) =>
    known.map((parameter) => (parameter.id === id ? changed : parameter)),
  );
}

/** It goes from its devices, too. */
export async function deleteScript(id: number): Promise<void> {
  await goneAnyway(customDriversApi.deleteCustomDriver(id));
  store.dispatch(associationsChanges.driverDeleted(id));
}
