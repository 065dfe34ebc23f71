import { refuseUnseen } from '@/api/changeRecord';
import { goneAnyway } from '@/api/goneAnyway';
import { savedAnyway } from '@/api/savedAnyway';
import { write } from '@/api/write';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import type { TextKey } from '@/platform/texts';
import type { BoardOfSite } from '@/requests/integrations/boardRecords';
import { ticketingSystemBoardHandler } from '@/requests/integrations/ticketingHandlers';
import { boardsOfSite, ticketBoards } from './boardQuestions';
import { translate } from './boards.texts';
import type { ListedSite } from './listedSites';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** The service has accepted it. */
    agentRemovedFromBoardEvent: [{ agentId: number; board: BoardOfSite }];
    allAgentsRemovedFromBoardEvent: [{ board: BoardOfSite }];
  }
}

/** The boards that a site has by now, each with all of its sites. */
const readBoards = async (system: string, siteId: number): Promise<BoardOfSite[]> =>
  (await ticketingSystemBoardHandler.getConnectedSystems(siteId))[system] ?? [];

/** In one order, so that they can be compared. */
const sitesOf = ({ agents }: Pick<BoardOfSite, 'agents'>) =>
  (agents ?? []).map(Number).sort((a, b) => a - b);

/** Asks first. Resolves with whether the site is off the board. */
export const removeSite = (
  system: string,
  board: BoardOfSite,
  { id, display_name }: ListedSite,
  /** What shows the sites is out of date. */
  close: () => void,
): Promise<boolean> =>
  removeAfterQuestion({
    system,
    count: 1,
    title: translate('SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_AGENT.TITLE'),
    subTitle: translate('SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_AGENT.MESSAGE', {
      agent_name: display_name,
    }),
    busy: 'SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_AGENT.REMOVING_AGENT',
    done: 'SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_AGENT.CONFIRM',
    async remove() {
      const boards = await readBoards(system, id);
      const own = boards.find(({ uid }) => uid === board.uid) ?? boards[0];
      refuseUnseen(`The board of site ${id}`, own?.uid, [board.uid, undefined], close);
      await goneAnyway(ticketingSystemBoardHandler.disconnectAgentFromBoard(id, system));
      rootScope.$broadcast('agentRemovedFromBoardEvent', { agentId: id, board });
    },
  });

/** All of them, also those that a list of one site doesn't show: the question says how many. */
export const removeAllSites = (
  system: string,
  board: BoardOfSite,
  /** One of them, to ask what the board has by now; none where people see none of its sites. */
  site: ListedSite | undefined,
  close: () => void,
): Promise<boolean> => {
  const count = sitesOf(board).length;
  return removeAfterQuestion({
    system,
    count,
    title: translate('SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_ALL_AGENT.TITLE', { count }),
    subTitle: translate('SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_ALL_AGENT.MESSAGE', {
      count,
    }),
    busy: 'SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_ALL_AGENT.REMOVING_AGENT',
    done: 'SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_ALL_AGENT.CONFIRM',
    async remove() {
      const readSites = async () => {
        const boards = site ? await readBoards(system, site.id) : [];
        return boards.filter(({ uid }) => uid === board.uid).map(sitesOf)[0];
      };
      // A board that is told without its sites has some all the same.
      const expected = [sitesOf(board), []];
      if (site) refuseUnseen(`What board ${board.uid} has`, await readSites(), expected, close);
      await savedAnyway(
        goneAnyway(ticketingSystemBoardHandler.removeAllConnectionsFromBoard(board.uid, system)),
        async () => site && !(await readSites()),
      );
      rootScope.$broadcast('allAgentsRemovedFromBoardEvent', { board });
    },
  });
};

interface Removal {
  system: string;
  count: number;
  title: string;
  subTitle: string;
  busy: TextKey;
  done: TextKey;
  remove: () => Promise<unknown>;
}

async function removeAfterQuestion({
  system,
  count,
  title,
  subTitle,
  busy,
  done,
  remove,
}: Removal) {
  const isSure = await inject('tvxPopup').confirm({
    popupId: 'tvx-remove-agent-from-board',
    type: 'negative',
    forceOpening: true,
    title,
    subTitle,
    okText: translate('BOARDS.YES_TAKE_OFF', { count }),
    okType: 'tvx-destructive',
  });
  if (!isSure) return false;
  const { showLoader, hideLoader, showSuccess } = inject('globalLoaderService');
  showLoader(translate(busy, { count }), false);
  const isRemoved = await write(remove, {
    failed: 'BOARDS.NOT_REMOVED',
    renews: [ticketBoards(system), boardsOfSite],
  });
  if (isRemoved) showSuccess(translate(done));
  else hideLoader();
  return isRemoved;
}
