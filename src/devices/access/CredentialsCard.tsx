import { useEffect } from 'react';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { translate } from '@/platform/texts';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { unlockedShare } from './deviceCredentials';
import { openCredentials } from './openCredentials';
import { purposeWords } from './purposes';
import { UnlockedRing } from './UnlockedRing';
import './CredentialsCard.css';

/** Tells which keys of the device are missing, and leads to all of them. */
export function CredentialsCard() {
  const { deviceId, isNarrowView } = useDeviceHost();
  const device = useDevice((device) => ({
    share: unlockedShare(device),
    locked: device.getRequiredCredentials().map(({ purpose }) => purposeWords(purpose).name),
    isImportant: device.vital,
  }));

  useEffect(
    () => rootScope.$on('openCredentialModal', (id) => id === deviceId && openCredentials(id)),
    [deviceId],
  );
  const isReminding = Boolean(device?.isImportant) && !isNarrowView;
  useEffect(() => {
    // Whoever looks through a list of devices is not to be stopped at each of them.
    if (isReminding) inject('unlockDeviceService').displayLockedDeviceNotification(deviceId);
  }, [deviceId, isReminding]);

  if (!device) return null;
  const { share, locked } = device;
  return (
    <Card Component="section" center="vertically" gap="md" className="tvx-credentials-card">
      <UnlockedRing percentage={share.percentage} />
      <div>
        <h2>{translate('DEVICE.CREDENTIALS.SHARE', share)}</h2>
        {locked.length > 0 && (
          <small>
            {translate('DEVICE.CREDENTIALS.NEEDED', { purposes: [...new Set(locked)] })}
          </small>
        )}
      </div>
      <Button onClick={() => openCredentials(deviceId)}>
        {translate('DEVICE.CREDENTIALS.TITLE')}
      </Button>
    </Card>
  );
}
