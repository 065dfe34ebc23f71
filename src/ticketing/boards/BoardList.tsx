/*
 * Leaves out deleted boards and hands the rest to a sorted list, which calls back with its search
 * text and order to get the rows to show. A choice goes up as a uid and comes back down as
 * `chosenUid`, so the rows hold none of their own.
 */
import { isFoundIn } from '@/platform/pastedText';
import type { TicketBoard } from '@/requests/integrations/boardRecords';
import { BoardLine } from './BoardLine';
import { nameOfBoard } from './boardRules';
import { translate } from './boards.texts';
import { inOrder, type Order, orderKey } from './listedSites';
import { SortedList } from './SortedList';

const BY_NAME = { orderBy: 'name', reverse: false };

interface BoardListProps {
  system: string;
  boards: readonly TicketBoard[];
  chosenUid: string | undefined;
  isConnecting: boolean;
  onChoose: (uid: string) => void;
}

/** Boards to search, sort and choose from; those that are gone are left out. */
export function BoardList({ system, boards, chosenUid, isConnecting, onChoose }: BoardListProps) {
  // The count in the title and the search both start from this, so a deleted board is neither
  // counted nor found.
  const present = boards.filter(({ status }) => status !== 'deleted');
  return (
    <SortedList
      title={translate('BOARDS.BOARDS')}
      count={present.length}
      storageKey={orderKey(system, 'boards')}
      firstOrder={BY_NAME}
      sortOptions={[
        { property: 'name', name: translate('BOARDS.BY_NAME') },
        { property: 'agents', name: translate('BOARDS.BY_SITES') },
      ]}
      searchPlaceholder={translate('BOARDS.SEARCH_BOARDS')}
      find={(text, order) => findBoards(present, text, order)}
      keyOf={({ uid }) => uid}
      rowHeight={52}
    >
      {(board) => (
        <BoardLine
          {...{ system, board, isConnecting }}
          isChosen={board.uid === chosenUid}
          onChoose={() => onChoose(board.uid)}
        />
      )}
    </SortedList>
  );
}

/**
 * Filters by name first, then sorts what is left. Names are compared in lower case, so capitals
 * don't split the list. Any `orderBy` but 'name' sorts by the number of sites, which stays a
 * number because the text "10" would come before "9".
 */
function findBoards(boards: readonly TicketBoard[], text: string, order: Order): TicketBoard[] {
  const search = text.trim();
  const found = boards.filter((board) => isFoundIn(nameOfBoard(board), search));
  return inOrder(found, order, (board) =>
    order.orderBy === 'name' ? nameOfBoard(board).toLowerCase() : board.agents.length,
  );
}
