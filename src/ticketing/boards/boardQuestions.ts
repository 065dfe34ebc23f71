import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import type { TicketBoard } from '@/requests/integrations/boardRecords';
import { ticketingSystemBoardHandler } from '@/requests/integrations/ticketingHandlers';
import { withNames } from './boardRules';

const { getBoards, getCompanyData, getConnectedSystems } = ticketingSystemBoardHandler;

/** All boards of a ticket system: a site may be connected with one on any page. */
export const ticketBoards = question(
  'ticketBoards',
  async (lifetime, system: string): Promise<TicketBoard[]> => {
    const first = await readPage(system, 1, lifetime);
    const read = [first];
    const count = Number.parseInt(first.last ?? '1', 10) || 1;
    // One after the other: a ticket system that is asked too often refuses.
    for (let page = 2; page <= count; page++) read.push(await readPage(system, page, lifetime));
    // One that moves to another page meanwhile stands on both.
    const boards = new Map(read.flatMap((page) => page.boards.map((one) => [one.uid, one])));
    return withNames(system, [...boards.values()]);
  },
);

/** Some ticket systems have none. */
export const hasBoards = question('hasBoards', async (lifetime, system: string) => {
  const { boards } = await getBoards(system, { pageNumber: 1, pageSize: 1 }, lifetime);
  return boards?.length !== 0;
});

async function readPage(system: string, pageNumber: number, lifetime: AbortSignal) {
  const { boards, last } = await getBoards(system, { pageNumber }, lifetime);
  if (!boards) throw new Error('The boards can not be read');
  return {
    boards: soundRecords(boards, 'The boards of a ticket system', ['agents', 'uid'], {
      uid: 'text',
    }),
    last,
  };
}

/** What can be chosen for the tickets of a company. */
export const companyData = question('companyData', (_lifetime, system: string, uid: string) =>
  getCompanyData(uid, system),
);

/** The boards of one site, by ticket system. */
export const boardsOfSite = question('boardsOfSite', (lifetime, siteId: number) =>
  getConnectedSystems(siteId, lifetime),
);
