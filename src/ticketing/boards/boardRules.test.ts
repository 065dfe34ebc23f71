/*
 * Checks the pure rules for boards by running small fixed records through them: which key a board
 * gets, what is chosen without asking, how old boards are called, and how names and details are
 * put into a line. The records are shared by all the tests, so a case that needs something else
 * spreads a copy of one instead of changing it. Several expected texts come from the dictionary by
 * way of translate, so a new wording there fails here too.
 */
import { expect, it } from 'vitest';
import type { TicketBoard } from '@/requests/integrations/boardRecords';
import { boardKey, detailsText, firstChoice, namesOf, withNames } from './boardRules';
import { choicesFor } from './companyChoices';

/**
 * It is not active yet, so boardKey adds the chosen ids to its uid.
 */
const board: TicketBoard = { uid: 'B1', name: 'Support', status: 'incomplete', agents: [] };
const location = { location_id: 3, location_name: 'Annex' };
const other = { location_id: 4, location_name: 'Main' };
const contract = { id: 5, name: 'Care' };

// The order of the ids counts: site before agreement, location before contract. The active halopsa
// board has its location in the uid already, so B1_3 must not become B1_3_3. On zendesk the choice
// is left out of the key.
it.each([
  ['connectwise', board, { siteId: 7, agreementId: 9 }, 'B1_7_9'],
  ['connectwise', board, { siteId: 7 }, 'B1_7'],
  ['kaseya', board, { location, contract }, 'B1_3_5'],
  ['kaseya', board, { location }, 'B1_3'],
  ['halopsa', board, { location, contract }, 'B1_3'],
  ['halopsa', { ...board, uid: 'B1_3', status: 'active' as const }, { location }, 'B1_3'],
  ['zendesk', board, { location }, 'B1'],
])('on %s a board goes by its key', (system, of, choice, key) => {
  expect(boardKey(system, of, choice)).toBe(key);
});

const one = { id: 7, name: 'Quay' };
const closed = { id: 31, name: 'Closed' };
const done = { id: 33, name: 'Done' };
const company = { sites: [one], agreements: [one, closed], boardStatuses: [closed] };

// Only a list of exactly one chooses by itself: the company has two agreements, so none is taken.
// Keys that are undefined don't matter to toEqual, which is why the expected objects can leave
// them out.
it.each([
  ['connectwise', company, undefined, { siteId: 7, site: 'Quay', closedStatus: closed }],
  ['connectwise', { boardStatuses: [closed, done] }, done, { closedStatus: done }],
  // The status of the connection wins, also when the board doesn't know it.
  ['connectwise', company, done, { siteId: 7, site: 'Quay' }],
  ['kaseya', { locations: [location], contracts: [contract] }, undefined, { location }],
  ['halopsa', { locations: [location, other] }, undefined, {}],
])('on %s what needs no choosing is chosen', (system, data, status, expected) => {
  expect(firstChoice(system, board, data, status)).toEqual(expected);
});

it('boards from before they had names are called after their parents', () => {
  const boards: TicketBoard[] = [
    { ...board, uid: '123' },
    { ...board, uid: '123_45_67', name: null, status: 'active' },
    { ...board, uid: '9_1', name: null, status: 'active' },
  ];
  // The parent is found by what stands before the first underscore: 123_45_67 leads to 123, while
  // 9_1 leads to 9, which isn't among the boards, and so stays without a name.
  const names = (system: string) => withNames(system, boards).map(({ name }) => name);
  expect(names('kaseya')).toEqual(['Support', 'Support - Legacy', null]);
  expect(names('zendesk')).toEqual(['Support', null, null]);
});

it.each([
  [['A', 'B', 'C'], 'A, B, C'],
  [['A', 'B', 'C', 'D'], 'A, B, C, + 1 other'],
  [['A', 'B', 'C', 'D', 'E', 'F'], 'A, B, C, + 3 others'],
])('%s are named "%s"', (names, text) => expect(namesOf(names)).toBe(text));

it('says what tickets on a board carry', () => {
  const active = { ...board, status: 'active' as const };
  // A halopsa board without a location name says so; the other systems leave the place out.
  expect(detailsText('halopsa', active)).toBe('Unknown');
  const details = { site: 'Quay', agreement: null, closed_status: closed };
  expect(detailsText('connectwise', { ...active, details })).toBe('Quay, Closed');
});

it('a choice that is taken back leaves nothing of it', () => {
  // On connectwise the agreement is the second choice, after the site.
  const [, agreement] = choicesFor('connectwise', board, company);
  expect(agreement?.take('')).toEqual({ agreementId: undefined, agreement: undefined });
});
