import { useState } from 'react';

const FOCUSABLE = 'input, select, textarea, button, [tabindex]';

/** Looks whether fields may be sent. If not, they say why, and the first wrong one gets the focus. */
export function useCheck() {
  const [hasProblems, setProblems] = useState(false);
  function isRight(form: Element): boolean {
    const wrong = form.querySelector('[data-wrong]');
    setProblems(Boolean(wrong));
    // A field of several controls marks the wrong ones.
    const control = wrong?.querySelector('[data-wrong]') ?? wrong?.querySelector(FOCUSABLE);
    (control as HTMLElement | undefined)?.focus();
    return !wrong;
  }
  return { hasProblems, isRight };
}
