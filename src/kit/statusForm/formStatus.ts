/*
 * Holds the rules for how a field's status changes and which colours it gets. Both functions are
 * pure: `nextStatus` makes a status from the last one and an event, as a reducer does, and
 * `computeColor` reads the colours from the result. Whoever uses them keeps the status.
 */
import type { ColorName } from '../colors';

/** Four things that are true of a field side by side, each in a state of its own. */
export interface FormStatus {
  behaviour: 'enabled' | 'disabled' | 'error';
  hover: 'hoverOn' | 'hoverOff';
  focus: 'focusOn' | 'focusOff';
  /** It is filled in. */
  active: 'activeOn' | 'activeOff';
}

export type FormEvent =
  | { type: 'enable' | 'disable' }
  | { type: 'error' | 'hover' | 'focus'; flag: boolean }
  | { type: 'change'; value: string | undefined };

export const restingStatus: FormStatus = {
  behaviour: 'enabled',
  hover: 'hoverOff',
  focus: 'focusOff',
  active: 'activeOff',
};

/** A disabled field takes no notice of pointer, focus and errors. */
export function nextStatus(status: FormStatus, event: FormEvent): FormStatus {
  const isDisabled = status.behaviour === 'disabled';
  switch (event.type) {
    case 'enable':
      return { ...status, behaviour: 'enabled' };
    case 'disable':
      return { ...status, behaviour: 'disabled' };
    case 'error':
      // The same object is returned while disabled, so a reducer sees no change. Otherwise a
      // cleared error leads back to "enabled".
      return isDisabled ? status : { ...status, behaviour: event.flag ? 'error' : 'enabled' };
    case 'hover':
      // While disabled, the next pointer event switches hover off, even one that was on before.
      // Focus works likewise.
      return { ...status, hover: event.flag && !isDisabled ? 'hoverOn' : 'hoverOff' };
    case 'focus':
      return { ...status, focus: event.flag && !isDisabled ? 'focusOn' : 'focusOff' };
    case 'change':
      // Applies while disabled too. An empty string counts as not filled in, just like
      // `undefined`.
      return { ...status, active: event.value ? 'activeOn' : 'activeOff' };
  }
}

/**
 * The order decides: disabled, then error, then use. An error therefore hides focus and hover.
 */
export function computeColor({ behaviour, hover, focus, active }: FormStatus): {
  textColor: ColorName;
  iconColor: ColorName;
} {
  if (behaviour === 'disabled') return { textColor: 'section-gray', iconColor: 'section-gray' };
  if (behaviour === 'error') return { textColor: 'offline', iconColor: 'offline' };
  // Focus or a value colours both; hover alone colours just the icon.
  const isInUse = focus === 'focusOn' || active === 'activeOn';
  return {
    textColor: isInUse ? 'light-blue' : 'medium-gray',
    iconColor: isInUse || hover === 'hoverOn' ? 'light-blue' : 'medium-gray',
  };
}
