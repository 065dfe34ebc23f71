/*
 * Tells whether an account uses a code generator, and sets one up or removes it. Every handler
 * first finds the person through the same check, which takes a running session or else a name and
 * password. Setting up takes two steps: fetching the secret, then proving with a code that the
 * generator works.
 */
import type { Account } from '../accounts/accounts.records';
import { isOneOf, refuseNonsense } from '../core/changes';
import { Refusal } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { checkCredentials, WRONG_CREDENTIALS } from './credentials';

/** The secret that the code generator of every sample person holds. */
const SECRET = 'JBSWY3DPEHPK3PXP';

/**
 * Setting up a code generator. Whoever must have one before the first session shows a name and a
 * password in its place.
 */
export const addRoutes: AddRoutes = ({ everyone, world }) => {
  const { records, now } = world;

  const personOf = (id: string, header: (name: string) => string | undefined): Account => {
    const session = records.sessions.get(header('X-Session-Token') ?? '');
    const account =
      session && session.expires > now()
        ? records.accounts.get(session.user_id)
        : checkCredentials(world, header('Authorization'));
    // Being signed in isn't enough, the path has to name the same person. A missing account fails
    // here too, as undefined equals no number.
    if (account?.id !== Number(id)) throw WRONG_CREDENTIALS;
    return account;
  };
  const path = '/user-api/v1/user/:user{[0-9]+}/authentication/otp';

  everyone.get(path, (c) => {
    const { authentication_type } = personOf(c.req.param('user'), (name) => c.req.header(name));
    return c.json({ valid: authentication_type === '2FA' });
  });

  // Handing out the secret leaves the account as it is. Only the PUT below switches it to 2FA, so
  // whoever stops halfway can still sign in without a code.
  everyone.post(`${path}/key`, (c) => {
    const { name } = personOf(c.req.param('user'), (header) => c.req.header(header));
    const label = encodeURIComponent(`Tarvex:${name}`);
    return c.body(null, 201, {
      'x-secret-key': SECRET,
      'x-secret-url': `otpauth://totp/${label}?secret=${SECRET}&issuer=Tarvex`,
    });
  });

  everyone.put(`${path}/key`, async (c) => {
    const account = personOf(c.req.param('user'), (name) => c.req.header(name));
    const body = await c.req.json<{ otp: string }>();
    refuseNonsense(body, { otp: (value) => typeof value === 'string' });
    // The accepted code is read anew for each request, so a change to the records counts at once.
    if (!isOneOf(records.oneTimeCode)(body.otp)) {
      throw new Refusal(400, 'INVALID_OTP', 'The one-time code is wrong');
    }
    account.authentication_type = '2FA';
    return done(c);
  });

  everyone.delete(`${path}/key`, (c) => {
    personOf(c.req.param('user'), (name) => c.req.header(name)).authentication_type = 'BASIC';
    return done(c);
  });
};
