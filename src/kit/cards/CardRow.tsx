import type { ReactNode } from 'react';
import { Boundary } from '../Boundary';
import { translate } from '../kit.texts';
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

/** One of several things in a card; it stands in a `ul`. One that can't be shown takes no other along. */
export const CardRow = (props: CardRowProps) => (
  <Boundary fallback={<li className="tvx-card-row">{translate('KIT.CANT_BE_SHOWN')}</li>}>
    <Row {...props} />
  </Boundary>
);

function Row({ name, hint, mark, children, ...props }: CardRowProps) {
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
