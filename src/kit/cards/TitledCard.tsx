import { type ReactNode, useId } from 'react';
import { figure } from '@/platform/figures';
import { Boundary } from '../Boundary';
import type { BoxProps } from '../Box';
import { Card } from '../Card';
import { classNames } from '../htmlEnhancer';
import { PartMissing } from '../PartMissing';
import './TitledCard.css';

interface CardHeadingProps {
  id?: string | undefined;
  title: ReactNode;
  /** How many there are. */
  count?: number | undefined;
  /** A second line. */
  hint?: ReactNode;
  /** An icon or a figure before the title. */
  mark?: ReactNode;
  /** Buttons at the far end. */
  actions?: ReactNode;
  /** Below another heading it is an "h3". */
  Heading?: 'h2' | 'h3' | undefined;
}

/** What a card, or a part of one, is about. */
export function CardHeading({
  id,
  title,
  count,
  hint,
  mark,
  actions,
  Heading = 'h2',
}: CardHeadingProps) {
  return (
    <header className="tvx-card-heading">
      {mark}
      <div className="tvx-card-heading__texts">
        <Heading id={id}>{title}</Heading>
        {count !== undefined && <span>{figure(count)}</span>}
        {hint && <small>{hint}</small>}
      </div>
      {actions}
    </header>
  );
}

type TitledCardProps = Omit<CardHeadingProps, 'id' | 'Heading'> & Omit<BoxProps, 'title'>;

/**
 * A card with its heading, and what belongs to it: facts, a chart, or a list of rows.
 *
 *   <TitledCard title="Guests" count={guests.length} actions={<Button>Invite</Button>}>
 *     <ul>
 *       {guests.map((guest) => (
 *         <CardRow key={guest.id} name={guest.name} hint={guest.email}>
 */
export function TitledCard({
  title,
  count,
  hint,
  mark,
  actions,
  className,
  children,
  ...props
}: TitledCardProps) {
  const id = useId();
  return (
    <Card
      Component="section"
      aria-labelledby={id}
      flexDirection="column"
      {...props}
      className={classNames('tvx-titled-card', className)}
    >
      <CardHeading {...{ id, title, count, hint, mark, actions }} />
      <Boundary fallback={<PartMissing />}>{children}</Boundary>
    </Card>
  );
}
