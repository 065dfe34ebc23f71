/*
 * Pins down which guests are listed, in what order and with which word, and when a support team
 * counts as let in. Both tests call the functions with plain records.
 */
import { expect, it } from 'vitest';
import { accessOfTeam, listedGuests } from './guestStates';

const guest = (name: string, status: string) => ({ user: { name }, status });
const team = (name: string) => ({ name, user: { name } });

// "c" and "f" share a status and keep their order, as the sort is stable. "e" is "REVOKED", which
// has no state, and drops out; the desk is left out as a team.
it('lists guests by what became of their invitation, without support teams', () => {
  const guests = [
    guest('a', 'REJECTED'),
    guest('b', 'TERMINATED'),
    guest('c', 'GRANTED'),
    guest('desk@north.test', 'PROPOSED'),
    guest('d', 'PROPOSED'),
    guest('e', 'REVOKED'),
    guest('f', 'GRANTED'),
  ];
  const listed = listedGuests(guests, [team('desk@north.test')]);
  expect(listed.map(({ name, word }) => `${name} ${word}`)).toEqual([
    'd Pending',
    'c Accepted',
    'f Accepted',
    'b Left',
    'a Rejected',
  ]);
});

// The last case shows that names are compared whole, not by their ending.
it.each([
  ['its invitation is pending', [guest('desk@north.test', 'PROPOSED')], 'Pending'],
  ['it was let in again', [guest('desk@north.test', 'GRANTED')], 'Accepted'],
  ['its access was taken back', [guest('desk@north.test', 'REVOKED')], undefined],
  ['only a guest of a similar name is', [guest('north.test', 'GRANTED')], undefined],
])('a support team is let in or not: %s', (_case, guests, word) => {
  expect(accessOfTeam(team('desk@north.test'), guests)).toBe(word);
});
