import type {
  BoardChoice,
  BoardDetails,
  BoardOfSite,
  CompanyData,
  TicketBoard,
} from '@/requests/integrations/boardRecords';
import { translate } from './boards.texts';

/** On these a company has to be told more of before tickets can be opened there. */
const DETAILED = ['connectwise', 'kaseya', 'halopsa'];

/** Boards that were set up before they had names are called after the one that they belong to. */
export function withNames(system: string, boards: readonly TicketBoard[]): TicketBoard[] {
  return boards.map((board) => {
    if (board.name || board.status !== 'active' || !DETAILED.includes(system)) return board;
    const parent = boards.find(({ uid }) => uid === board.uid.split('_')[0]);
    return parent?.name
      ? { ...board, name: translate('BOARDS.LEGACY', { name: parent.name }) }
      : board;
  });
}

export const nameOfBoard = ({ name, uid }: BoardOfSite): string =>
  typeof name === 'string' && name ? name : translate('BOARDS.NAMELESS', { uid });

/** The key of a board with what was chosen for it. */
export function boardKey(system: string, board: TicketBoard, choice: ChosenIds): string {
  const { siteId, agreementId, location, contract } = choice;
  const isSetUp = board.status === 'active';
  const ids = {
    connectwise: isSetUp ? [] : [siteId, agreementId],
    kaseya: isSetUp ? [] : [location?.location_id, contract?.id],
    halopsa: isSetUp ? [] : [location?.location_id],
  }[system];
  return [board.uid, ...(ids ?? []).filter((id) => id !== undefined)].join('_');
}

/** What somebody has chosen for a board, with the ids that its key is made of. */
export interface ChosenIds extends BoardChoice {
  siteId?: number | undefined;
  agreementId?: number | undefined;
}

/** What needs no choosing: the only one of a kind, and the status that the connection closes with. */
export function firstChoice(
  system: string,
  { details }: TicketBoard,
  { sites, agreements, boardStatuses, locations }: CompanyData,
  defaultStatus?: { id: number },
): ChosenIds {
  if (system !== 'connectwise') return { location: only(locations ?? details?.locations) };
  const site = only(sites);
  const agreement = only(agreements);
  return {
    siteId: site?.id,
    site: site?.name,
    agreementId: agreement?.id,
    agreement: agreement?.name,
    closedStatus: defaultStatus
      ? boardStatuses?.find(({ id }) => id === defaultStatus.id)
      : only(boardStatuses),
  };
}

/** A company may have none, which some ticket systems tell as null. */
const only = <Thing>(things: readonly Thing[] | null | undefined): Thing | undefined =>
  things?.length === 1 ? things[0] : undefined;

/** What tickets on a board carry, in a line. */
export function detailsText(system: string, { status, details }: BoardOfSite): string {
  if (!DETAILED.includes(system)) return '';
  if (status === 'incomplete') return translate('BOARDS.NOT_SET_UP');
  const { site, agreement, closed_status, location_name, contract_name }: BoardDetails =
    details ?? {};
  const place = system === 'halopsa' ? location_name || translate('BOARDS.UNKNOWN') : location_name;
  return [site, agreement, closed_status?.name, place, contract_name].filter(Boolean).join(', ');
}

const NAMED = 3;

/** Up to three by name; more are counted. */
export function namesOf(names: readonly string[]): string {
  if (names.length <= NAMED) return names.join(', ');
  const others = names.length - NAMED;
  const word = translate('OTHER', { plural: others > 1 }).toLowerCase();
  return `${names.slice(0, NAMED).join(', ')}, + ${others} ${word}`;
}

const NAMES: Record<string, string> = {
  zendesk: 'Zendesk',
  autotask: 'Autotask PSA',
  connectwise: 'ConnectWise PSA',
};

export const allowText = (system: string, names: readonly string[]): string =>
  translate('SHARED_ALERTS_MODULE.CONTACT_CHANNELS.ALLOW_AGENTS_TO_OPEN_TICKET_ON_BOARD', {
    agents: namesOf(names),
    system: NAMES[system] ?? 'Ticket System',
  });
