/*
 * Shows one entity as a line with a status, a picture or icon, two lines of text and room for
 * controls at the end. It has two ways to work. Without an input, a click anywhere reaches
 * onClick, and the texts act as the button for the keyboard. With RightInputComponent the row
 * becomes the label of that input, which then takes both the keyboard and the click that counts.
 */
import type { ComponentType, MouseEvent, ReactNode } from 'react';
import type { Instant } from '@/platform/dates';
import { Box, type BoxProps } from '../Box';
import { classNames } from '../htmlEnhancer';
import { Label, type LabelProps } from '../Label';
import { pressable } from '../pressable';
import type { IconName } from '../SvgIcon';
import { type Status, StatusBadge } from '../status/StatusBadge';
import { HeaderIcon } from './HeaderIcon';
import './EntityRow.css';

/** What the row gives its check box or radio button. */
export interface RowInputProps {
  /**
   * Must end up on the input element itself: the label finds the input by it, and the row knows
   * the input's click by it.
   */
  id: string;
  name: string;
  /**
   * The id of the row's entity, so a handler can tell from it which row was chosen.
   */
  value: number;
}

interface EntityRowProps extends Omit<BoxProps, 'id' | 'title'> {
  id: number;
  title: string;
  subTitle?: ReactNode;
  icon?: IconName | undefined;
  /** Stands in place of the icon. */
  picture?: ReactNode;
  /**
   * Three cases: true and false both draw a badge, while undefined means not known and, without a
   * status, draws none.
   */
  isOnline?: boolean | undefined;
  /** In place of `isOnline`. */
  status?: Status | undefined;
  lastStatusChange?: Instant;
  rightBlockTitle?: ReactNode;
  rightBlockSubTitle?: ReactNode;
  /**
   * Has to be the same component from one render to the next, or React builds the input anew and
   * it loses its focus and state.
   */
  RightInputComponent?: ComponentType<RowInputProps> | undefined;
  RightComponent?: ComponentType | undefined;
}

/** A site or a device in a list. With an input the whole row is its label. */
export function EntityRow({
  id,
  title,
  subTitle,
  icon,
  picture,
  isOnline,
  status,
  lastStatusChange,
  rightBlockTitle,
  rightBlockSubTitle,
  onClick,
  RightInputComponent,
  RightComponent,
  className,
  children,
  ...props
}: EntityRowProps) {
  // Two rows with the same id on one page would share this one, and both labels would then lead to
  // the first input.
  const inputId = `entity-row-${id}`;

  /** A label clicks its input, whose click arrives here as well: only that one counts. */
  function onLabelClick(event: MouseEvent<HTMLElement>) {
    // For id 7, a click on the title has another target and is passed over. The browser then
    // clicks the input, and that click bubbles up with the target id "entity-row-7" and calls
    // onClick once.
    if ((event.target as Element).id === inputId) onClick?.(event);
  }

  // The other props come after the row's defaults and can replace them, such as the gap or the
  // test id. The class name comes last, because it is joined to the row's own instead of replacing
  // it.
  return (
    <Box
      {...(RightInputComponent
        ? { Component: 'label', htmlFor: inputId, onClick: onLabelClick }
        : { onClick })}
      center="vertically"
      gap="md"
      px="md"
      py="sm"
      width="100%"
      data-testid="entityRow"
      {...props}
      className={classNames(
        'tvx-entity-row',
        (onClick || RightInputComponent) && 'tvx-entity-row--clickable',
        className,
      )}
    >
      {(status || isOnline !== undefined) && (
        <StatusBadge isOnline={isOnline} status={status} lastStatusChange={lastStatusChange} />
      )}
      {picture || (icon && <HeaderIcon iconName={icon} />)}
      <div
        className="tvx-entity-row__texts"
        // The keyboard's way in: the row itself may hold other controls.
        {...(!RightInputComponent && pressable(onClick))}
      >
        <Line data-testid="titlesRow">
          <Label fontStyle="bold" color="dark-blue" ellipsis title={title}>
            {title}
          </Label>
          {rightBlockTitle && <RightText>{rightBlockTitle}</RightText>}
        </Line>
        {(subTitle || rightBlockSubTitle) && (
          <Line data-testid="subtitlesRow">
            {typeof subTitle === 'string' ? (
              <Label size="small" color="medium-gray" ellipsis>
                {subTitle}
              </Label>
            ) : (
              subTitle
            )}
            {rightBlockSubTitle && <RightText size="small">{rightBlockSubTitle}</RightText>}
          </Line>
        )}
      </div>
      {RightInputComponent && (
        <RightInputComponent id={inputId} name="selectEntityRow" value={id} />
      )}
      {RightComponent && <RightComponent />}
      {children}
    </Box>
  );
}

/**
 * One line of the texts, with its right-hand part kept level with the left.
 */
function Line(props: BoxProps) {
  return <Box gap="md" alignItems="center" {...props} />;
}

/**
 * The props come last, so a className passed here would push out the one that the style sheet
 * relies on.
 */
function RightText(props: LabelProps) {
  return <Label color="dark-blue" ellipsis className="tvx-entity-row__right" {...props} />;
}
