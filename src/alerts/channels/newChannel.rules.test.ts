/*
 * A table drives problemsOf: each row gives a kind, the fields typed over an empty form and the
 * messages expected by field, where an empty object means that no field may complain. A separate
 * case checks what toNewChannel makes of pasted text. Nothing is rendered or requested, so the
 * rules are tested on plain values.
 */
import { expect, it } from 'vitest';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import type { AddedChannelType } from './contactChannelTypes';
import { emptyChannelForm, problemsOf, toNewChannel } from './newChannel';

/**
 * The address that counts as taken. It is compared after trimming, so the padded copy in the last
 * row is refused too.
 */
const known = [{ endpoint: 'https://a.test/in' }] as CommunicationChannel[];
/**
 * Exactly the longest length that is accepted: 255 characters pass, and one more, as in
 * `${long}x`, is refused.
 */
const long = 'x'.repeat(255);

// An address that is too long gets the message about its form for a webhook, but the one about
// length for Telegram, whose token is checked for length first.
it.each<[AddedChannelType, object, object]>([
  ['EMAIL', { endpoint: 'noc@sample.test', name: long }, {}],
  ['EMAIL', { endpoint: 'noc@sample.test', name: `${long}x` }, { name: /at most 255/ }],
  ['EMAIL', { endpoint: ' noc@sample.test' }, {}],
  ['EMAIL', {}, { endpoint: /complete address/ }],
  ['EMAIL', { endpoint: 'noc@sample' }, { endpoint: /complete address/ }],
  ['EMAIL', { endpoint: 'anna@sample.test;bob@sample.test' }, { endpoint: /complete address/ }],
  ['EMAIL', { endpoint: 'noc@sample.test,' }, { endpoint: /complete address/ }],
  ['EMAIL', { endpoint: '<noc@sample.test>' }, { endpoint: /complete address/ }],
  ['SLACK', { endpoint: 'https://b.test/in' }, {}],
  ['SLACK', { endpoint: 'https://a.test/in' }, { endpoint: /already/ }],
  ['WEBHOOK', { endpoint: 'javascript:alert(1)' }, { endpoint: /complete address/ }],
  ['WEBHOOK', { endpoint: `https://b.test/${long}` }, { endpoint: /complete address/ }],
  ['TELEGRAM', { endpoint: '55:a', chatId: '4' }, {}],
  ['TELEGRAM', { endpoint: '55:a' }, { chatId: /REQUIRED|Required/ }],
  ['TELEGRAM', { endpoint: `${long}x`, chatId: '4' }, { endpoint: /at most 255/ }],
  ['TELEGRAM', { endpoint: ' https://a.test/in ', chatId: '4' }, { endpoint: /already/ }],
])('finds what is wrong with a new channel of %s: %j', (type, typed, expected) => {
  const problems = problemsOf(type, { ...emptyChannelForm, ...typed }, known);
  // Fields without a problem are still present, with undefined as their value, so they are dropped
  // before comparing. The others keep the order name, endpoint, chatId.
  const found = Object.entries(problems).filter(([, problem]) => problem);
  expect(found).toEqual(
    Object.entries(expected).map(([field, text]) => [field, expect.stringMatching(text)]),
  );
});

it('sends an address without the blanks that came along when it was pasted', () => {
  const typed = { name: 'Night shift', endpoint: ' 55:a\n', chatId: '4 ' };
  expect(toNewChannel('TELEGRAM', typed)).toEqual({
    type: 'TELEGRAM',
    description: 'Night shift',
    endpoint: '55:a',
    connection_data: { channel_id: '4' },
  });
});
