import { useEffect, useEffectEvent, useState } from 'react';
import { isFailure } from '@/api/failure';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { SearchInputBox } from '@/components/SearchInputBox';
import { Checkbox } from '@/kit/Checkbox';
import { VirtualRows } from '@/kit/table/VirtualRows';
import { useLive } from '@/platform/live';
import type { TicketBoard } from '@/requests/integrations/boardRecords';
import { BoardLine } from './BoardLine';
import { BoardSetup } from './BoardSetup';
import { ticketBoards } from './boardQuestions';
import { nameOfBoard } from './boardRules';
import { translate } from './boards.texts';
import { inOrder, type ListedSite, listedSites, orderKey, storedOrder } from './listedSites';
import { removeDeletedBoards } from './removeDeletedBoards';
import { SiteList } from './SiteList';
import { SortButton } from './SortButton';
import './TicketBoards.css';

interface TicketBoardsProps {
  system: string;
  /** The status with which the connection closes tickets. */
  closedStatus?: { id: number } | undefined;
  /** The ticket system doesn't let us in any more. */
  onInvalid: () => void;
}

/** On which boards the alerts of which sites open their tickets. */
export function TicketBoards({ system, closedStatus, onInvalid }: TicketBoardsProps) {
  const reply = useAnswer(ticketBoards(system));
  const isInvalid = isFailure(reply.error, 400);
  const tell = useEffectEvent(onInvalid);
  useEffect(() => {
    if (isInvalid) tell();
  }, [isInvalid]);
  return (
    <Loaded reply={reply}>
      {(boards) => <BoardsAndSites {...{ system, closedStatus, boards }} />}
    </Loaded>
  );
}

interface BoardsAndSitesProps extends Omit<TicketBoardsProps, 'onInvalid'> {
  boards: readonly TicketBoard[];
}

function BoardsAndSites({ system, closedStatus, boards }: BoardsAndSitesProps) {
  const sites = useLive(listedSites);
  const [tickedIds, setTickedIds] = useState<readonly number[]>([]);
  const [chosenUid, setChosenUid] = useState<string>();
  const taken = new Set(boards.flatMap(({ agents }) => agents));
  const free = sites.filter(({ id }) => !taken.has(id));
  const ticked = free.filter(({ id }) => tickedIds.includes(id));
  const chosen = boards.find(({ uid }) => uid === chosenUid);

  const cleanUp = useEffectEvent(() => void removeDeletedBoards(system, boards, sites));
  const deletedCount = boards.filter(({ status }) => status === 'deleted').length;
  useEffect(() => {
    if (deletedCount > 0) cleanUp();
  }, [deletedCount]);

  return (
    <div className="tvx-ticket-boards">
      <SiteList
        system={system}
        list="agents"
        title={translate('BOARDS.FREE_SITES')}
        sites={free}
        empty={translate('BOARDS.NO_FREE_SITES')}
      >
        {(site) => (
          <FreeSite
            site={site}
            isTicked={tickedIds.includes(site.id)}
            onTick={(isOn) =>
              setTickedIds(
                isOn ? [...tickedIds, site.id] : tickedIds.filter((id) => id !== site.id),
              )
            }
          />
        )}
      </SiteList>
      <BoardList
        {...{ system, boards, chosenUid }}
        isConnecting={ticked.length > 0}
        onChoose={setChosenUid}
      />
      {chosen ? (
        <BoardSetup
          key={chosen.uid}
          {...{ system, closedStatus }}
          board={chosen}
          sites={ticked}
          onConnected={(ids) => {
            const left = tickedIds.filter((id) => !ids.includes(id));
            setTickedIds(left);
            if (left.length === 0) setChosenUid(undefined);
          }}
        />
      ) : (
        <p className="tvx-ticket-boards__hint">
          {translate(ticked.length > 0 ? 'BOARDS.CHOOSE_BOARD' : 'BOARDS.CHOOSE_SITES')}
        </p>
      )}
    </div>
  );
}

interface FreeSiteProps {
  site: ListedSite;
  isTicked: boolean;
  onTick: (isTicked: boolean) => void;
}

function FreeSite({ site, isTicked, onTick }: FreeSiteProps) {
  const id = `free-site-${site.id}`;
  return (
    <label htmlFor={id} className="tvx-board-list__site">
      <Checkbox id={id} checked={isTicked} onChange={({ target }) => onTick(target.checked)} />
      <span className="tvx-text-ellipsis">{site.display_name}</span>
    </label>
  );
}

const BY_NAME = { orderBy: 'name', reverse: false };

interface BoardListProps {
  system: string;
  boards: readonly TicketBoard[];
  chosenUid: string | undefined;
  isConnecting: boolean;
  onChoose: (uid: string) => void;
}

function BoardList({ system, boards, chosenUid, isConnecting, onChoose }: BoardListProps) {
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
