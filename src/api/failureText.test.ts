/*
 * Pins which words a person reads for a failed request, first through failureText and then through
 * refusalText, which warns that an order may be done already.
 */
import { expect, it } from 'vitest';
import { ApiFailure, failureText, NO_ANSWER, refusalText } from './failure';

const URL = 'http://service.test/x';

it.each([
  ['words of the service', { code: 'ODD', description: 'The fuse is out' }, 'The fuse is out'],
  ['our words for its code', { code: 'DEVICE_OFFLINE' }, 'The device is offline.'],
  [
    'no code in place of words',
    { code: 'ODD_FUSE', description: 'ODD_FUSE' },
    /^Something went wrong/,
  ],
])('people read %s', (_, error, expected) => {
  expect(failureText(new ApiFailure('PUT', URL, 409, { error }))).toMatch(expected);
});

const OFFLINE = { error: { code: 'DEVICE_OFFLINE' } };

// A lost answer counts as late from 1000 milliseconds of waiting, so 999 still advises trying
// again; a 504 counts only if its body holds neither a known code nor words.
it.each([
  ['was not heard of for long', NO_ANSWER, undefined, 1000, /^No answer came in time\./],
  ['never left', NO_ANSWER, undefined, 999, /try again\.$/],
  ['had an answer of the gateway alone', 504, '<h1>Time-out</h1>', 0, /^No answer came in time\./],
  ['was refused in words', 504, OFFLINE, 0, 'The device is offline.'],
  ['failed', 500, undefined, 0, /^Something went wrong/],
])('whoever has ordered what %s reads so', (_, status, data, waited, expected) => {
  expect(refusalText(new ApiFailure('PUT', URL, status, data, undefined, { waited }))).toMatch(
    expected,
  );
});
