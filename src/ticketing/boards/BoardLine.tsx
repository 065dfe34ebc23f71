/*
 * Draws one board as a row with two separate controls: a wide button chooses the board, and a
 * second one opens a popup with the sites on it. The name and details are worked out anew at each
 * render. The row keeps no state, so whether it is chosen and whether sites wait are told to it by
 * the list around it.
 */
import { Button } from '@/kit/Button';
import { classNames } from '@/kit/htmlEnhancer';
import { usePopupManager } from '@/kit/layers/PopupProvider';
import type { TicketBoard } from '@/requests/integrations/boardRecords';
import { BoardSites } from './BoardSites';
import { detailsText, nameOfBoard } from './boardRules';
import { translate } from './boards.texts';

interface BoardLineProps {
  system: string;
  board: TicketBoard;
  isChosen: boolean;
  /** Sites wait for a board: those that have one are left alone meanwhile. */
  isConnecting: boolean;
  onChoose: () => void;
}

export function BoardLine({ system, board, isChosen, isConnecting, onChoose }: BoardLineProps) {
  const { open } = usePopupManager();
  const name = nameOfBoard(board);
  const details = detailsText(system, board);
  // At 0 the second button isn't drawn. Otherwise its spoken label joins the count and the board's
  // name, as in "2 sites, Kestrel Hotels", since two boards with the same count would sound alike.
  const count = board.agents.length;
  return (
    <div className={classNames('tvx-board-line', isChosen && 'tvx-board-line--chosen')}>
      <button type="button" aria-pressed={isChosen} onClick={onChoose}>
        <strong className="tvx-text-ellipsis">{name}</strong>
        {details && <small className="tvx-text-ellipsis">{details}</small>}
      </button>
      {count > 0 && (
        <Button
          type="navigation"
          variant="positive"
          aria-label={`${translate('BOARDS.SITES', { count })}, ${name}`}
          disabled={isConnecting}
          title={isConnecting ? translate('BOARDS.FINISH_FIRST') : undefined}
          onClick={() => void open(BoardSites, { system, board })}
        >
          {translate('BOARDS.SITES', { count })}
        </Button>
      )}
    </div>
  );
}
