/*
 * Makes an offer of one access key from a file, and decides whether it can be ticked, is blocked
 * or is only shown.
 */
import type { Device } from '@/domain/devices/Device';
import { MASK } from '@/kit/form/PasswordInput';
import { purposeWords } from '../access/purposes';
import { translate } from './configurationFile.texts';
import type { TemplateKey } from './deviceTemplate';
import type { Offer } from './offer';

/** A key without its password only tells what the device has. */
export function keyOffer(
  { purpose, username, password }: TemplateKey,
  id: string,
  devices: readonly Device[],
): Offer {
  // One device without this purpose blocks the key for the whole selection.
  const hasAll = devices.every((device) => purposesOf(device).includes(purpose));
  // Both parts are needed: a user without a password is only shown.
  const isStored = Boolean(username && password);
  // The password shows as a mask in value, while input carries the real one to the service.
  return {
    id,
    label: translate('MANAGE.IMPORT_CONFIGURATION.ACCESS', { name: purposeWords(purpose).name }),
    value: isStored ? `${username} ${MASK}` : translate('MANAGE.IMPORT_CONFIGURATION.NO_PASSWORD'),
    input: { device_access_keys: [{ purpose, username, password }] },
    problem: isStored && !hasAll && translate('MANAGE.IMPORT_CONFIGURATION.NO_KEY'),
    isOnlyShown: !isStored,
  };
}

/** Before there were access keys, a device had one password for everything. */
const purposesOf = ({ hasLegacyCredentials, device_access_keys }: Device): string[] =>
  hasLegacyCredentials
    ? ['DEVICE_MANAGEMENT']
    : (device_access_keys ?? []).map(({ purpose }) => purpose);
