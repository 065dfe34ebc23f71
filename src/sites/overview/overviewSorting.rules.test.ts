/*
 * Checks the order by chat in both directions, with agents put into the data of the sample
 * session. A site's id is its index in chats, so the expected lists are indexes too.
 */
import { expect, it } from 'vitest';
import type { Agent } from '@/domain/sites/Agent';
import type { AgentState } from '@/domain/sites/agentState';
import { inject } from '@/platform/injector';
import '../../../tests/support/sampleSession';
import { CHAT, sorted } from './overviewSorting';

const chats: [status: string, since: string][] = [
  ['NO_CHAT', '2024-01-09'],
  ['WAITING_CUSTOMER', '2024-01-05'],
  ['PENDING', '2024-01-03'],
  ['WAITING_CUSTOMER', '2024-01-02'],
  ['WAITING_OPERATOR', '2024-01-04'],
];

// Ascending, 2 and 4 need an operator, 3 and 1 wait for the customer, and 0 has no chat.
// Descending turns each pair round but leaves the groups in place.
it.each([
  [false, [2, 4, 3, 1, 0]],
  [true, [4, 2, 1, 3, 0]],
])('keeps chats in need of an operator on top, descending: %s', (isDescending, expected) => {
  const { agents } = inject('agentService').data;
  const sites = chats.map(([status, last_status_change], id) => {
    agents[id] = { activeChat: { status, last_status_change } } as Agent;
    return { id } as AgentState;
  });
  expect(sorted(sites, CHAT, isDescending).map(({ id }) => id)).toEqual(expected);
});
