/*
 * Places the same credentials card at one of two positions on the page of a device.
 */
import type { Device } from '@/domain/devices/Device';
import type { Parts } from '@/platform/feature';

const hasKeys = ({ device_access_keys }: Device) => Boolean(device_access_keys?.length);
const isMissingKeys = (device: Device) => device.getRequiredCredentials().length > 0;
const component = async () => (await import('./CredentialsCard')).CredentialsCard;

export const parts: Parts = {
  deviceSections: [
    // What needs somebody comes first.
    { id: 'missing-credentials', order: 5, isShown: isMissingKeys, component },
    {
      id: 'credentials',
      order: 40,
      // The two conditions exclude each other, so the card never shows twice: at 5 if a key is
      // missing, otherwise at 40 if there are keys.
      isShown: (device) => hasKeys(device) && !isMissingKeys(device),
      component,
    },
  ],
};
