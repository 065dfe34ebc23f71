import { expect, it } from 'vitest';
import { ApiFailure, failureText } from './failure';

it.each([
  ['words of the service', { code: 'ODD', description: 'The fuse is out' }, 'The fuse is out'],
  ['our words for its code', { code: 'DEVICE_OFFLINE' }, 'The device is offline.'],
  [
    'no code in place of words',
    { code: 'ODD_FUSE', description: 'ODD_FUSE' },
    /^Something went wrong/,
  ],
])('people read %s', (_, error, expected) => {
  expect(failureText(new ApiFailure('PUT', 'http://service.test/x', 409, { error }))).toMatch(
    expected,
  );
});
