import { type FocusEvent, use, useState } from 'react';
import { afterPress } from '../afterPress';
import { isLookAway } from '../isLookAway';
import { translate } from '../kit.texts';
import { FormContext } from './formContext';

export interface Checked<Value> {
  value: Value;
  /** Marked by a star; an empty text, an empty list and an open tick are refused. */
  required?: boolean | undefined;
  /** Blanks alone are a text, too. */
  keepsBlanks?: boolean | undefined;
  /** What is wrong with the value, in words. It is said of a missing one too, in place of "required". */
  problem?: string | undefined;
  disabled?: boolean | undefined;
}

/** What is wrong with a field, and whether it is time to say so. */
export function useProblem<Value>({
  value,
  required,
  keepsBlanks,
  problem,
  disabled,
}: Checked<Value>) {
  const { hasProblems, checksTyping } = use(FormContext);
  const [isLeft, setLeft] = useState(false);
  const [first] = useState(value);
  const isMissing = keepsBlanks ? value === '' : isEmpty(value);
  const missing = required && isMissing ? translate('KIT.REQUIRED') : undefined;
  const wrong = disabled ? undefined : (problem ?? missing);
  const isTimeToTell = isLeft || hasProblems || (checksTyping && value !== first);

  return {
    /** The problem as people see it. */
    shown: isTimeToTell ? wrong : undefined,
    /** For the frame of the field; the form finds by them what is still wrong. */
    frame: {
      ...(wrong && { 'data-wrong': true }),
      onBlur(event: FocusEvent) {
        const { target, relatedTarget, currentTarget } = event;
        if (isLookAway(event)) return;
        // Whoever chooses in a list or a dialog of the field has not left it.
        const layer = relatedTarget?.closest('dialog, [popover]');
        if ((layer && !layer.contains(target)) || currentTarget.contains(relatedTarget)) return;
        afterPress(target, () => setLeft(true));
      },
    },
  };
}

function isEmpty(value: unknown): boolean {
  if (typeof value === 'string') return value.trim() === '';
  if (Array.isArray(value)) return value.length === 0;
  return value === undefined || value === null || value === false;
}
