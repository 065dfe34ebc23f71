import type { ReactNode } from 'react';
import './CardRow.css';

interface CardRowProps {
  name: ReactNode;
  /** A second line. */
  hint?: ReactNode;
  /** An icon or a figure before the name. */
  mark?: ReactNode;
  /** At the far end: a state, a switch, buttons. */
  children?: ReactNode;
  'data-testid'?: string | undefined;
}

/** One of several things in a card; it stands in a `ul`. */
export function CardRow({ name, hint, mark, children, ...props }: CardRowProps) {
  return (
    <li {...props} className="tvx-card-row">
      {mark}
      <div className="tvx-card-row__texts">
        <strong>{name}</strong>
        {hint && <small>{hint}</small>}
      </div>
      {children}
    </li>
  );
}
