/*
 * Draws one row of a classic list: picture, name, subtitle, time since the last change, state
 * badge and whatever accessoryType puts at the end. The row takes out the props that it handles
 * itself and passes the rest on, to ElementPicture for the image and to ElementStatusBadge for the
 * word. A press ends in clickCallback along one of two ways, through a checkbox or radio inside a
 * label, or through the row itself.
 */
import type { ReactNode } from 'react';
import { Box } from '@/kit/Box';
import { Checkbox } from '@/kit/Checkbox';
import { classNames } from '@/kit/htmlEnhancer';
import { Label } from '@/kit/Label';
import { pressable } from '@/kit/pressable';
import { Radio } from '@/kit/Radio';
import { SvgIcon } from '@/kit/SvgIcon';
import { fromNow, type Instant } from '@/platform/dates';
import { ElementPicture, type ElementPictureProps } from './ElementPicture';
import { ElementStatusBadge } from './ElementStatusBadge';
import type { ElementState } from './elementStatus';
import { translate } from './elements.texts';
import '@/kit/rows/EntityRow.css';
import './ElementRow.css';

export interface ElementRowProps extends ElementState, ElementPictureProps {
  name: string;
  subTitle?: string | undefined;
  leftBadge?: ReactNode;
  lastChangeTime?: Instant;
  /**
   * Counts only with accessoryType "action", and only while the element is not jammed.
   */
  isRebootable?: boolean | undefined;
  /** What stands at the end: an arrow, a choice, or what a press does. */
  accessoryType?: 'detail' | 'checkbox' | 'radio' | 'action' | undefined;
  isSelected?: boolean | undefined;
  /**
   * Gets undefined unless accessoryType is "action".
   */
  clickCallback?: ((action?: ElementAction) => void) | undefined;
}

export type ElementAction = 'resume' | 'reboot' | 'info';

/**
 * Needs an entry for each ElementAction, because the row looks its icon up by the action.
 */
const icons = { resume: 'play', reboot: 'rebooting', info: 'info' } as const;

/** A device, a group of devices or another thing in a classic list. A press anywhere counts. */
export function ElementRow({
  subTitle,
  leftBadge,
  lastChangeTime,
  isRebootable = false,
  accessoryType,
  isSelected = false,
  clickCallback,
  ...element
}: ElementRowProps) {
  // With a choice the row becomes a label, and the browser hands a press anywhere on it to the
  // input. The row then gets no onClick of its own, or one press would count twice.
  const Choice = choiceOf(accessoryType);
  const action = accessoryType === 'action' ? actionOf(element, isRebootable) : undefined;
  // The wrapper keeps the click or change event away from the callback, which expects an action as
  // its first argument.
  const onClick = clickCallback && (() => clickCallback(action));
  const since = fromNow(lastChangeTime, { withoutSuffix: true });
  return (
    <Box
      center="vertically"
      gap="md"
      px="md"
      py="sm"
      className={classNames('tvx-entity-row', clickCallback && 'tvx-entity-row--clickable')}
      {...(Choice ? { Component: 'label' } : { ...pressable(onClick), onClick })}
    >
      {leftBadge}
      {/* Its state stands at the end, in a word. */}
      <ElementPicture {...element} isOnline={undefined} isJammed={undefined} />
      <div className="tvx-element-row__texts">
        <Label Component="p" fontStyle="bold" ellipsis title={element.name}>
          {element.name}
        </Label>
        <Label Component="p" size="small" color="medium-gray" ellipsis>
          {element.groupType === 'FAMILY' ? translate('FAMILY_LABEL') : subTitle}
        </Label>
      </div>
      {since && (
        <Label size="small" color="medium-gray">
          {since}
        </Label>
      )}
      <ElementStatusBadge {...element} />
      {Choice && <Choice checked={isSelected} onChange={onClick} />}
      {accessoryType === 'detail' && <SvgIcon iconName="arrow-right" color="medium-gray" />}
      {action && (
        <SvgIcon
          iconName={icons[action]}
          color="light-blue"
          aria-label={translate(`ELEMENTS.ACTION.${action}`)}
        />
      )}
    </Box>
  );
}

function choiceOf(accessoryType: ElementRowProps['accessoryType']) {
  if (accessoryType === 'checkbox') return Checkbox;
  return accessoryType === 'radio' ? Radio : undefined;
}

/**
 * Jammed wins: a jammed element that is also rebootable gives "resume", not "reboot".
 */
function actionOf({ isJammed }: ElementState, isRebootable: boolean): ElementAction {
  if (isJammed) return 'resume';
  return isRebootable ? 'reboot' : 'info';
}
