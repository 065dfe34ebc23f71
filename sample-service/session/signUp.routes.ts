/*
 * Creates accounts, sets passwords and keeps what people tell when they sign up. Creating an
 * account and reporting a forgotten password need no credentials, while the registry routes go
 * through `own`, which checks both the secret and the name in the path. An account prepared with
 * an activation token proves itself by that token until a first password replaces it.
 */
import type { Account } from '../accounts/accounts.records';
import { createPerson } from '../accounts/people';
import { COUNTRIES } from '../catalogues/countries';
import { isOneOf, isSwitch, isText, refuseNonsense } from '../core/changes';
import { notFound, Refusal } from '../core/refusal';
import { created, done, nextId } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { BareRefusal, checkCredentials, findAccount, WRONG_CREDENTIALS } from './credentials';

/** What a new account says of itself. */
const JOINING = {
  name: isText,
  password: isText,
  country: isOneOf(...COUNTRIES.map(({ iso_code }) => iso_code)),
  tc_version: isText,
  pp_version: isText,
  // For `typeof`, null is an object too. It passes here and is skipped when the account is made.
  signup_data: (value: unknown) => typeof value === 'object',
  utm: (value: unknown) => typeof value === 'object',
};

const SIGNUP_DATA = {
  first_name: isText,
  last_name: isText,
  phone_number: isText,
  onboarding_specialist: isSwitch,
  go_to_market: isOneOf('DIRECT', 'CHANNEL', 'PERSONAL'),
  primary_industry: isText,
  primary_industry_custom: isText,
  company_name: isText,
};

/** New accounts and forgotten passwords. Nobody gets a mail. */
export const addRoutes: AddRoutes = ({ everyone, world }) => {
  const { accounts } = world.records;

  everyone.post('/portal-api/v1/user', async (c) => {
    const body = await c.req.json<Partial<Record<keyof typeof JOINING, string>>>();
    refuseNonsense(body, JOINING);
    const { name = '', password, country, signup_data, tc_version, pp_version } = body;
    if (findAccount(world, name)) {
      throw new Refusal(409, 'USER_ALREADY_EXISTS', 'This address has an account already');
    }
    const id = nextId(accounts);
    // A new person is their own employer, and goes by the address until the sign-up data give a
    // name.
    const person = createPerson({ id, name, display_name: name, type: 'PARTNER', employer_id: id });
    if (password) person.password = password;
    if (country) person.country = country;
    // The body's type calls every field a string. `Object()` returns an object unchanged and
    // merely satisfies the parameter's type.
    if (signup_data) takeSignupData(person, Object(signup_data));
    const creation_time = new Date(world.now()).toISOString();
    person.accepted_conditions = [
      ...(tc_version ? [{ type: 'TC' as const, version: tc_version, creation_time }] : []),
      ...(pp_version ? [{ type: 'PP' as const, version: pp_version, creation_time }] : []),
    ];
    // Stored last: if the sign-up data are refused above, no half-made account stays behind.
    accounts.set(id, person);
    return created(c, id);
  });

  everyone.put('/portal-api/v1/user/:name/credentials', (c) => {
    // There is no password to forget.
    if (findAccount(world, c.req.param('name'))?.usesSingleSignOn) {
      throw new BareRefusal(409, 'SAML');
    }
    return done(c);
  });

  // While there is an activation token, it is the only secret that counts, even if a password is
  // set. The credentials may carry the short name, but the path has to hold the full one.
  const own = (name: string, authorization: string | undefined) => {
    const account = checkCredentials(
      world,
      authorization,
      ({ activationToken, password }) => activationToken ?? password,
    );
    if (account.name !== name.toLowerCase()) throw WRONG_CREDENTIALS;
    return account;
  };

  everyone.put('/registry-api/v1/user/:name/credentials', async (c) => {
    const account = own(c.req.param('name'), c.req.header('Authorization'));
    const { password } = await c.req.json<{ password?: string }>();
    // An empty password counts as none: `checkCredentials` refuses empty ones, so the person would
    // be locked out.
    if (!password) throw new Refusal(400, 'INVALID_PARAMETER', 'No new password');
    account.password = password;
    return done(c);
  });

  // A marketplace has prepared the account: its token is good until there is a password.
  everyone.post('/registry-api/v1/user/:name/credentials', async (c) => {
    const account = own(c.req.param('name'), c.req.header('Authorization'));
    const { password } = await c.req.json<{ password?: string }>();
    // Works once. Repeated with the new password, the request passes `own` but finds no token and
    // is refused here.
    if (!account.activationToken || !password) throw new Refusal(400, 'INVALID_PARAMETER');
    account.password = password;
    // From here on `own` falls back to the password.
    delete account.activationToken;
    return done(c);
  });

  everyone.get('/registry-api/v1/user/:name/signup-data', (c) => {
    const { signup_data } = own(c.req.param('name'), c.req.header('Authorization'));
    if (!signup_data) throw notFound('sign-up data');
    // Stored as `phone_number` but told as `phone`, with null where there is none.
    const { phone_number, ...others } = signup_data;
    return c.json({ ...others, phone: phone_number ?? null });
  });
  everyone.put('/registry-api/v1/user/:name/signup-data', async (c) => {
    const account = own(c.req.param('name'), c.req.header('Authorization'));
    takeSignupData(account, await c.req.json());
    return done(c);
  });
};

/**
 * Checks before it changes anything, so refused data leave the account as it was. The new data
 * replace the old as a whole: sending only a last name drops the stored first name, and the
 * display name becomes the last name, trimmed of the space before it. Without either name the
 * display name stays.
 */
function takeSignupData(account: Account, data: object): void {
  refuseNonsense(data, SIGNUP_DATA);
  account.signup_data = { ...data };
  const { first_name, last_name, company_name } = account.signup_data;
  if (first_name || last_name)
    account.display_name = `${first_name ?? ''} ${last_name ?? ''}`.trim();
  account.profile = {
    ...account.profile,
    display_name: account.display_name,
    company: company_name,
  };
}
