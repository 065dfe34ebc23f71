/*
 * Draws a message box from an optional icon, a title, an optional description, extra children and
 * an optional button. Title and description both pass through MessageText, which cuts them to
 * their thresholds and ties underlined words to the functions in messageActions. The remaining
 * props go on to Box, while the class names and the width are settled here.
 */
import { Box, type BoxProps } from '../Box';
import { Button } from '../Button';
import { type ColorName, inkColor } from '../colors';
import { classNames } from '../htmlEnhancer';
import { Label } from '../Label';
import { type IconName, SvgIcon } from '../SvgIcon';
import { type MessageActions, MessageText } from './MessageText';
import type { Markup } from './markup';
import './MessageBanner.css';

interface MessageBannerProps extends Omit<BoxProps, 'width'> {
  /** Plain, like the description, or `markup` with links, bold words and actions. */
  titleText: string | Markup;
  /**
   * Counts the characters of all parts together. At 50, a title of 50 stays whole; one of 60 plain
   * characters keeps 48, followed by a space and an ellipsis.
   */
  titleTextThreshold?: number | undefined;
  description?: string | Markup | undefined;
  descriptionTextThreshold?: number | undefined;
  titleIconName?: IconName | undefined;
  iconColor?: ColorName | undefined;
  variant?: 'neutral' | 'positive' | 'negative' | 'success' | 'warning' | undefined;
  width?: number | string | undefined;
  /**
   * The label is spoken, not shown: it becomes the aria-label of a button that holds just the
   * icon.
   */
  button?: { iconName: IconName; label: string; onClick: () => void } | undefined;
  /**
   * Shared by title and description. An underlined word whose name has no entry here is drawn
   * without a click.
   */
  messageActions?: MessageActions | undefined;
}

/** A message in a coloured box: a failure, a change under way. */
export function MessageBanner({
  titleText,
  titleTextThreshold = 50,
  description,
  descriptionTextThreshold = 120,
  titleIconName,
  iconColor,
  variant = 'neutral',
  width,
  button,
  messageActions,
  className,
  style,
  children,
  ...props
}: MessageBannerProps) {
  return (
    <Box
      center="vertically"
      gap="md"
      data-testid="message-banner"
      {...props}
      className={classNames('tvx-message', `tvx-message--${variant}`, className)}
      style={{ ...style, width: cssWidth(width) }}
    >
      {titleIconName && (
        <SvgIcon
          iconName={titleIconName}
          className="tvx-message__icon"
          style={{ color: iconColor && inkColor(iconColor) }}
        />
      )}
      <div className="tvx-message__texts">
        <Label Component="p" fontStyle="bold" data-testid="message-banner-title">
          <MessageText text={titleText} threshold={titleTextThreshold} actions={messageActions} />
        </Label>
        {description && (
          <Label Component="p" size="light" data-testid="message-banner-description">
            <MessageText
              text={description}
              threshold={descriptionTextThreshold}
              actions={messageActions}
            />
          </Label>
        )}
        {children}
      </div>
      {button && (
        <Button
          type="navigation"
          height="small"
          aria-label={button.label}
          onClick={() => button.onClick()}
        >
          <SvgIcon iconName={button.iconName} />
        </Button>
      )}
    </Box>
  );
}

/**
 * Turns a string of digits into a number, because React adds px to a numeric width but not to a
 * string: "320" becomes 320, while "50%" and "12.5" stay as they are.
 */
function cssWidth(width: number | string | undefined): number | string | undefined {
  return typeof width === 'string' && /^\d+$/.test(width) ? Number(width) : width;
}
