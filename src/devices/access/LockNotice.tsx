/*
 * Explains that a part of a device is locked and offers to unlock it. Everything is read from the
 * device of the surrounding host, for one purpose at a time. While a password is being checked a
 * waiting line takes the place of the button, so nobody starts a second attempt from here. A
 * refused password is told above either of them, with the user it was tried for.
 */
import { getDeviceLockState } from '@/domain/devices/facts/accessKeys';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { Spinner } from '@/kit/Spinner';
import { SvgIcon } from '@/kit/SvgIcon';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { translate } from './access.texts';
import { askToUnlock } from './askToUnlock';
import { purposeWords } from './purposes';
import './LockNotice.css';

/**
 * UnlockBanner takes the same props and passes them on untouched, so a property added here can be
 * set there as well.
 */
export interface LockNoticeProps {
  /** "os-management" */
  purpose?: string;
  /** What is locked, when it isn't called like its purpose. */
  tabName?: string;
  /** Replaces the heading. */
  overrideLabel?: string;
}

/** For a locked card among others; a whole tab shows `UnlockBanner`. */
export function LockNotice({
  purpose = 'device-management',
  tabName: givenName,
  overrideLabel,
}: LockNoticeProps) {
  const { deviceId } = useDeviceHost();
  // Lock state and key are asked for the same purpose, so the refusal and the waiting line speak
  // of the same password. The key may be missing, which is why it is read with a question mark
  // below.
  const device = useDevice((device) => ({
    name: device.enriched_name,
    isPending: getDeviceLockState(device, purpose).isPending,
    key: device.hasAuthenticationFor(purpose),
  }));
  // Nothing is drawn without a device, as both the heading and the button need one.
  if (!device) return null;
  // Gives the name that stands in when no tabName is set, and the description of what the purpose
  // opens.
  const words = purposeWords(purpose);
  // A given name also changes the explanation. With "Disks" the title reads "Disks is locked" and
  // the general sentence follows, because the description of the purpose may not fit that name. An
  // overrideLabel replaces just the heading above; the title keeps this name.
  const tabName = givenName ?? words.name;
  const { name, isPending, key } = device;
  return (
    <Card Component="section" flexDirection="column" className="tvx-lock-notice">
      <header>
        <h2>
          {overrideLabel ??
            translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.UNLOCK_DEVICE.HEADING', {
              tabName,
              device: name,
            })}
        </h2>
        <p>{translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.PASSWORD_PROTECTED_DEVICE')}</p>
      </header>
      <div className="tvx-lock-notice__body">
        <span className="tvx-lock-notice__lock">
          <SvgIcon iconName="lock" size="large" />
        </span>
        <h3>
          {translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.UNLOCK_DEVICE.TITLE', { tabName })}
        </h3>
        <p>
          {givenName
            ? translate('DEVICE.UNLOCK.OPENS_MORE')
            : translate('DEVICE.UNLOCK.OPENS', { what: words.description })}
        </p>
        {key?.authentication_status === 'WRONG_CREDENTIALS' && (
          <div className="tvx-lock-notice__refusal">
            <SvgIcon iconName="notice2" />
            <p>
              <strong>
                {translate('DEVICE.UNLOCK.REFUSED', { device: name, username: key.username })}
              </strong>
              <small>{translate('DEVICE.UNLOCK.REFUSED_HINT')}</small>
            </p>
          </div>
        )}
        {isPending ? (
          <div role="status" className="tvx-lock-notice__pending">
            <Spinner />
            {translate('DEVICE.UNLOCK.CHECKING', { device: name })}
          </div>
        ) : (
          <Button
            variant="positive"
            leftIcon={<SvgIcon iconName="unlock" />}
            onClick={() => askToUnlock(deviceId, purpose)}
          >
            {translate('UNLOCK_NOW')}
          </Button>
        )}
      </div>
    </Card>
  );
}
