/*
 * Lets people ask for the link to a maker's page and then copy or open it. The card does not store
 * the link: a generated one goes out through onLinkChange, and the button changes from asking to
 * copying once the caller passes it back in. A caller may also replace the request with its own
 * callback.
 */
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { SquareSvgIcon } from '@/kit/cards/TintedIcon';
import { Label } from '@/kit/Label';
import type { IconName } from '@/kit/SvgIcon';
import { browserControls, externalBrowser } from '@/platform/externalBrowser';
import { copyText } from '@/platform/files';
import { inject } from '@/platform/injector';
import type { AuthenticationStatus } from '@/requests/devices/deviceRecord';
import { translate } from './access.texts';
import { requestLink } from './requestLink';
import './DeviceUnlock.css';

interface DeviceUnlockProps {
  icon: IconName;
  description: string;
  buttonLabel: string;
  copyButtonLabel: string;
  /**
   * Hides only the button that asks for the link; a link that is there can still be copied.
   */
  isButtonHidden?: boolean;
  deviceId: number;
  /**
   * AUTHENTICATED takes away the button for asking. Other values, or none, leave it.
   */
  authenticationStatus?: AuthenticationStatus | undefined;
  /** Where people let us into the device. Empty until it was asked for. */
  link?: string;
  /**
   * Called only with a link that is not empty, so a request without a result leaves the caller's
   * value as it was.
   */
  onLinkChange?: (link: string) => void;
  /**
   * Governs just the clickable text. The copy button appears for any link that is not empty.
   */
  showLink?: boolean;
  /** Takes the place of asking for a link. */
  clickCallback?: () => void;
}

/** For devices that are unlocked on a page of their maker, not with a password here. */
export function DeviceUnlock({
  icon,
  description,
  buttonLabel,
  copyButtonLabel,
  isButtonHidden = false,
  deviceId,
  authenticationStatus,
  link,
  onLinkChange,
  showLink = false,
  clickCallback,
}: DeviceUnlockProps) {
  const isUnlocked = authenticationStatus === 'AUTHENTICATED';

  async function generateLink() {
    // Returns before the request, so onLinkChange is not called from here when a callback is
    // given.
    if (clickCallback) return clickCallback();
    // Only an empty string leads to a request. With undefined the comparison is false, the request
    // is skipped and a click does nothing.
    const generated = link === '' && (await requestLink(deviceId));
    if (generated) onLinkChange?.(generated);
  }

  return (
    <Card className="tvx-device-unlock">
      <SquareSvgIcon iconName={icon} color="dark-blue" />
      <div>
        <p>{description}</p>
        {link && showLink && (
          <Label isLink onClick={() => externalBrowser.openUrl(link, false, browserControls)}>
            {link}
          </Label>
        )}
      </div>
      {link && <Button onClick={() => void copy(link)}>{copyButtonLabel}</Button>}
      {!link && !isButtonHidden && !isUnlocked && (
        <Button onClick={() => void generateLink()}>{buttonLabel}</Button>
      )}
    </Card>
  );
}

/**
 * Tells the outcome either way. A copyText that rejects ends in the negative alert, so the callers
 * can drop the promise.
 */
async function copy(link: string): Promise<void> {
  const { alert } = inject('tvxPopup');
  try {
    await copyText(link);
    void alert({
      type: 'positive',
      iconClass: 'icon-tick-circle',
      cssClass: 'tvx-copy-confirm-popup',
      title: translate('DEVICE.DETAILS.UNLOCK_COPY.TITLE'),
      okText: translate('DEVICE.DETAILS.UNLOCK_COPY.OK_BTN'),
    });
  } catch {
    void alert({ type: 'negative', title: translate('SOMETHING_WENT_WRONG') });
  }
}
