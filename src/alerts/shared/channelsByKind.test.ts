/*
 * Checks that ConnectWise channels follow the user's presentation rule, by grouping the same three
 * channels before and after the rule is switched off.
 */
import { expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { signInAs } from '../../../tests/support/sampleSession';
import { channelsByKind } from './channelsByKind';

const channel = (id: number, type: string, endpoint: string) =>
  ({ id, type, endpoint, description: endpoint }) as CommunicationChannel;

it('leaves ConnectWise out where the account does not work with it', async () => {
  await signInAs('owner', { sites: 1, devices: 1 });
  const channels = [
    channel(1, 'SLACK', '#network'),
    channel(2, 'TICKETING_SYSTEM', 'connectwise'),
    channel(3, 'TICKETING_SYSTEM', 'zendesk'),
  ];
  // A function, since the rule is read on every call. Sorting the icons keeps the order of the
  // kinds out of the test.
  const icons = () =>
    channelsByKind(channels)
      .map(({ icon }) => icon)
      .toSorted();
  expect(icons()).toEqual(['connectwise-manage', 'slack', 'zendesk']);
  inject('userService').getUser().presentation_rules.can_see_connectwise = false;
  expect(icons()).toEqual(['slack', 'zendesk']);
  await inject('userService').logout();
});
