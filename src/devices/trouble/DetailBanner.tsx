/*
 * Draws a message with an optional time, icon and button. It keeps no state: the caller decides on
 * the wording, the colours and what a click does, and only the time zone is taken from the device.
 */
import type { CSSProperties, ReactNode } from 'react';
import { Button } from '@/kit/Button';
import { type ColorName, fillColor, inkColor } from '@/kit/colors';
import { classNames } from '@/kit/htmlEnhancer';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { type Instant, momentText } from '@/platform/dates';
import { useDevice } from '../detail/DeviceHost';
import './DetailBanner.css';

interface DetailBannerProps {
  bannerMessage: ReactNode;
  /** What the message refers to. */
  bannerTime?: Instant;
  backgroundColor?: ColorName;
  /** The colour of the button and its icon. */
  tvxColor?: ColorName;
  /**
   * Needs a place to stand: with neither a buttonLabel nor hasBannerMessageIcon it is not shown.
   */
  tvxIconId?: IconName;
  /** The icon stands before the message instead of in the button. */
  hasBannerMessageIcon?: boolean;
  /**
   * If undefined or empty there is no button, and callback can not be reached. TroubleBanner
   * leaves out impossible actions this way.
   */
  buttonLabel?: string | undefined;
  /**
   * Changes the type and the class of the button; where it leads is still up to callback.
   */
  isLinkButton?: boolean;
  callback?: (() => void) | undefined;
}

/** One line about a device, with what can be done about it. */
export function DetailBanner({
  bannerMessage,
  bannerTime,
  backgroundColor = 'white',
  tvxColor,
  tvxIconId,
  hasBannerMessageIcon = false,
  buttonLabel,
  isLinkButton = false,
  callback,
}: DetailBannerProps) {
  // The moment is told in the zone of the agent that the device belongs to. Without an agent
  // momentText gets undefined.
  const timezone = useDevice((device) => device.getAgent()?.timezone);
  // Without a tvxColor the icon turns light-blue, while the text of the button turns medium-gray.
  const icon = tvxIconId && (
    <SvgIcon iconName={tvxIconId} size={2} color={tvxColor ?? 'light-blue'} />
  );
  return (
    <div
      className="tvx-detail-banner"
      style={{ '--tvx-banner': fillColor(backgroundColor) } as CSSProperties}
    >
      {hasBannerMessageIcon && icon}
      <p>
        {bannerMessage}
        {bannerTime && <small>{momentText(bannerTime, timezone)}</small>}
      </p>
      {buttonLabel && (
        <Button
          type={isLinkButton ? 'navigation' : 'dialog'}
          className={classNames(isLinkButton && 'tvx-detail-banner__link')}
          style={{ color: inkColor(tvxColor ?? 'medium-gray') }}
          onClick={callback}
        >
          {!hasBannerMessageIcon && icon}
          {buttonLabel}
        </Button>
      )}
    </div>
  );
}
