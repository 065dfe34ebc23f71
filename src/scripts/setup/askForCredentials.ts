import { openLayer } from '@/kit/layers/openLayer';
import type { DriverCredentials } from '@/requests/scripts/scriptRecords';
import { UnlockForDriverPopup } from './UnlockForDriverPopup';

/**
 * Asks for the user name and the password of a device, or for others than those that it has refused.
 * Nothing, when it was cancelled.
 */
export const askForCredentials = (
  refused?: DriverCredentials,
): Promise<DriverCredentials | undefined> => openLayer(UnlockForDriverPopup, { refused }).closed;
