import { type ReactNode, useEffect, useRef } from 'react';
import { StateLink } from '@/components/StateLink';
import { TitledCard } from '@/kit/cards/TitledCard';
import { translate } from './controllers.texts';

export interface ControllerLink {
  name: string;
  link: { to: string; params: Record<string, unknown> };
}

interface ControllerCardProps {
  controller: ControllerLink;
  /** The address names it: it comes into view. */
  isAskedFor?: boolean;
  hint?: ReactNode;
  /** What is the matter with the controller itself. */
  state?: ReactNode;
  /** A row for each node. */
  children: ReactNode[];
}

/** A controller, the way to its own screen, and what hangs on it. */
export function ControllerCard({
  controller,
  isAskedFor = false,
  hint,
  state,
  children,
}: ControllerCardProps) {
  const card = useRef<HTMLElement>(null);
  useEffect(() => {
    if (isAskedFor) card.current?.scrollIntoView({ block: 'nearest' });
  }, [isAskedFor]);
  return (
    <TitledCard
      ref={card}
      className="tvx-nodes__card"
      title={<StateLink {...controller.link}>{controller.name}</StateLink>}
      count={children.length}
      hint={hint}
      actions={state}
    >
      {children.length > 0 ? (
        <ul>{children}</ul>
      ) : (
        <p className="tvx-nodes__none">{translate('CONTROLLERS.NO_NODES')}</p>
      )}
    </TitledCard>
  );
}
