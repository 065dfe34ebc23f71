/*
 * Handles boards that the ticket system reports as deleted: it tells which sites are affected,
 * disconnects them and then has the list of boards read anew. Boards in work are remembered across
 * calls, so a second call during the first neither opens the popup again nor sends the same
 * request twice.
 */
import { logFailure } from '@/api/failure';
import { renewAnswers } from '@/api/sessionAnswers';
import { Log } from '@/components/Log';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import type { TicketBoard } from '@/requests/integrations/boardRecords';
import { ticketingSystemBoardHandler } from '@/requests/integrations/ticketingHandlers';
import { ticketBoards } from './boardQuestions';
import { translate } from './boards.texts';
import type { ListedSite } from './listedSites';

/**
 * Keyed by system and uid, as two systems could use the same uid.
 */
const underWay = new Set<string>();

/** Tells once which sites have lost their boards, and lets go of them. */
export async function removeDeletedBoards(
  system: string,
  boards: readonly TicketBoard[],
  sites: readonly ListedSite[],
): Promise<void> {
  const deleted = boards.filter(
    ({ status, uid }) => status === 'deleted' && !underWay.has(`${system} ${uid}`),
  );
  if (deleted.length === 0) return;
  // Marked before anything is awaited, so no other call can slip in between the check and the
  // mark.
  for (const { uid } of deleted) underWay.add(`${system} ${uid}`);
  const names = deleted.flatMap(({ agents }) =>
    agents.flatMap((id) => sites.find((site) => site.id === id)?.display_name ?? []),
  );
  // Not awaited: the connections are removed while the popup is still open.
  void inject('tvxPopup').alert({
    type: 'negative',
    popupId: 'tvx-removed-zendesk-boards-popup',
    forceOpening: true,
    title: translate('BOARDS.GONE', { boardsCount: deleted.length }),
    subTitle: translate('BOARDS.GONE_HINT', { agentsCount: names.length }),
    contentTemplate: () => (
      <Log showLogMessage={translate('BOARDS.SHOW_SITES')} text={names.join('<br/>')} />
    ),
  });
  await Promise.all(
    deleted.map(async (board) => {
      const { uid, agents } = board;
      // Caught for each board, so one failure doesn't keep the others from being finished.
      try {
        await ticketingSystemBoardHandler.removeAllConnectionsFromBoard(uid, system);
        for (const agentId of agents) {
          rootScope.$broadcast('agentRemovedFromBoardEvent', { agentId, board });
        }
      } catch (error) {
        logFailure('The sites of a deleted board stay connected', error);
      }
      // Also after a failure, so that a later call can try this board again.
      underWay.delete(`${system} ${uid}`);
    }),
  );
  renewAnswers([ticketBoards(system)]);
}
