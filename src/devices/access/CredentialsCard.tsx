/*
 * Shows on the page of a device how many of its credentials are unlocked and lists those that are
 * not, each with what it would open. The button and the openCredentialModal event both lead to the
 * same full view through openCredentials. For important devices outside the narrow view it also
 * asks the unlock service to display its notification.
 */
import { useEffect } from 'react';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { TitledCard } from '@/kit/cards/TitledCard';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { translate } from './access.texts';
import { credentialsOf, unlockedShare } from './deviceCredentials';
import { openCredentials } from './openCredentials';
import { purposeWords } from './purposes';
import { UnlockedRing } from './UnlockedRing';

/** Tells which keys of the device are missing and what they open, and leads to all of them. */
export function CredentialsCard() {
  const { deviceId, isNarrowView } = useDeviceHost();
  // flatMap filters and narrows at once: an unlocked credential becomes an empty array and
  // vanishes, so the type of state loses UNLOCKED. The text key built from it below then has an
  // entry for each state that is left.
  const device = useDevice((device) => ({
    share: unlockedShare(device),
    locked: credentialsOf(device).flatMap(({ purpose, protocol, state }) =>
      state === 'UNLOCKED' ? [] : { purpose, protocol, state },
    ),
    isImportant: device.vital,
  }));

  // What $on returns is handed back to React as the cleanup of the effect. Events that carry the
  // id of another device are ignored.
  useEffect(
    () => rootScope.$on('openCredentialModal', (id) => id === deviceId && openCredentials(id)),
    [deviceId],
  );
  // False as long as there is no device, so the reminder waits until the device is known to be
  // vital.
  const isReminding = Boolean(device?.isImportant) && !isNarrowView;
  useEffect(() => {
    // Whoever looks through a list of devices is not to be stopped at each of them.
    if (isReminding) inject('unlockDeviceService').displayLockedDeviceNotification(deviceId);
  }, [deviceId, isReminding]);

  // This has to stay below the effects, since React needs the same hooks to run on each render.
  if (!device) return null;
  const { share, locked } = device;
  return (
    <TitledCard
      title={translate('DEVICE.CREDENTIALS.SHARE', share)}
      mark={<UnlockedRing percentage={share.percentage} />}
      actions={
        <Button onClick={() => openCredentials(deviceId)}>
          {translate('DEVICE.CREDENTIALS.TITLE')}
        </Button>
      }
    >
      {locked.length > 0 && (
        <ul>
          {locked.map(({ purpose, protocol, state }) => {
            const { name, description } = purposeWords(purpose);
            return (
              <CardRow
                key={`${purpose} ${protocol}`}
                name={translate(`DEVICE.CREDENTIALS.LOCKED.${state}`, { purpose: name })}
                hint={description}
              />
            );
          })}
        </ul>
      )}
    </TitledCard>
  );
}
