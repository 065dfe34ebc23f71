import { isValidElement, type ReactElement } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { translate } from './detail.texts';
import './DeviceTile.css';

interface DeviceTileProps {
  tileTitle: string;
  /** An icon's name, or an element for an icon of several layers. */
  tileIcon: IconName | ReactElement;
  /** What a touch leads to. */
  tileAccessoryIcon?: IconName | undefined;
  /** Takes the place of the accessory until the device is unlocked. */
  showLockIcon?: boolean;
  tileClass?: string;
  clickCallback?: () => void;
}

/** One more thing that a device offers, in a line of its own. */
export function DeviceTile({
  tileTitle,
  tileIcon,
  tileAccessoryIcon,
  showLockIcon = false,
  tileClass,
  clickCallback,
}: DeviceTileProps) {
  const accessory = showLockIcon ? 'lock' : tileAccessoryIcon;
  return (
    <button
      type="button"
      className={classNames('tvx-device-tile', tileClass)}
      onClick={() => clickCallback?.()}
    >
      {isValidElement(tileIcon) ? tileIcon : <SvgIcon iconName={tileIcon as IconName} />}
      <span>{tileTitle}</span>
      {accessory && (
        <SvgIcon
          iconName={accessory}
          size={2}
          aria-label={showLockIcon ? translate('DEVICE.DETAILS.LOCKED') : undefined}
        />
      )}
    </button>
  );
}
