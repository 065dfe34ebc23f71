import { useState } from 'react';
import { SearchInputBox } from '@/components/SearchInputBox';
import { VirtualRows } from '@/kit/table/VirtualRows';
import type { TicketBoard } from '@/requests/integrations/boardRecords';
import { BoardLine } from './BoardLine';
import { nameOfBoard } from './boardRules';
import { translate } from './boards.texts';
import { inOrder, orderKey, storedOrder } from './listedSites';
import { SortButton } from './SortButton';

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
  const key = orderKey(system, 'boards');
  const [text, setText] = useState('');
  const [order, setOrder] = useState(() => storedOrder(key, BY_NAME));
  const present = boards.filter(({ status }) => status !== 'deleted');
  const search = text.trim().toLowerCase();
  const shown = inOrder(
    present.filter((board) => nameOfBoard(board).toLowerCase().includes(search)),
    order,
    (board) => (order.orderBy === 'name' ? nameOfBoard(board).toLowerCase() : board.agents.length),
  );
  return (
    <section className="tvx-board-list" aria-label={translate('BOARDS.BOARDS')}>
      <header>
        <h3>{translate('BOARDS.BOARDS')}</h3>
        <small className="tvx-board-list__count">{present.length}</small>
        <SortButton
          storageKey={key}
          options={[
            { property: 'name', name: translate('BOARDS.BY_NAME') },
            { property: 'agents', name: translate('BOARDS.BY_SITES') },
          ]}
          order={order}
          onChange={setOrder}
        />
      </header>
      <SearchInputBox
        searchText={text}
        onSearch={setText}
        placeholder={translate('BOARDS.SEARCH_BOARDS')}
      />
      {shown.length > 0 ? (
        <VirtualRows
          aria-label={translate('BOARDS.BOARDS')}
          rows={shown}
          question={`${text} ${order.orderBy} ${order.reverse}`}
          keyOf={({ uid }) => uid}
          heightOf={() => 52}
        >
          {(board) => (
            <BoardLine
              {...{ system, board, isConnecting }}
              isChosen={board.uid === chosenUid}
              onChoose={() => onChoose(board.uid)}
            />
          )}
        </VirtualRows>
      ) : (
        <p>{translate('BOARDS.NOTHING_FOUND')}</p>
      )}
    </section>
  );
}
