import { actingUser } from '@/api/actingUser';
import { answerMemory } from '@/api/answerMemory';
import { httpClient } from '@/api/sessionClient';
import { soundRecords } from '@/api/soundRecords';
import { tvxResource } from '@/api/tvxResource';
import { userAddress } from '@/api/userAddress';
import {
  type BoardChoice,
  type BoardOfSite,
  type BoardPage,
  type CompanyData,
  readBoardPage,
  toAssociation,
} from './boardRecords';

/** A site is called `site` here: the boards of ticket systems are always the partner's. */
const ofSystem = 'user/:user_id/ticketing-system/:system';
const options = { defaults: actingUser };

const setup = tvxResource(`${ofSystem}/setup-parameters`, options);
const queue = tvxResource(`${ofSystem}/queue/:queue/details`, options);
const boards = tvxResource(`${ofSystem}/board`, {
  ...options,
  actions: { fetch: { transform: readBoardPage } },
});
const board = tvxResource(`${ofSystem}/board/:board`, options);
const company = tvxResource(`${ofSystem}/board/:board/details`, options);
const siteBoard = tvxResource(`${ofSystem}/agent/:site/board`, options);
const boardsOfSite = tvxResource('user/:user_id/ticketing-system/agent/:agent_id/board', options);

/** The sites that have a board of a system. */
export const getAgentList = (system: string) =>
  httpClient.get(userAddress('ticketing-system/:system/board/agent-list', { system }));

export const ticketingSystemSetupParametersHandler = {
  getSetupParameters: <Parameters>(system: string, lifetime?: AbortSignal) =>
    setup.get<Parameters>({ system }, undefined, lifetime),
  getQueueDetailsResource: <Details>(
    system: string,
    queueId: string | number,
    lifetime?: AbortSignal,
  ) => queue.get<Details>({ system, queue: queueId }, undefined, lifetime),
};

/** Each row of a board asks for it, and rows come and go while people scroll. */
const companies = answerMemory<CompanyData>({ lasts: 60_000 });

export const ticketingSystemBoardHandler = {
  getBoards: (
    system: string,
    page: { pageNumber?: number; pageSize?: number; boardNameFilter?: string } = {},
    lifetime?: AbortSignal,
  ) => {
    const { boardNameFilter, ...rest } = page;
    const given = { ...rest, ...(boardNameFilter && { boardNameFilter }) };
    return boards.fetch<BoardPage>({ system, ...given }, undefined, lifetime);
  },
  removeAllConnectionsFromBoard: (boardId: string, system: string) =>
    board.delete({ system, board: boardId }),
  connectAgentToBoard: (site: number, uid: string, system: string, choice: BoardChoice = {}) =>
    siteBoard.post({ system, site }, toAssociation(system, uid, choice)),
  disconnectAgentFromBoard: (site: number, system: string) => siteBoard.delete({ system, site }),
  getCompanyData: (companyId: string, system: string) =>
    companies.recall(`${system} ${companyId}`, () =>
      company.get<CompanyData>({ system, board: companyId }),
    ),
  /** By ticket system. */
  async getConnectedSystems(
    agent_id: number,
    lifetime?: AbortSignal,
  ): Promise<Record<string, BoardOfSite[]>> {
    const told = await boardsOfSite.get<Record<string, BoardOfSite[]>>(
      { agent_id },
      undefined,
      lifetime,
    );
    return Object.fromEntries(
      Object.entries(told).map(([system, known]) => [
        system,
        // As in the list of all boards, which they are compared with.
        soundRecords(known, 'The boards of a site', ['uid'], { uid: 'text' }),
      ]),
    );
  },
};
