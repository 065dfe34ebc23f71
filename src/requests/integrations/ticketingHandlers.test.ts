import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { signInAs } from '../../../tests/support/sampleSession';
import { keepRequests } from '../../../tests/support/sentRequests';
import {
  ticketingSystemBoardHandler as boards,
  getAgentList,
  ticketingSystemSetupParametersHandler as setup,
} from './ticketingHandlers';

const PARTNER = 71001;

let sent: string[];
let answer: () => Response;

beforeAll(() => signInAs('deputy'));
beforeEach(() => {
  answer = () => new Response('{}');
  sent = keepRequests(() => answer());
});
afterEach(() => vi.useRealTimers());

const location = { location_id: 3, location_name: 'Annex' };
const contract = { id: 5, name: 'Care' };
const closedStatus = { id: 31, name: 'Closed' };
const association = (association_data: object) => JSON.stringify({ uid: 'B1_3', association_data });

it.each<[string, () => Promise<unknown>]>([
  ['GET kaseya/setup-parameters', () => setup.getSetupParameters('kaseya')],
  ['GET connectwise/queue/12/details', () => setup.getQueueDetailsResource('connectwise', 12)],
  ['GET zendesk/board', () => boards.getBoards('zendesk', { boardNameFilter: '' })],
  [
    'GET zendesk/board?boardNameFilter=a&pageNumber=2',
    () => boards.getBoards('zendesk', { pageNumber: 2, boardNameFilter: 'a' }),
  ],
  ['GET zendesk/board/agent-list', () => getAgentList('zendesk')],
  ['DELETE zendesk/board/B%2F1', () => boards.removeAllConnectionsFromBoard('B/1', 'zendesk')],
  ['DELETE zendesk/agent/7/board', () => boards.disconnectAgentFromBoard(7, 'zendesk')],
  [
    'POST zendesk/agent/7/board {"uid":"B1"}',
    () => boards.connectAgentToBoard(7, 'B1', 'zendesk', { contract, closedStatus }),
  ],
  [
    `POST zendesk/agent/7/board ${association({ name: 'B' })}`,
    () => boards.connectAgentToBoard(7, 'B1_3', 'zendesk', { name: 'B' }),
  ],
  [
    `POST kaseya/agent/7/board ${association({
      details: { ...location, contract_id: 5, contract_name: 'Care' },
    })}`,
    () => boards.connectAgentToBoard(7, 'B1_3', 'kaseya', { location, contract }),
  ],
  [
    `POST halopsa/agent/7/board ${association({ name: 'B', details: location })}`,
    () => boards.connectAgentToBoard(7, 'B1_3', 'halopsa', { name: 'B', location }),
  ],
  [
    `POST connectwise/agent/7/board ${association({
      details: { site: 'Quay', closed_status: closedStatus },
    })}`,
    () => boards.connectAgentToBoard(7, 'B1_3', 'connectwise', { site: 'Quay', closedStatus }),
  ],
])('%s', async (expected, ask) => {
  await ask();
  const [method, ...rest] = expected.split(' ');
  expect(sent).toEqual([`${method} ${PARTNER}/ticketing-system/${rest.join(' ')}`]);
});

it.each<[string, string, object]>([
  [
    '<https://a.test/?pageNumber=2>; rel=next,<https://a.test/?pageNumber=7>; rel=last',
    '[]',
    { boards: [], next: '2', last: '7' },
  ],
  [
    '</board?pageNumber=2>; rel="next", </board>; rel="last"',
    '[]',
    { boards: [], next: '2', last: null },
  ],
  ['', '{"a":1}', {}],
  ['', 'nothing', {}],
])('boards come with the pages that the service names: %s', async (link, body, expected) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  answer = () => new Response(body, { headers: { link } });
  expect(await boards.getBoards('zendesk')).toEqual(expected);
});

it('boards have the same ids in both lists, also where one of them has numbers', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  answer = () => Response.json({ zendesk: [{ uid: 42 }, null], q360: null });
  expect(await boards.getConnectedSystems(7)).toEqual({ zendesk: [{ uid: '42' }], q360: [] });
});

it('what is known of a company is asked for again after a minute, and for each system', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const ask = async (system: string) => {
    await boards.getCompanyData('5', system);
    return sent.length;
  };
  expect([await ask('kaseya'), await ask('kaseya'), await ask('connectwise')]).toEqual([1, 1, 2]);
  vi.setSystemTime(Date.now() + 61_000);
  expect(await ask('kaseya')).toBe(3);
});
