/*
 * Leads from a user name to a session token, each step giving what the next one needs: the lookup
 * gives the address, the password check the user id, the key request a lasting key, and the token
 * request a session that expires. The password is needed only up to the key, which then fetches
 * new tokens alone. Signed-in users can list and revoke their keys.
 */
import { Refusal } from '../core/refusal';
import type { AddRoutes } from '../core/routes';
import { createKey, findKey } from './authKeys';
import { checkCredentials, findAccount, WRONG_CREDENTIALS } from './credentials';

/** The way in: where the user's cell is, the credential check, a key, and tokens for the key. */
export const addRoutes: AddRoutes = ({ everyone, on, world }) => {
  // Kept whole, because `tokenLifetime` and `oneTimeCode` are plain values: taken out here, they
  // would miss later changes.
  const { records } = world;

  everyone.get('/portal-api/v1/user/:name', (c) => {
    const account = findAccount(world, c.req.param('name'));
    if (!account) throw WRONG_CREDENTIALS;
    const { origin } = new URL(c.req.url);
    const location = `${origin}/user-api/v1/user/${account.id}`;
    // Only the first "http" is replaced, so https turns into wss by itself.
    const wss_endpoint = `${origin.replace('http', 'ws')}/wss-api/v1/`;
    return c.json({ location, wss_endpoint }, 200, { Location: location });
  });

  everyone.get('/user-api/v1/user/:name/authentication', (c) => {
    const account = checkCredentials(world, c.req.header('Authorization'));
    // Both calls return the stored record itself, so the short name in one place and the full name
    // in the other still count as the same person.
    if (account !== findAccount(world, c.req.param('name'))) throw WRONG_CREDENTIALS;
    return c.json({
      user_id: account.id,
      auth_type: account.authentication_type,
      required_authentication_type: account.required_authentication_type,
    });
  });

  everyone.post('/key-api/v1/user/:user{[0-9]+}/key', async (c) => {
    const account = checkCredentials(world, c.req.header('Authorization'));
    if (account.id !== Number(c.req.param('user'))) throw WRONG_CREDENTIALS;
    const { type, device_name, otp } = await c.req.json<Record<string, string>>();
    if (account.authentication_type === '2FA' && otp !== records.oneTimeCode) {
      throw new Refusal(400, 'INVALID_OTP', 'The one-time code is wrong');
    }
    const { id, key } = createKey(world, {
      user_id: account.id,
      type: type ?? 'VOLATILE',
      device_name: device_name ?? '',
    });
    return c.json(key, 201, { Location: `${new URL(c.req.url).pathname}/${id}` });
  });

  everyone.post('/token-api/v1/user/:user{[0-9]+}/token', (c) => {
    const key = findKey(world, c.req.header('X-Auth-Key') ?? '');
    // An unknown key, a revoked one and somebody else's all end here, since an undefined id equals
    // no number.
    if (key?.user_id !== Number(c.req.param('user'))) {
      throw new Refusal(401, 'INVALID_AUTH_KEY', 'The key is unknown or was deleted');
    }
    // The number of sessions is part of the name, so that two tokens made in the same millisecond
    // differ.
    const token = world.random(`token ${records.sessions.size} ${world.now()}`).text(32);
    const expiration = records.tokenLifetime;
    records.sessions.set(token, { user_id: key.user_id, expires: world.now() + expiration * 1000 });
    return c.json({ token, expiration });
  });

  const { user } = on('key-api');

  user.get('/key', (c) =>
    c.json(
      [...records.keys.values()].filter((key) => key.user_id === c.var.user.id && !key.isRevoked),
    ),
  );

  user.delete('/key/:key', (c) => {
    const key = records.keys.get(Number(c.req.param('key')));
    // The key is marked, not removed: `findKey` would take a missing id for a key from before a
    // restart and store it again.
    if (key?.user_id === c.var.user.id) key.isRevoked = true;
    return c.body(null, 204);
  });
};
