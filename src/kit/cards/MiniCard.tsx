/*
 * Shows a card from a catalogue in one of two layouts. `MiniCard` decides whether the card can be
 * pressed and how it is marked, then hands the content to the chosen layout inside a `LoadingBox`.
 * The id of the title is made here and passed down, so that the title and the button named after
 * it agree.
 */
import { type ReactNode, useId } from 'react';
import type { ButtonProps } from '../Button';
import type { ColorName } from '../colors';
import { classNames } from '../htmlEnhancer';
import { LoadingBox, type LoadingBoxProps } from '../LoadingBox';
import { pressable } from '../pressable';
import type { IconName } from '../SvgIcon';
import { MiniCardLayoutCompact } from './MiniCardLayoutCompact';
import { MiniCardLayoutFull } from './MiniCardLayoutFull';
import './MiniCard.css';

export interface MiniCardContent {
  title?: ReactNode;
  description?: ReactNode;
  /** A word in a badge. */
  tag?: ReactNode;
  tagDescription?: ReactNode;
  icon?: { iconName: IconName; color?: ColorName | undefined } | undefined;
  /** Shown on a card without icon. A click on it is a click on the card as well. */
  button?:
    | { iconName: IconName; variant?: ButtonProps['variant']; onClick?: ButtonProps['onClick'] }
    | undefined;
  logo?: { url?: string | undefined; backgroundColor?: string | undefined } | undefined;
}

/**
 * A layout has to put `titleId` on its title, or the button loses its name.
 */
export interface MiniCardLayoutProps extends MiniCardContent {
  titleId: string;
}

/**
 * Names used by the content are removed from the box's props, so that `title`, for one, can be any
 * node.
 */
interface MiniCardProps extends MiniCardContent, Omit<LoadingBoxProps, keyof MiniCardContent> {
  layout?: 'full' | 'compact' | undefined;
  isLoading?: boolean | undefined;
  isDisabled?: boolean | undefined;
}

/** Something to choose from a catalogue. */
export function MiniCard({
  layout = 'full',
  title,
  description,
  tag,
  tagDescription,
  icon,
  button,
  logo,
  isLoading = false,
  isDisabled = false,
  onClick,
  className,
  ...props
}: MiniCardProps) {
  const titleId = useId();
  const isCompact = layout === 'compact';
  const Layout = isCompact ? MiniCardLayoutCompact : MiniCardLayoutFull;
  // Has to match what the layouts draw. With a button and a logo address but no icon, the full
  // layout shows both, while in the compact one the logo takes the button's place and the card
  // itself must be pressable.
  const hasButton = Boolean(button && !icon && !(isCompact && logo?.url));
  // Undefined while disabled or loading, which removes the click handler and the clickable class
  // together.
  const onPress = isDisabled || isLoading ? undefined : onClick;
  // A card with a button leaves `pressable` to cards without one, so the keyboard doesn't meet two
  // controls for one task. `onClick` stays on the card either way and receives clicks that bubble
  // up from the button.
  return (
    <LoadingBox
      data-testid="mini-card-container"
      loading={isLoading}
      hideChildrenOnLoading
      spinnerWidth={isCompact ? 20 : 30}
      aria-disabled={isDisabled || undefined}
      {...(!hasButton && pressable(onPress))}
      {...props}
      className={classNames(
        'tvx-mini-card',
        isCompact && 'tvx-mini-card--compact',
        Boolean(description) && 'tvx-mini-card--described',
        onPress && 'tvx-mini-card--clickable',
        isDisabled && 'tvx-mini-card--disabled',
        className,
      )}
      onClick={onPress}
    >
      <Layout {...{ title, titleId, description, tag, tagDescription, icon, button, logo }} />
    </LoadingBox>
  );
}
