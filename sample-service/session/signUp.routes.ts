import { createPerson } from '../accounts/people';
import { Refusal } from '../core/refusal';
import { created, done, nextId } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { BareRefusal, checkCredentials, findAccount, WRONG_CREDENTIALS } from './credentials';

/** New accounts and forgotten passwords. Nobody gets a mail. */
export const addRoutes: AddRoutes = ({ everyone, world }) => {
  const { accounts } = world.records;

  everyone.post('/portal-api/v1/user', async (c) => {
    const { name, password } = await c.req.json<{ name: string; password?: string }>();
    if (findAccount(world, name)) {
      throw new Refusal(409, 'USER_ALREADY_EXISTS', 'This address has an account already');
    }
    const id = nextId(accounts);
    const person = { id, name, display_name: name, type: 'PARTNER', employer_id: id };
    accounts.set(id, createPerson({ ...person, ...(password && { password }) }));
    return created(c, id);
  });

  everyone.put('/portal-api/v1/user/:name/credentials', (c) => {
    // There is no password to forget.
    if (findAccount(world, c.req.param('name'))?.usesSingleSignOn) {
      throw new BareRefusal(409, 'SAML');
    }
    return done(c);
  });

  everyone.put('/registry-api/v1/user/:name/credentials', async (c) => {
    const account = checkCredentials(world, c.req.header('Authorization'));
    if (account.name !== c.req.param('name').toLowerCase()) throw WRONG_CREDENTIALS;
    const { password } = await c.req.json<{ password?: string }>();
    if (!password) throw new Refusal(400, 'INVALID_PARAMETER', 'No new password');
    account.password = password;
    return done(c);
  });

  everyone.get('/partials/static/:folder/:page', (c) =>
    c.html(`<h1>${TITLES[c.req.param('folder')] ?? 'Agreement'}</h1><p>${TEXT}</p>`),
  );
};

const TITLES: Record<string, string> = {
  'terms-conditions': 'Terms and conditions',
  'privacy-policy': 'Privacy policy',
};

const TEXT = 'This sample service keeps everything in memory and forgets it when it ends.';
