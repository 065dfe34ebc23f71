import { Card } from '@/kit/Card';
import { useDeviceHost } from '../detail/DeviceHost';
import { CredentialList } from './CredentialList';
import { CredentialsHeading } from './CredentialsHeading';
import { LockNotice, type LockNoticeProps } from './LockNotice';
import './UnlockBanner.css';

/**
 * Stands in place of a tab that a device shows only to those who have a password:
 *
 *   const isLocked = useDevice((device) => device.isLocked('os-management'));
 *   if (isLocked) return <UnlockBanner purpose="os-management" />;
 */
export function UnlockBanner(notice: LockNoticeProps) {
  const { deviceId } = useDeviceHost();
  return (
    <div className="tvx-unlock-banner">
      <LockNotice {...notice} />
      <Card Component="section" flexDirection="column">
        <CredentialsHeading deviceId={deviceId} />
        <CredentialList deviceId={deviceId} />
      </Card>
    </div>
  );
}
