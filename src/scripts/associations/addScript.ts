import { isFailure } from '@/api/failure';
import { store } from '@/domain/core/store';
import type { DeviceAccessKey } from '@/requests/devices/deviceRecord';
import type {
  CustomDriver,
  DriverCredentials,
  DriverParameter,
} from '@/requests/scripts/scriptRecords';
import { needsCredentials } from '../scriptAccess';
import { askForCredentials } from '../setup/askForCredentials';
import { askForSetup } from '../setup/askForSetup';
import { driverAssociationsActions } from './driverAssociationsActions';

/** A device that may get a script. */
interface TargetDevice {
  id: number;
  agent_id: number;
  device_access_keys?: readonly DeviceAccessKey[] | null;
}

export interface Setup {
  credentials?: DriverCredentials | undefined;
  parameters?: readonly DriverParameter[] | undefined;
}

/** Asks what the script needs on this device, if anything. Nothing, when that was cancelled. */
export async function askWhatItNeeds(
  driver: Partial<Pick<CustomDriver, 'credentials_required'>>,
  device: TargetDevice,
  existingParameters: readonly DriverParameter[],
): Promise<Setup | undefined> {
  const isAuthenticationRequired = needsCredentials(driver, device);
  if (!isAuthenticationRequired && existingParameters.length === 0) return {};
  return askForSetup({ existingParameters, isAuthenticationRequired });
}

/**
 * The script runs on the device from now on, if its own check accepts the device. A password that the
 * device refuses is asked for again, as long as the screen is there: the other values stay.
 */
export async function addScript(
  driverId: number,
  device: TargetDevice,
  setup: Setup,
  screen: AbortSignal,
): Promise<void> {
  try {
    await addOnce(driverId, device, setup);
  } catch (error) {
    const isAskedAgain =
      isFailure(error) && error.code === 'AUTHENTICATION_ERROR' && !screen.aborted;
    const credentials = isAskedAgain ? await askForCredentials(setup.credentials) : undefined;
    if (!credentials) throw error;
    const next = { ...setup, credentials: { ...setup.credentials, ...credentials } };
    await addScript(driverId, device, next, screen);
  }
}

const addOnce = (
  driverId: number,
  { id: deviceId, agent_id: agentId }: TargetDevice,
  { credentials, parameters }: Setup,
): Promise<number> =>
  store.dispatch(
    driverAssociationsActions.createAssociation({
      driverId,
      agentId,
      deviceId,
      credentials,
      parameters: parameters?.map((one) => ({ ...one, custom_driver_parameter_id: one.id })),
      loadAssociationDetails: true,
    }),
  );
