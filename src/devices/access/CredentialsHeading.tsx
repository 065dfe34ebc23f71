/*
 * Heads the credentials of a device with a ring and a line of text, both drawn from the same share
 * so that they cannot disagree.
 */
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './access.texts';
import { unlockedShare } from './deviceCredentials';
import { UnlockedRing } from './UnlockedRing';
import './CredentialsHeading.css';

/** How much of a device is unlocked. */
export function CredentialsHeading({ deviceId }: { deviceId: number }) {
  // Undefined as long as the service knows no such device; the heading is then left out
  // altogether.
  const share = useLive(() => {
    const device = inject('deviceService').getDevice(deviceId);
    return device && unlockedShare(device);
  });
  if (!share) return null;
  return (
    <header className="tvx-credentials-heading">
      <UnlockedRing percentage={share.percentage} />
      <div>
        <h2>{translate('DEVICE.CREDENTIALS.TITLE')}</h2>
        <small>{translate('DEVICE.CREDENTIALS.SHARE', share)}</small>
      </div>
    </header>
  );
}
