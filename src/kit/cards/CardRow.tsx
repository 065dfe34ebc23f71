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
}

/** One of several things in a card; it stands in a `ul`. */
export function CardRow({ name, hint, mark, children }: CardRowProps) {
  return (
    <li className="tvx-card-row">
      {mark}
      <div className="tvx-card-row__texts">
        <strong>{name}</strong>
        {hint && <small>{hint}</small>}
      </div>
      {children}
    </li>
  );
}
