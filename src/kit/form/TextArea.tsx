import type { TextareaHTMLAttributes } from 'react';
import { classNames } from '../htmlEnhancer';
import '../Input.css';
import './TextArea.css';

interface TextAreaProps extends TextareaHTMLAttributes<HTMLTextAreaElement> {
  error?: boolean | undefined;
}

/** A text of several lines; it grows with what is typed. */
export function TextArea({ error = false, className, ...props }: TextAreaProps) {
  return (
    <textarea
      rows={3}
      aria-invalid={error || undefined}
      {...props}
      className={classNames('tvx-text-area', error && 'tvx-input--error', className)}
    />
  );
}
