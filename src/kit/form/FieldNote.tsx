/*
 * Shows a hint or, in its place, a problem, with the used length beside it.
 */
import type { ReactNode } from 'react';
import { SvgIcon } from '../SvgIcon';
import './Field.css';

interface FieldNoteProps {
  id: string;
  hint?: ReactNode;
  problem?: ReactNode;
  /** How much of the longest text is used. */
  used?: ReactNode;
}

/** The line below a control. */
export function FieldNote({ id, hint, problem, used }: FieldNoteProps) {
  // The live region is there even when empty, so that screen readers notice what appears in it.
  // The count stands outside, or each key could be announced.
  return (
    <div className="tvx-field__note">
      <div id={id} aria-live="polite">
        {problem ? (
          <span className="tvx-field__problem">
            <SvgIcon iconName="alert" size={1} />
            {problem}
          </span>
        ) : (
          hint
        )}
      </div>
      {used && <span className="tvx-field__used">{used}</span>}
    </div>
  );
}
