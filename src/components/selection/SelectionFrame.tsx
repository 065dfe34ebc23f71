import {
  type FocusEvent,
  type KeyboardEvent,
  type ReactNode,
  useId,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Card } from '@/kit/Card';
import { type FocusedPlace, focusPlace, keepFocusIn, placeOf } from '@/kit/layers/focusedPlace';
import { Modal } from '@/kit/layers/Modal';
import { OutcomeCard } from '../outcome/OutcomeCard';
import { WithOutcome } from '../outcome/WithOutcome';
import { useMediaQuery } from '../useMediaQuery';
import { EndSelection, SelectionBar } from './SelectionBar';
import { translate } from './selection.texts';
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
  const isBeside = isWide && hasSelection && Boolean(column);
  const hasBar = hasSelection && Boolean(onChooseAction || (column && !isWide));
  const chooseAction = onChooseAction ?? (() => setOpen(true));

  const lastTick = useRef<FocusedPlace>(null);
  function noteTick({ target }: FocusEvent): void {
    if (isTick(target)) lastTick.current = placeOf(target);
  }
  // All remaining rows stand between a tick and what can be done.
  function leadOn({ key, target, currentTarget }: KeyboardEvent): void {
    if (key !== 'Enter' || !isTick(target)) return;
    if (isBeside) (currentTarget.nextElementSibling as HTMLElement).focus();
    else if (hasBar) chooseAction();
  }
  useLayoutEffect(() => {
    const { activeElement, body } = document;
    if (hasSelection || activeElement !== body || !lastTick.current) return;
    // Whoever has scrolled on stays there.
    focusPlace(lastTick.current, body, { preventScroll: true });
  }, [hasSelection]);

  return (
    <WithOutcome>
      <p role="status" className="tvx-only-read">
        {isBeside || hasBar ? translate('SELECTION.HEARD', { title }) : hasSelection && title}
      </p>
      <div className="tvx-selection-frame">
        {/* biome-ignore lint/a11y/noStaticElementInteractions: its ticks are the controls */}
        <div className="tvx-selection-frame__list" onFocus={noteTick} onKeyDown={leadOn}>
          {children}
        </div>
        {isBeside && (
          <Card
            ref={keepFocusIn}
            Component="section"
            tabIndex={-1}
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
      {hasBar && (
        <SelectionBar title={title} onEnd={onEnd} onChooseAction={chooseAction}>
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

const isTick = (target: EventTarget) => (target as Element).matches('[type="checkbox"]');
