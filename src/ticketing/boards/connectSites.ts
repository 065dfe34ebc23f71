import './boards.texts';
import { refuseUnseen } from '@/api/changeRecord';
import { writeAll } from '@/api/writeAll';
import { pause, sessionLifetime } from '@/platform/lifetime';
import { savedChoice, type TicketBoard } from '@/requests/integrations/boardRecords';
import { ticketingSystemBoardHandler } from '@/requests/integrations/ticketingHandlers';
import { boardsOfSite, ticketBoards } from './boardQuestions';
import { boardKey, type ChosenIds } from './boardRules';
import type { ListedSite } from './listedSites';

/** A ticket system that is asked for many at the same moment may refuse some. */
const APART = 50;

export const connectSites = (
  system: string,
  board: TicketBoard,
  choice: ChosenIds,
  sites: readonly ListedSite[],
) => {
  const key = boardKey(system, board, choice);
  const associated =
    board.status === 'active' ? savedChoice(board) : { ...choice, name: board.name };
  return writeAll(
    sites,
    async (site) => {
      await pause(APART * sites.indexOf(site), sessionLifetime.signal);
      const { [system]: boards } = await ticketingSystemBoardHandler.getConnectedSystems(site.id);
      // It was free when it was ticked; who tries again may have put it there without hearing so.
      const other = boards?.find(({ uid }) => uid !== key);
      refuseUnseen(`The board of site ${site.id}`, other?.uid, [undefined]);
      await ticketingSystemBoardHandler.connectAgentToBoard(site.id, key, system, associated);
    },
    {
      failed: 'BOARDS.NOT_CONNECTED',
      nameOf: ({ display_name }) => display_name,
      atOnce: sites.length,
      renews: [ticketBoards(system), boardsOfSite],
    },
  );
};
