/*
 * Draws one credential as a card row: name, description and icon follow from its purpose, the
 * badge from its state. Whatever is not unlocked offers to unlock, while an unlocked credential
 * offers removal only if it is removable. The row keeps no state of its own, so it changes only
 * when a new credential is passed in.
 */
import { Badge, type BadgeProps } from '@/kit/Badge';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { HeaderIcon } from '@/kit/rows/HeaderIcon';
import { Spinner } from '@/kit/Spinner';
import type { IconName } from '@/kit/SvgIcon';
import type { TextKey } from '@/platform/texts';
import { translate } from './access.texts';
import { askToUnlock } from './askToUnlock';
import type { DeviceCredential } from './deviceCredentials';
import { purposeWords } from './purposes';
import { removeCredential } from './removeCredential';

interface CredentialRowProps {
  deviceId: number;
  /**
   * Kept whole besides being taken apart below, because removeCredential takes the credential
   * itself.
   */
  credential: DeviceCredential;
}

interface StateLook {
  /**
   * A key and not the words, so that translating happens while the row is drawn.
   */
  text: TextKey;
  variant: BadgeProps['variant'];
  iconName: IconName;
}

/**
 * The Record type demands an entry for each state, so a state added to DeviceCredential does not
 * compile until it has a look here.
 */
const looks: Record<DeviceCredential['state'], StateLook> = {
  UNLOCKED: { text: 'DEVICE.CREDENTIALS.UNLOCKED', variant: 'success', iconName: 'online' },
  REFUSED: { text: 'DEVICE.CREDENTIALS.REFUSED', variant: 'negative', iconName: 'offline' },
  MISSING: { text: 'DEVICE.CREDENTIALS.MISSING', variant: 'neutral', iconName: 'idle' },
  PENDING: { text: 'DEVICE.CREDENTIALS.PENDING', variant: 'neutral', iconName: 'idle' },
};

export function CredentialRow({ deviceId, credential }: CredentialRowProps) {
  // Protocol or username may be empty. Both are filtered before they are joined, so "ssh" and
  // "admin" give "ssh · admin", and "ssh" alone gives "ssh" without a dangling dot.
  const { purpose, protocol, username, state, isRemovable } = credential;
  const { name, description, icon } = purposeWords(purpose);
  // What remains in look is spread onto the badge as its props, so REFUSED becomes a negative
  // badge with the offline icon. The text is taken out first because it is a key, which also
  // labels the spinner.
  const { text, ...look } = looks[state];
  return (
    <CardRow
      name={name}
      hint={
        <>
          {description}
          <span className="tvx-credentials__state">
            <Badge Component="span" {...look}>
              {translate(text)}
            </Badge>
            {[protocol, username].filter(Boolean).join(' · ')}
          </span>
        </>
      }
      mark={<HeaderIcon iconName={icon} />}
    >
      {state === 'PENDING' && <Spinner role="status" aria-label={translate(text)} />}
      {/* A device that never answers would keep everybody from trying another password. */}
      {state !== 'UNLOCKED' && (
        <Button
          aria-label={translate('DEVICE.UNLOCK.UNLOCK_PURPOSE', { purpose: name })}
          onClick={() => askToUnlock(deviceId, purpose)}
        >
          {translate('DEVICE.UNLOCK.UNLOCK')}
        </Button>
      )}
      {state === 'UNLOCKED' && isRemovable && (
        <Button
          className="tvx-credentials__remove"
          aria-label={translate('DEVICE.CREDENTIALS.REMOVE_FOR', { purpose: name })}
          onClick={() => void removeCredential(deviceId, credential)}
        >
          {translate('DEVICE.CREDENTIALS.REMOVE')}
        </Button>
      )}
    </CardRow>
  );
}
