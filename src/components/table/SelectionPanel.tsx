import { type ReactNode, use, useEffect, useEffectEvent } from 'react';
import { Button } from '@/kit/Button';
import { noteOpening } from '@/kit/layers/doublePress';
import { OutcomeContext } from '../outcome/outcomeContext';
import { translate } from '../selection/selection.texts';
import { SidePanelFrame } from '../sidePanel/SidePanelFrame';
import { useRowPanels } from '../sidePanel/useRowPanels';
import { useMediaQuery } from '../useMediaQuery';
import type { ServedList } from './useServedList';

interface SelectionPanelProps {
  list: Pick<ServedList<object>, 'selected'>;
  /** What is selected: "2 sites selected". */
  title: string;
  /** What can be changed about it; what is refused is named above the rows. */
  children: ReactNode;
}

const PANEL = 'SELECTED_ROWS';

/**
 * Among the `actions` of a table: a panel beside it for the selected rows. Where it would lie over the
 * table, or another one has taken its place, a button opens it.
 */
export function SelectionPanel({ list, title, children }: SelectionPanelProps) {
  const { selected } = list;
  const { openRow, open, close } = useRowPanels();
  const isWide = useMediaQuery('(min-width: 1200px)');
  const outcome = use(OutcomeContext);
  const isOpen = openRow === PANEL;

  function closeByHand() {
    // The row that it was opened from has the focus again: the second press of a double one would untick it.
    noteOpening();
    close(PANEL);
  }
  function show() {
    // The panel stands outside of the table and would tell its refusals elsewhere.
    const content = <OutcomeContext value={outcome}>{children}</OutcomeContext>;
    open(
      PANEL,
      PANEL,
      <SidePanelFrame title={title} onClose={closeByHand}>
        {content}
      </SidePanelFrame>,
      { menu: 'stays' },
    );
  }
  const follow = useEffectEvent(() => (isWide || isOpen) && show());
  const end = useEffectEvent(() => close(PANEL));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another selection is what it follows
  useEffect(() => void follow(), [selected]);
  useEffect(() => () => end(), []);

  if (isOpen) return null;
  return (
    <Button height="small" variant="positive" onClick={show}>
      {translate('SELECTION.CHOOSE_ACTION')}
    </Button>
  );
}
