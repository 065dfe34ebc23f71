import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { signInAs } from '../../../tests/support/sampleSession';
import { apiKeyHandler } from './apiKeyHandler';
import {
  samlConfigurationMetadataHandler,
  teamMemberAuthenticationHandler,
  userSamlConfigurationHandler,
} from './singleSignOnHandlers';
import { userCredentialsHandler, userSignupDataHandler } from './userCredentialsHandler';

const PARTNER = 71001;
const DEPUTY = 71002;

interface Sent {
  request: string;
  headers: Headers;
}
let sent: Sent[];
let answer: () => Response;

beforeEach(async () => {
  await signInAs('deputy');
  sent = [];
  answer = () => new Response('{}');
  vi.stubGlobal('fetch', async (url: string, { method, body, headers }: RequestInit) => {
    const { pathname, search } = new URL(url, location.href);
    const request = [method, pathname + search, body].filter(Boolean).join(' ');
    sent.push({ request, headers: headers as Headers });
    return answer();
  });
});
afterEach(() => vi.unstubAllGlobals());

const { setPassword, activateAccount, requestPasswordReset } = userCredentialsHandler;
const { enableSamlAuthentication, disableSamlAuthentication } = userSamlConfigurationHandler;
const sso = `/user-api/v1/user/${PARTNER}/sso-user/5/saml-configuration`;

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
])('%s', async (request, send) => {
  await send();
  expect(decodeURIComponent(sent[0]?.request ?? '')).toBe(request);
});

it.each([
  () => activateAccount('ann', 'secret', 'new'),
  () => setPassword('ann', 'secret', 'new'),
  () => userSignupDataHandler.getUserSignupData('ann', 'secret'),
])('who proves by a token who they are sends no session along', async (send) => {
  await send();
  expect(sent[0]?.request).toContain('/registry-api/v1/user/ann/');
  expect(sent[0]?.headers.get('Authorization')).toBe(`Basic ${btoa('ann:secret')}`);
  expect(sent[0]?.headers.has('X-Session-Token')).toBe(false);
});

it('reads a new key off the address where it is told', async () => {
  answer = () => new Response('', { headers: { Location: '/user/7/api-key/42?key=abc' } });
  expect(await apiKeyHandler.createAPIKey('Reports', 'read')).toMatchObject({ id: 42, key: 'abc' });
  expect(sent[0]?.request).toContain('{"name":"Reports","scope":["read"]}');
});
