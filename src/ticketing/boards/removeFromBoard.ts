import { goneAnyway } from '@/api/goneAnyway';
import { write } from '@/api/write';
import { inject } from '@/platform/injector';
import type { TextKey } from '@/platform/texts';
import type { TicketBoard } from '@/requests/integrations/boardRecords';
import { ticketingSystemBoardHandler } from '@/requests/integrations/ticketingHandlers';
import { boardsOfSite, ticketBoards } from './boardQuestions';
import { translate } from './boards.texts';
import type { ListedSite } from './listedSites';

/** Asks first. Resolves with whether the site is off the board. */
export const removeSite = (system: string, { id, display_name }: ListedSite): Promise<boolean> =>
  removeAfterQuestion({
    system,
    title: translate('SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_AGENT.TITLE'),
    subTitle: translate('SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_AGENT.MESSAGE', {
      agent_name: display_name,
    }),
    busy: 'SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_AGENT.REMOVING_AGENT',
    done: 'SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_AGENT.CONFIRM',
    remove: () => goneAnyway(ticketingSystemBoardHandler.disconnectAgentFromBoard(id, system)),
  });

/** All of them, also those that a list of one site doesn't show: the question says how many. */
export const removeAllSites = (
  system: string,
  { uid }: TicketBoard,
  count: number,
): Promise<boolean> =>
  removeAfterQuestion({
    system,
    title: translate('SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_ALL_AGENT.TITLE', { count }),
    subTitle: translate('SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_ALL_AGENT.MESSAGE'),
    busy: 'SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_ALL_AGENT.REMOVING_AGENT',
    done: 'SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_ALL_AGENT.CONFIRM',
    remove: () =>
      goneAnyway(ticketingSystemBoardHandler.removeAllConnectionsFromBoard(uid, system)),
  });

interface Removal {
  system: string;
  title: string;
  subTitle: string;
  busy: TextKey;
  done: TextKey;
  remove: () => Promise<unknown>;
}

async function removeAfterQuestion({ system, title, subTitle, busy, done, remove }: Removal) {
  const isSure = await inject('tvxPopup').confirm({
    popupId: 'tvx-remove-agent-from-board',
    type: 'negative',
    forceOpening: true,
    title,
    subTitle,
    okText: translate('YES_REMOVE'),
    okType: 'tvx-destructive',
  });
  if (!isSure) return false;
  const { showLoader, hideLoader, showSuccess } = inject('globalLoaderService');
  showLoader(translate(busy), false);
  const isRemoved = await write(remove, {
    failed: 'BOARDS.NOT_REMOVED',
    renews: [ticketBoards(system), boardsOfSite],
  });
  if (isRemoved) showSuccess(translate(done));
  else hideLoader();
  return isRemoved;
}
