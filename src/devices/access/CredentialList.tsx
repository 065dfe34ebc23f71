/*
 * Draws one row for each credential of a device and leaves wording, badge and buttons to the row.
 * The credentials are derived from the device service on reading and are not kept here.
 */
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './access.texts';
import { CredentialRow } from './CredentialRow';
import { credentialsOf } from './deviceCredentials';
import './CredentialList.css';

/** What each key of a device opens, and whether it does. */
export function CredentialList({ deviceId }: { deviceId: number }) {
  // Only the id comes in as a prop, so the device is looked up inside the callback. While none is
  // found this yields undefined, and the list is drawn without rows.
  const credentials = useLive(() => {
    const device = inject('deviceService').getDevice(deviceId);
    return device && credentialsOf(device);
  });
  return (
    <ul className="tvx-credentials" aria-label={translate('DEVICE.CREDENTIALS.TITLE')}>
      {credentials?.map((credential) => (
        <CredentialRow
          key={`${credential.purpose} ${credential.protocol}`}
          deviceId={deviceId}
          credential={credential}
        />
      ))}
    </ul>
  );
}
