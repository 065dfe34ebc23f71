import { TitledCard } from '@/kit/cards/TitledCard';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { translate } from './access.texts';
import { CredentialList } from './CredentialList';
import { unlockedShare } from './deviceCredentials';
import { LockNotice, type LockNoticeProps } from './LockNotice';
import { UnlockedRing } from './UnlockedRing';
import './UnlockBanner.css';

/**
 * Stands in place of a tab that a device shows only to those who have a password:
 *
 *   const isLocked = useDevice((device) => device.isLocked('os-management'));
 *   if (isLocked) return <UnlockBanner purpose="os-management" />;
 */
export function UnlockBanner(notice: LockNoticeProps) {
  const { deviceId } = useDeviceHost();
  const share = useDevice(unlockedShare);
  return (
    <div className="tvx-unlock-banner">
      <LockNotice {...notice} />
      {share && (
        <TitledCard
          title={translate('DEVICE.CREDENTIALS.TITLE')}
          hint={translate('DEVICE.CREDENTIALS.SHARE', share)}
          mark={<UnlockedRing percentage={share.percentage} />}
        >
          <CredentialList deviceId={deviceId} />
        </TitledCard>
      )}
    </div>
  );
}
