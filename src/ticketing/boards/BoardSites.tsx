/*
 * A popup that lists the sites of a board and takes them off, singly or all together. It starts
 * from the board as handed over and subtracts what it has removed itself, so the list shrinks
 * without a fresh board. It closes when the last site or the only one shown has gone, or when an
 * event tells that this board was emptied.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Button } from '@/kit/Button';
import { PopupFrame } from '@/kit/layers/PopupFrame';
import { SvgIcon } from '@/kit/SvgIcon';
import { useLive } from '@/platform/live';
import { rootScope } from '@/platform/rootScope';
import type { BoardOfSite } from '@/requests/integrations/boardRecords';
import { nameOfBoard } from './boardRules';
import { translate } from './boards.texts';
import { type ListedSite, listedSites } from './listedSites';
import { removeAllSites, removeSite } from './removeFromBoard';
import { SiteList } from './SiteList';
import './TicketBoards.css';

interface BoardSitesProps {
  system: string;
  board: BoardOfSite;
  /** Only this one is shown; "Take all off" means all the same. */
  onlySiteId?: number;
  show: boolean;
  onCloseClick(): void;
}

/** The sites of one board, to take them off it. */
export function BoardSites({ system, board, onlySiteId, show, onCloseClick }: BoardSitesProps) {
  const [removed, setRemoved] = useState<readonly number[]>([]);
  const all = useLive(listedSites);
  // The list of sites may be missing and then counts as empty. `includes` compares strictly, so
  // ids are made numbers first: '5' and '6' with 5 removed leave 6.
  const left = (board.agents ?? []).map(Number).filter((id) => !removed.includes(id));
  // The single site is shown even if the board's own list lacks it. `left` still covers the whole
  // board, so the button can say "Take all 2 sites off" above one row.
  const shown = onlySiteId === undefined ? left : [onlySiteId];
  const sites = all.filter(({ id }) => shown.includes(id));

  // If `removeSite` gives a falsy answer, the popup stays as it is. `left` still dates from before
  // the removal, so a length of 1 means that this site was the last. With 3 left, one goes into
  // `removed` and 2 remain.
  async function remove(site: ListedSite) {
    if (!(await removeSite(system, board, site, onCloseClick))) return;
    if (left.length === 1 || site.id === onlySiteId) onCloseClick();
    else setRemoved([...removed, site.id]);
  }
  // The event can be about another board, so the uid decides whether this popup closes.
  const closeIfEmptied = useEffectEvent((emptied: { board: BoardOfSite }) => {
    if (emptied.board.uid === board.uid) onCloseClick();
  });
  // Subscribes once while the popup is mounted, and what `$on` returns serves as the clean-up. The
  // effect event sees the current board and callback all the same.
  useEffect(() => rootScope.$on('allAgentsRemovedFromBoardEvent', closeIfEmptied), []);

  return (
    <PopupFrame
      show={show}
      onHide={() => onCloseClick()}
      title={translate('BOARDS.SITES_OF', { name: nameOfBoard(board) })}
      hasCircle={false}
      cardClassName="tvx-board-sites"
      buttons={[
        {
          element: (
            <Button
              key="all"
              type="option"
              variant="negative"
              className="tvx-board-sites__all"
              onClick={() =>
                void removeAllSites(system, { ...board, agents: left }, sites[0], onCloseClick)
              }
            >
              {translate('BOARDS.REMOVE_ALL', { count: left.length })}
            </Button>
          ),
        },
        {
          element: (
            <Button key="close" onClick={() => onCloseClick()}>
              {translate('CLOSE')}
            </Button>
          ),
          answers: 'Escape',
        },
      ]}
    >
      <SiteList
        // A removal shows all that are left, whatever was searched for.
        key={removed.length}
        system={system}
        list="boardAgents"
        title={translate('BOARDS.CONNECTED')}
        sites={sites}
        empty=""
      >
        {(site) => (
          <div className="tvx-board-list__site">
            <span className="tvx-text-ellipsis" title={site.display_name}>
              {site.display_name}
            </span>
            <Button
              type="navigation"
              aria-label={translate('BOARDS.REMOVE_SITE', { name: site.display_name })}
              onClick={() => void remove(site)}
            >
              <SvgIcon iconName="delete" />
            </Button>
          </div>
        )}
      </SiteList>
    </PopupFrame>
  );
}
