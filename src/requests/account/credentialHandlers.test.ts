/*
 * Pins down the requests that the credential handlers send: method, path, body and, where it
 * matters, headers. A replaced `fetch` records each request in `sent` and replies with whatever
 * `answer` creates at that moment. The setup renews both before each test, so a test may set its
 * own `answer` before it calls a handler.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { signInAs } from '../../../tests/support/sampleSession';
import { agreementService } from './agreementService';
import { apiKeyHandler } from './apiKeyHandler';
import { signupService } from './signupService';
import {
  samlConfigurationMetadataHandler,
  teamMemberAuthenticationHandler,
  userSamlConfigurationHandler,
} from './singleSignOnHandlers';
import { twoFactorAuthService } from './twoFactorAuthService';
import { userCredentialsHandler, userSignupDataHandler } from './userCredentialsHandler';

/**
 * The session is a deputy's, so the two ids tell whose address a handler uses. Those with
 * `ownUser`, such as the API keys, must name `DEPUTY`, while the SAML ones must name `PARTNER`.
 */
const PARTNER = 71001;
const DEPUTY = 71002;

interface Sent {
  request: string;
  headers: Headers;
}
let sent: Sent[];
/**
 * A function rather than one response, because the body of a `Response` can be read only once.
 */
let answer: () => Response;

beforeEach(async () => {
  await signInAs('deputy');
  sent = [];
  answer = () => new Response('{}');
  vi.stubGlobal('fetch', async (url: string, { method, body, headers }: RequestInit) => {
    const { pathname, search } = new URL(url, location.href);
    // The host is dropped, and a missing body leaves no trailing space: a bodiless call reads `PUT
    // /path`.
    const request = [method, pathname + search, body].filter(Boolean).join(' ');
    sent.push({ request, headers: headers as Headers });
    return answer();
  });
});
afterEach(() => vi.unstubAllGlobals());

/**
 * Taken off their objects, these methods must work without `this`.
 */
const { setPassword, activateAccount, requestPasswordReset } = userCredentialsHandler;
const { enableSamlAuthentication, disableSamlAuthentication } = userSamlConfigurationHandler;
const sso = `/user-api/v1/user/${PARTNER}/sso-user/5/saml-configuration`;

// Each first entry is both the title of the test and the request expected. Names are lower-cased
// for a reset and a sign-up, but `activateUser` keeps `Ann` as it was given.
it.each<[string, () => Promise<unknown>]>([
  [
    'PUT /portal-api/v1/user/ann@b.test/credentials {"password":""}',
    () => requestPasswordReset('Ann@b.test'),
  ],
  [`PUT ${sso}/3`, () => enableSamlAuthentication(3, 5)],
  [`DELETE ${sso}`, () => disableSamlAuthentication(5)],
  [
    `DELETE /user-api/v1/user/${DEPUTY}/team-member/5/authentication/otp/key`,
    () => teamMemberAuthenticationHandler.reset2faAuthentication(5),
  ],
  [
    `GET /user-api/v1/user/${PARTNER}/saml-configuration/metadata`,
    samlConfigurationMetadataHandler.getSamlConfigurationMetadata,
  ],
  [`POST /key-api/v1/user/${DEPUTY}/api-key?check-only=1 {}`, apiKeyHandler.testCreationApiKey],
  [
    'POST /portal-api/v1/user {"name":"ann@b.test"}',
    () => signupService.createUserWithConfirmation('Ann@B.test'),
  ],
  [
    'POST /portal-api/v1/user {"name":"ann@b.test","password":"new","country":"DE"}',
    () => signupService.createUser({ name: 'Ann@B.test', password: 'new', country: 'DE' }),
  ],
  [
    'PUT /registry-api/v1/user/Ann {"password":"new","country":"DE"}',
    () => signupService.activateUser('Ann', 'secret', { password: 'new', country: 'DE' }),
  ],
  ['GET /user-api/v1/user/5/authentication/otp', () => twoFactorAuthService.getValidOtp(5)],
  ['DELETE /user-api/v1/user/5/authentication/otp/key', () => twoFactorAuthService.deleteOtpKey(5)],
  [
    `PUT /user-api/v1/user/${DEPUTY}/accepted-conditions {"version":"3-b","type":"PP"}`,
    () => agreementService.setUserAgreement('3-b', 'PP'),
  ],
  [
    'GET /partials/static/terms-conditions/3-b.html',
    () => agreementService.getAgreementHTML('3-b', 'TC'),
  ],
])('%s', async (request, send) => {
  await send();
  // Decoding lets the table show `@` plainly, however the address encodes it. If nothing was sent,
  // the empty text fails the comparison.
  expect(decodeURIComponent(sent[0]?.request ?? '')).toBe(request);
});

// The second argument stands where a password would in Basic authentication, giving `ann:secret`
// before the encoding. The session header must be absent, although somebody is signed in.
it.each([
  () => activateAccount('ann', 'secret', 'new'),
  () => setPassword('ann', 'secret', 'new'),
  () => userSignupDataHandler.getUserSignupData('ann', 'secret'),
  () => signupService.checkActivationResource('ann', 'secret'),
])('who proves by a token who they are sends no session along', async (send) => {
  await send();
  expect(sent[0]?.request).toContain('/registry-api/v1/user/ann');
  expect(sent[0]?.headers.get('Authorization')).toBe(`Basic ${btoa('ann:secret')}`);
  expect(sent[0]?.headers.has('X-Session-Token')).toBe(false);
});

// The body is empty, so both values can come only from the headers. The given authorization must
// arrive unchanged and without the session's header.
it('reads what a code generator needs off the headers', async () => {
  const headers = { 'x-secret-key': 'ABC', 'x-secret-url': 'otpauth://totp/ann?secret=ABC' };
  answer = () => new Response('', { status: 201, headers });
  expect(await twoFactorAuthService.createOtpSecret(5, 'Basic xyz')).toEqual({
    secret: 'ABC',
    secretUrl: 'otpauth://totp/ann?secret=ABC',
  });
  expect(sent[0]?.headers.get('Authorization')).toBe('Basic xyz');
  expect(sent[0]?.headers.has('X-Session-Token')).toBe(false);
});

// The last part of `Location` is `42?key=abc`: what precedes the question mark becomes the numeric
// id, and what follows the equals sign the key. The single scope travels as a list.
it('reads a new key off the address where it is told', async () => {
  answer = () => new Response('', { headers: { Location: '/user/7/api-key/42?key=abc' } });
  expect(await apiKeyHandler.createAPIKey('Reports', 'read')).toMatchObject({ id: 42, key: 'abc' });
  expect(sent[0]?.request).toContain('{"name":"Reports","scope":["read"]}');
});
