import { useEffect } from 'react';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { translate } from './access.texts';
import { credentialsOf, unlockedShare } from './deviceCredentials';
import { openCredentials } from './openCredentials';
import { purposeWords } from './purposes';
import { UnlockedRing } from './UnlockedRing';
import './CredentialsCard.css';

/** Tells which keys of the device are missing and what they open, and leads to all of them. */
export function CredentialsCard() {
  const { deviceId, isNarrowView } = useDeviceHost();
  const device = useDevice((device) => ({
    share: unlockedShare(device),
    locked: credentialsOf(device).flatMap(({ purpose, protocol, state }) =>
      state === 'UNLOCKED' ? [] : { purpose, protocol, state },
    ),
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
    <Card Component="section" flexDirection="column" className="tvx-credentials-card">
      <header>
        <UnlockedRing percentage={share.percentage} />
        <h2>{translate('DEVICE.CREDENTIALS.SHARE', share)}</h2>
        <Button onClick={() => openCredentials(deviceId)}>
          {translate('DEVICE.CREDENTIALS.TITLE')}
        </Button>
      </header>
      {locked.length > 0 && (
        <ul>
          {locked.map(({ purpose, protocol, state }) => {
            const { name, description } = purposeWords(purpose);
            return (
              <li key={`${purpose} ${protocol}`}>
                <strong>
                  {translate(`DEVICE.CREDENTIALS.LOCKED.${state}`, { purpose: name })}
                </strong>
                <small>{description}</small>
              </li>
            );
          })}
        </ul>
      )}
    </Card>
  );
}
