import { expect, it } from 'vitest';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { getIconByContactChannel, nameOfChannel, shownEndpoint } from './contactChannel';

const channel = (type: string, endpoint: string, more: Partial<CommunicationChannel> = {}) =>
  ({ id: 1, type, endpoint, description: '', ...more }) as CommunicationChannel;

it.each([
  [channel('EMAIL', 'noc@sample.test'), 'noc@sample.test'],
  [channel('TELEGRAM', '55:secret', { connection_data: { channel_id: '447' } }), 'Chat 447'],
  [channel('TELEGRAM', '55:secret'), 'Chat'],
  [channel('SLACK', 'https://hooks.sample.test/a'), 'https://hooks.sample.test/a'],
  [channel('WEBHOOK', 'https://me:secret@sample.test/in'), 'https://sample.test/in'],
  [channel('WEBHOOK', 'https://sample.test/in?sig=secret#x'), 'https://sample.test/in?•••'],
  [channel('TICKETING_SYSTEM', 'halopsa', { description: 'Desk' }), 'HaloPSA'],
])('shows where %o leads, without its secrets', (one, shown) => {
  expect(shownEndpoint(one)).toBe(shown);
  expect(nameOfChannel(one)).toBe(shown);
});

it('calls a channel by the name that it was given', () => {
  expect(nameOfChannel(channel('TELEGRAM', '55:secret', { description: 'On call' }))).toBe(
    'On call',
  );
});

it.each([
  [channel('TELEGRAM', '55'), 'telegram'],
  [channel('TICKETING_SYSTEM', 'kaseya'), 'kaseyabms'],
  [channel('TICKETING_SYSTEM', 'toString'), 'unknown'],
  [channel('PIGEON', 'Nelson'), 'unknown'],
])('gives %o an icon', (one, icon) => {
  expect(getIconByContactChannel(one)).toBe(icon);
});
