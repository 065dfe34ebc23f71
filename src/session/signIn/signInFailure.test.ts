/*
 * Checks which explanation a person gets for each kind of failed sign-in. A table covers a plain
 * sign-in, and two further tests give the same kinds of failure to a sign-in with a one-time code
 * and to a stored session, where the same status means something else.
 */
import { expect, test } from 'vitest';
import { ApiFailure } from '@/api/failure';
import { explainEndedSession, explainSignInFailure } from './signInFailure';

/**
 * Builds a failed answer of the service. Its reason may stand in the data as a plain string or as
 * an object with a code, and the table uses both shapes.
 */
const answer = (status: number, data?: unknown) =>
  new ApiFailure('GET', 'https://cell.test/authentication', status, data);

const INVALID_CODE = {
  title: 'LOGIN.2FA.MODAL.ERROR_INVALID_CODE_TITLE',
  message: 'LOGIN.2FA.MODAL.ERROR_INVALID_CODE_MESSAGE',
};
const BACKOFFICE = { title: 'LOGIN.BACKOFFICE.TITLE', message: 'LOGIN.BACKOFFICE.MESSAGE' };
const UNAVAILABLE = { title: 'LOGIN.SERVICE_UNAVAILABLE', message: 'LOGIN.STATUS_PROBLEMS' };
const NO_CONNECTION = {
  title: 'LOGIN.CONNECTION_FAILED',
  message: 'LOGIN.CANT_CONNECT_TRY_AGAIN',
};

// Each row has the name of the case, the error and what is expected; a bare string stands for an
// explanation without a title.
test.each([
  ['an old version', { customMessage: 'LOGIN.OUTDATED_VERSION' }, 'LOGIN.OUTDATED_VERSION'],
  ['a lock', answer(400, { error: 'TEMPORARILY_LOCKED' }), 'LOGIN.TEMPORARILY_LOCKED'],
  ['a back-office account', answer(400, { error: { code: 'BACKOFFICE' } }), BACKOFFICE],
  ['any other refusal', answer(400, { error: { code: 'X' } }), 'LOGIN.OPS_CANT_CONNECT_SERVER'],
  ['a refusal without a reason', answer(400), 'LOGIN.OPS_CANT_CONNECT_SERVER'],
  ['wrong credentials', answer(401), 'LOGIN.WRONG_CREDENTIALS'],
  ['a broken gateway', answer(502), UNAVAILABLE],
  ['a service that is down', answer(503), UNAVAILABLE],
  ['a second step that nobody set up', '2FA Required', '2FA Required'],
  ['no answer', answer(-1), NO_CONNECTION],
  ['a broken service', answer(500), NO_CONNECTION],
  ['nothing at all', undefined, NO_CONNECTION],
])('%s is told as such', (_case, error, expected) => {
  // Turns 'LOGIN.WRONG_CREDENTIALS' into { message: 'LOGIN.WRONG_CREDENTIALS' }, so a title that
  // creeps in fails the row.
  const explanation = typeof expected === 'string' ? { message: expected } : expected;
  expect(explainSignInFailure(error)).toEqual(explanation);
});

test('with a one-time code, a refusal is about the code', () => {
  // Without the second argument this very failure gives LOGIN.TEMPORARILY_LOCKED: the given code
  // is looked at before the reason.
  expect(explainSignInFailure(answer(400, { error: 'TEMPORARILY_LOCKED' }), true)).toEqual(
    INVALID_CODE,
  );
  // An outage says nothing about the code, so the flag changes nothing here.
  expect(explainSignInFailure(answer(503), true)).toEqual(UNAVAILABLE);
});

test('where nobody has typed anything, a refusal is about the session', () => {
  expect(explainEndedSession(answer(401)).title).toBe('LOGIN.AUTHENTICATION_EXPIRED');
  expect(explainEndedSession(answer(503))).toEqual(UNAVAILABLE);
  // Any status but 401 is treated as an outage here, and of those just 502 and 503 mean an
  // unavailable service.
  expect(explainEndedSession(answer(400))).toEqual(NO_CONNECTION);
});
