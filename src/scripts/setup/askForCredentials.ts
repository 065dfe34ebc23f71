import { openLayer } from '@/kit/layers/openLayer';
import type { DriverCredentials } from '@/requests/scripts/scriptRecords';
import { UnlockForDriverPopup } from './UnlockForDriverPopup';

/** Asks for the user name and the password of a device. Nothing, when it was cancelled. */
export const askForCredentials = (): Promise<DriverCredentials | undefined> =>
  openLayer(UnlockForDriverPopup, {}).closed;
