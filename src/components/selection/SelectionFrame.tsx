import { type ReactNode, useId, useState } from 'react';
import { Card } from '@/kit/Card';
import { Modal } from '@/kit/layers/Modal';
import { OutcomeCard } from '../outcome/OutcomeCard';
import { WithOutcome } from '../outcome/WithOutcome';
import { useMediaQuery } from '../useMediaQuery';
import { EndSelection, SelectionBar } from './SelectionBar';
import './SelectionFrame.css';

interface SelectionFrameProps {
  hasSelection: boolean;
  /** What is selected: "2 devices selected". */
  title: string;
  /** More about it: "on 2 sites". */
  detail?: ReactNode;
  /** What can be done with the selection. */
  column?: ReactNode;
  onEnd: () => void;
  /** What the host does with the selection in place of the column. */
  onChooseAction?: (() => void) | undefined;
  /** The list, with an `OutcomeCard` above it. */
  children: ReactNode;
}

/**
 * A list and, while something in it is selected, what can be done with that: beside it, or where there
 * is no room for both, behind a bar at its lower edge.
 */
export function SelectionFrame({
  hasSelection,
  title,
  detail,
  column,
  onEnd,
  onChooseAction,
  children,
}: SelectionFrameProps) {
  const titleId = useId();
  const isWide = useMediaQuery('(min-width: 1200px)');
  const [isOpen, setOpen] = useState(false);
  const isOver = isOpen && hasSelection && !isWide;
  // The next selection begins with its bar.
  if (isOpen && !isOver) setOpen(false);

  return (
    <WithOutcome>
      <div className="tvx-selection-frame">
        <div className="tvx-selection-frame__list">{children}</div>
        {isWide && hasSelection && column && (
          <Card
            Component="section"
            aria-labelledby={titleId}
            className="tvx-selection-frame__column"
          >
            <header>
              <h2 id={titleId}>{title}</h2>
              <EndSelection onEnd={onEnd} />
              {detail}
            </header>
            {column}
          </Card>
        )}
      </div>
      {hasSelection && (onChooseAction || (column && !isWide)) && (
        <SelectionBar
          title={title}
          onEnd={onEnd}
          onChooseAction={onChooseAction ?? (() => setOpen(true))}
        >
          {detail}
        </SelectionBar>
      )}
      <Modal show={isOver} onCloseClick={() => setOpen(false)} title={title}>
        <OutcomeCard />
        {column}
      </Modal>
    </WithOutcome>
  );
}
