import { logFailure } from '@/api/failure';
import { soundRecords } from '@/api/soundRecords';

/** What tickets on a board carry; each system has its own. */
export interface BoardDetails {
  /** ConnectWise: names of the company's site and agreement. */
  site?: string | null;
  agreement?: string | null;
  closed_status?: { id: number; name: string } | null;
  location_id?: number;
  location_name?: string;
  contract_id?: number;
  contract_name?: string;
  /** What can be chosen, on a HaloPSA board that isn't set up. */
  locations?: BoardLocation[];
}

interface BoardLocation {
  location_id: number;
  location_name: string;
}

/** Where a ticket system opens the tickets of some sites, such as those of one customer. */
export interface TicketBoard extends BoardOfSite {
  agents: number[];
}

/** The same as it is told of one site, at times without the others. */
export interface BoardOfSite {
  /** Of a board that was set up here, that of its parent with the chosen ids behind it. */
  uid: string;
  name: string | null;
  /** Set up or not yet; "deleted" are gone in the ticket system. */
  status: 'incomplete' | 'active' | 'deleted';
  /** Ids of the sites. */
  agents?: number[];
  details?: BoardDetails | null;
}

/** What can be chosen for the tickets of a company. */
export interface CompanyData {
  sites?: { id: number; name: string }[];
  agreements?: { id: number; name: string }[];
  boardStatuses?: { id: number; name: string }[];
  contracts?: { id: number; name: string }[];
  locations?: BoardLocation[];
}

/** Boards, and the numbers of other pages as the service tells them. */
export interface BoardPage {
  /** Missing when the answer was no list. */
  boards?: TicketBoard[];
  next?: string | null;
  last?: string | null;
}

export function readBoardPage(body: string, headers: Headers): BoardPage {
  return { ...readBoards(body), ...pagesOf(headers.get('link') ?? '') };
}

function readBoards(body: string): Pick<BoardPage, 'boards'> {
  try {
    const boards: unknown = JSON.parse(body);
    if (!Array.isArray(boards)) throw new Error('The boards are no list');
    const sound = soundRecords<TicketBoard>(boards, 'The list of boards', ['uid']);
    return {
      boards: sound.map((board) => ({ ...board, agents: (board.agents ?? []).map(Number) })),
    };
  } catch (error) {
    logFailure('Error:', error);
    return {};
  }
}

/** `<https://…?pageNumber=2>; rel=next, <https://…?pageNumber=7>; rel=last` */
function pagesOf(link: string): Record<string, string | null> {
  const pages = [...link.matchAll(/<([^>]*)>\s*;\s*rel="?([^\s",;]+)/g)];
  return Object.fromEntries(
    pages.map(([, address = '', relation = '']) => [
      relation,
      new URL(address, location.href).searchParams.get('pageNumber'),
    ]),
  );
}

/** What the tickets on a board carry: chosen just now, or long ago. */
export interface BoardChoice {
  name?: string | null | undefined;
  site?: string | undefined;
  agreement?: string | undefined;
  closedStatus?: { id: number; name: string } | undefined;
  location?: BoardLocation | undefined;
  contract?: { id: number; name: string } | undefined;
}

/** What was chosen for a board when it was set up. */
export function savedChoice({ name, details }: TicketBoard): BoardChoice {
  const { location_id, location_name = '', contract_id, contract_name = '' } = details ?? {};
  return {
    name,
    site: details?.site ?? undefined,
    agreement: details?.agreement ?? undefined,
    closedStatus: details?.closed_status ?? undefined,
    location: location_id === undefined ? undefined : { location_id, location_name },
    contract: contract_id === undefined ? undefined : { id: contract_id, name: contract_name },
  };
}

/** What the service is told to connect a site with a board. */
export function toAssociation(system: string, uid: string, choice: BoardChoice): object {
  const { name, site, agreement, location } = choice;
  if (!name && !site && !agreement && !location) return { uid };
  const details = toBoardDetails(system, choice);
  return { uid, association_data: { name: name ?? undefined, ...(details && { details }) } };
}

function toBoardDetails(
  system: string,
  { site, agreement, closedStatus, location, contract }: BoardChoice,
): BoardDetails | undefined {
  switch (system) {
    case 'connectwise':
      return definedOnly({ site, agreement, closed_status: closedStatus });
    case 'kaseya':
      return definedOnly({
        ...location,
        contract_id: contract?.id,
        contract_name: contract?.name,
      });
    case 'halopsa':
      return { ...location };
    default:
      return undefined;
  }
}

const definedOnly = (members: object): BoardDetails =>
  Object.fromEntries(Object.entries(members).filter(([, value]) => value !== undefined));
