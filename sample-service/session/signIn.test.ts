/*
 * Follows the way in from name to session through the service's own requests, then tries what
 * should stop it: wrong credentials, a locked account, a wrong code, an expired token and a
 * revoked key. Each step of the first test uses what the one before returned, so their order
 * matters.
 */
import { describe, expect, test } from 'vitest';
import { ask, askAs } from '../core/askAs';
import { createSampleService } from '../service';

const basic = (name: string, password = 'sample') => ({
  Authorization: `Basic ${btoa(`${name}@sample.test:${password}`)}`,
});

describe('signing in', () => {
  test('leads from the name to the user, step by step', async () => {
    const service = createSampleService();
    // The capital letter is deliberate input: names are compared in lower case.
    const lookup = await ask(service, '/portal-api/v1/user/Owner@sample.test');
    expect(lookup.body.location).toBe('http://sample.test/user-api/v1/user/71001');

    const check = await ask(service, '/user-api/v1/user/owner@sample.test/authentication', {
      headers: basic('owner'),
    });
    expect(check.body).toMatchObject({ user_id: 71001, auth_type: 'BASIC' });

    const key = await ask(service, '/key-api/v1/user/71001/key', {
      headers: basic('owner'),
      body: { type: 'PERSISTENT', device_name: 'A test' },
    });
    // Key ids count up from the highest one present, so the first key of a new service gets 1.
    expect(key.headers.get('Location')).toMatch(/\/key\/1$/);

    const token = await ask(service, '/token-api/v1/user/71001/token', {
      method: 'POST',
      headers: { 'X-Auth-Key': key.body },
    });
    expect(token.body.expiration).toBe(3600);

    const user = await ask(service, '/user-api/v1/user/71001', {
      headers: { 'X-Session-Token': token.body.token },
    });
    expect(user.body).toMatchObject({ id: 71001, name: 'owner@sample.test', type: 'PARTNER' });
  });

  // A wrong password and an unknown name have to look alike. The locked account sends the right
  // password, because the lock is only told after that, and its error is a bare code without a
  // record around it.
  test.each([
    ['a wrong password', 'owner', 'guess', 401, { code: 'INVALID_CREDENTIALS' }],
    ['an unknown name', 'nobody', 'sample', 401, { code: 'INVALID_CREDENTIALS' }],
    ['a locked account', 'locked', 'sample', 400, 'TEMPORARILY_LOCKED'],
  ])('refuses %s', async (_case, name, password, status, error) => {
    const path = `/user-api/v1/user/${name}@sample.test/authentication`;
    const answer = await ask(createSampleService(), path, { headers: basic(name, password) });
    expect(answer).toMatchObject({ status, body: { error } });
  });

  test('asks for the one-time code where it is set up', async () => {
    const service = createSampleService();
    const headers = basic('code');
    const path = '/user-api/v1/user/code@sample.test/authentication';
    expect((await ask(service, path, { headers })).body.auth_type).toBe('2FA');
    const createKey = (otp?: string) =>
      ask(service, '/key-api/v1/user/71006/key', { headers, body: { otp } });
    expect((await createKey('000000')).status).toBe(400);
    expect((await createKey('123456')).status).toBe(201);
  });

  test('ends with the token, and for good with the key', async () => {
    let now = Date.UTC(2026, 0, 5);
    const service = createSampleService({ now: () => now });
    // Set before signing in, since the expiry is fixed when the token is made.
    service.records.tokenLifetime = 60;
    const askOwner = await askAs(service, 'owner');
    expect((await askOwner('71001')).status).toBe(200);
    // Exactly the 60 seconds of the lifetime: a token is already refused at the very moment it
    // expires.
    now += 60_000;
    expect((await askOwner('71001')).status).toBe(401);

    // Signing in has left one key in the records, and it outlives the token.
    const [key] = service.records.keys.values();
    const createToken = () =>
      ask(service, '/token-api/v1/user/71001/token', {
        method: 'POST',
        headers: { 'X-Auth-Key': key?.key ?? '' },
      });
    // Revoking a key takes a running session, so the key first fetches the token that will be used
    // against it.
    const headers = { 'X-Session-Token': (await createToken()).body.token };
    await ask(service, '/key-api/v1/user/71001/key/1', { method: 'DELETE', headers });
    // The text of the key is still right, so only the mark on its record can refuse it.
    expect((await createToken()).status).toBe(401);
  });
});
