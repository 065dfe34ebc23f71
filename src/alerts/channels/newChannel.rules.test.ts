import { expect, it } from 'vitest';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import type { AddedChannelType } from './contactChannelTypes';
import { emptyChannelForm, problemsOf } from './newChannel';

const known = [{ endpoint: 'https://a.test/in' }] as CommunicationChannel[];
const long = 'x'.repeat(255);

it.each<[AddedChannelType, object, object]>([
  ['EMAIL', { endpoint: 'noc@sample.test', name: long }, {}],
  ['EMAIL', { endpoint: 'noc@sample.test', name: `${long}x` }, { name: /NAME_TOO_LONG/ }],
  ['EMAIL', {}, { endpoint: /complete address/ }],
  ['EMAIL', { endpoint: 'noc@sample' }, { endpoint: /complete address/ }],
  ['SLACK', { endpoint: 'https://b.test/in' }, {}],
  ['SLACK', { endpoint: 'https://a.test/in' }, { endpoint: /ALREADY_EXISTS/ }],
  ['WEBHOOK', { endpoint: 'javascript:alert(1)' }, { endpoint: /complete address/ }],
  ['WEBHOOK', { endpoint: `https://b.test/${long}` }, { endpoint: /complete address/ }],
  ['TELEGRAM', { endpoint: '55:a', chatId: '4' }, {}],
  ['TELEGRAM', { endpoint: '55:a' }, { chatId: /REQUIRED/ }],
  ['TELEGRAM', { endpoint: `${long}x`, chatId: '4' }, { endpoint: /NAME_TOO_LONG/ }],
  ['TELEGRAM', { endpoint: ' https://a.test/in ', chatId: '4' }, { endpoint: /ALREADY_EXISTS/ }],
])('finds what is wrong with a new channel of %s: %j', (type, typed, expected) => {
  const problems = problemsOf(type, { ...emptyChannelForm, ...typed }, known);
  const found = Object.entries(problems).filter(([, problem]) => problem);
  expect(found).toEqual(
    Object.entries(expected).map(([field, text]) => [field, expect.stringMatching(text)]),
  );
});
