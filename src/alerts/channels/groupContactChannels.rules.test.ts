/*
 * One list with three e-mail channels, a webhook and a kind that the table of kinds lacks goes
 * through groupContactChannels, and both halves of the returned pair are checked.
 */
import { expect, it } from 'vitest';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { groupContactChannels } from './groupContactChannels';

it('groups channels by kind, the latest first, without those that it does not know', () => {
  const channels = [
    { id: 3, type: 'EMAIL' },
    { id: 7, type: 'EMAIL' },
    { id: 9, type: 'PIGEON' },
    { id: 5, type: 'EMAIL' },
    { id: 4, type: 'WEBHOOK' },
  ] as unknown as CommunicationChannel[];
  // The first half keeps the order of the input; only the groups are sorted by falling id, so 3,
  // 7, 5 becomes 7, 5, 3.
  const [known, groups] = groupContactChannels(channels);
  expect(known.map(({ id }) => id)).toEqual([3, 7, 5, 4]);
  expect(groups.EMAIL?.map(({ id }) => id)).toEqual([7, 5, 3]);
  // Kinds appear in the order of their highest id: 7 for e-mail comes before 4 for the webhook.
  expect(Object.keys(groups)).toEqual(['EMAIL', 'WEBHOOK']);
});
