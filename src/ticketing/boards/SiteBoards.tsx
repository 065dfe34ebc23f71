/*
 * Shows the boards that the open site is on, across ticket systems, and opens a popup for one of
 * them. The answer is a record of lists by system, which is flattened into one row for each board.
 * A `ticketingSystem` in the address opens the first board of that system without a click.
 */
import { useEffect, useEffectEvent } from 'react';
import {
  TICKETING_SYSTEM_LABELS,
  type TicketingSystem,
} from '@/alerts/channels/contactChannelTypes';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { useAddressParams } from '@/components/useAddressParams';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { TitledCard } from '@/kit/cards/TitledCard';
import { usePopupManager } from '@/kit/layers/PopupProvider';
import type { BoardOfSite } from '@/requests/integrations/boardRecords';
import { BoardSites } from './BoardSites';
import { boardsOfSite } from './boardQuestions';
import { detailsText, nameOfBoard } from './boardRules';
import { translate } from './boards.texts';

type Boards = Record<string, BoardOfSite[]>;

/** Where the alerts of the open site open their tickets. */
export function SiteBoards() {
  // Hooks can't be skipped, so the question below gets 0 while no site is open.
  const siteId = useOpenSiteId() ?? 0;
  const reply = useAnswer(boardsOfSite(siteId));
  const { open } = usePopupManager();
  const show = (system: string, board: BoardOfSite) =>
    void open(BoardSites, { system, board, onlySiteId: siteId });

  // Who comes from the integrations of a site was sent to one of them.
  const [{ ticketingSystem }, changeAddress] = useAddressParams();
  // A flag and not the answer itself, so the effect below doesn't run again when a later answer
  // replaces the first.
  const isRead = reply.answer !== undefined;
  // Without a board for that system the address stays untouched. Otherwise the parameter is
  // dropped before the popup opens, so the address no longer asks for what has been shown.
  const showAskedFor = useEffectEvent(() => {
    const [board] = reply.answer?.[ticketingSystem ?? ''] ?? [];
    if (!ticketingSystem || !board) return;
    changeAddress({ ticketingSystem: undefined });
    show(ticketingSystem, board);
  });
  // The answer and the parameter can come in either order: the address may change while the page
  // is already open.
  useEffect(() => {
    if (isRead && ticketingSystem) showAskedFor();
  }, [isRead, ticketingSystem]);

  // Most sites have none, and need no card that says so.
  if (linesOf(reply.answer ?? {}).length === 0 && !reply.hasFailed) return null;
  // A failed answer gets here even without boards, so that `Loaded` can deal with it. While the
  // first answer is awaited, nothing is drawn.
  return (
    <TitledCard title={translate('BOARDS.OF_SITE')} hint={translate('BOARDS.OF_SITE_HINT')}>
      <Loaded reply={reply}>
        {(boards) => (
          <ul>
            {linesOf(boards).map(({ system, board }) => (
              <CardRow
                key={`${system} ${board.uid}`}
                name={nameOfBoard(board)}
                hint={[TICKETING_SYSTEM_LABELS[system], detailsText(system, board)]
                  .filter(Boolean)
                  .join(', ')}
              >
                <Button type="navigation" variant="positive" onClick={() => show(system, board)}>
                  {translate('BOARDS.CHANGE')}
                </Button>
              </CardRow>
            ))}
          </ul>
        )}
      </Loaded>
    </TitledCard>
  );
}

/**
 * Looks at own properties only, so a key such as 'toString' doesn't pass for a system. It also
 * narrows the type for the label lookup.
 */
const isKnown = (system: string): system is TicketingSystem =>
  Object.hasOwn(TICKETING_SYSTEM_LABELS, system);

/**
 * Two boards under a known system and one under a system without a label make two rows. A system
 * whose list is missing adds none.
 */
const linesOf = (boards: Boards) =>
  Object.entries(boards).flatMap(([system, ofSystem]) =>
    isKnown(system) ? (ofSystem ?? []).map((board) => ({ system, board })) : [],
  );
