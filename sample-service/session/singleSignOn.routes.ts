/*
 * Plays a single sign-on from start to end. The application opens a visit and gets a token, the
 * person answers on the provider's page under that token, and the outcome reaches the application
 * either by redirect or by polling. The visits in the records tie these requests together, and
 * each is removed once its outcome is handed over.
 */
import { notFound, Refusal } from '../core/refusal';
import type { AddRoutes } from '../core/routes';
import { createKey } from './authKeys';
import { findAccount } from './credentials';
import { askPage, donePage } from './identityProviderPage';
import { scramble } from './scramble';
import type { AuthKey } from './session.records';

/** Signing in through the company's own identity provider, which is a page of this service. */
export const addRoutes: AddRoutes = ({ everyone, world }) => {
  const { singleSignOns } = world.records;
  // Visits that are over have been removed, so using their token again ends as not found.
  const find = (token: string) => {
    const visit = singleSignOns.get(token);
    if (!visit) throw notFound('single sign-on');
    return visit;
  };

  everyone.post('/saml-api/v1/sso/user/:name', async (c) => {
    const account = findAccount(world, c.req.param('name'));
    // An unknown name and an account with a password get the same refusal.
    if (!account?.usesSingleSignOn) {
      throw new Refusal(404, 'SAML_NOT_CONFIGURED', 'This account has no identity provider');
    }
    const { state, needs_polling } = await c.req.json<{ state: string; needs_polling: boolean }>();
    const token = world.random(`single sign-on ${singleSignOns.size} ${world.now()}`).text(32);
    // Keeps the account's full name even if the path held the short one, as the provider's page
    // shows it and the answer is matched by it.
    singleSignOns.set(token, { name: account.name, state, needsPolling: needs_polling });
    const saml_sso = `${new URL(c.req.url).origin}/sample/identity-provider/${token}`;
    return c.json({ token, saml_sso });
  });

  everyone.get('/saml-api/v1/token/:token', (c) => {
    const { outcome } = find(c.req.param('token'));
    // The visit stays while nobody has answered, so the application can ask as often as it likes.
    if (!outcome) return c.json({ status: 'PENDING' });
    // What it tells opens a session, so it is told once.
    singleSignOns.delete(c.req.param('token'));
    if (outcome === 'REFUSED') return c.json({ status: outcome });
    const { user_id, id, key } = outcome;
    return c.json({ status: 'ACCEPTED', user_id, key_id: id, key });
  });

  everyone.get('/sample/identity-provider/:token', (c) =>
    c.html(askPage(find(c.req.param('token')).name)),
  );

  everyone.post('/sample/identity-provider/:token', async (c) => {
    const token = c.req.param('token');
    const visit = find(token);
    // Only "accept" counts as a yes. Any other answer, or none, is a refusal.
    const isAccepted = (await c.req.formData()).get('answer') === 'accept';
    const account = findAccount(world, visit.name);
    const key =
      isAccepted && account
        ? createKey(world, {
            user_id: account.id,
            type: 'PERSISTENT',
            device_name: 'Single sign-on',
          })
        : undefined;
    visit.outcome = key ?? 'REFUSED';
    // A polled visit has to stay until the token route has told its outcome. With a redirect the
    // address carries the outcome, so the visit can go at once.
    if (visit.needsPolling) return c.html(donePage(isAccepted));
    singleSignOns.delete(token);
    const { origin } = new URL(c.req.url);
    // 303 makes the browser fetch the application with GET after its POST. After a refusal there
    // is no key and the address gets no parameters.
    return c.redirect(applicationAddress(origin, visit.state, key && handOff(origin, key)), 303);
  });

  // The key and both service addresses are scrambled with the same `k`, which goes along so that
  // the application can undo it. The two ids stay readable.
  const handOff = (origin: string, { id, user_id, key }: AuthKey): Record<string, string> => {
    const k = world.random(`scramble ${id}`).text(16);
    return {
      k,
      a: scramble(k, key),
      e: scramble(k, `${origin}/user-api/v1/`),
      w: scramble(k, `${origin.replace('http', 'ws')}/wss-api/v1/`),
      id: String(user_id),
      kid: String(id),
    };
  };
};

/** Whatever host the address names: here the application stands at the root of this service. */
function applicationAddress(
  origin: string,
  state: string,
  parameters: Record<string, string> = {},
): string {
  // Only the part after the first "#" is kept, up to a second one: "app#/login" leads to
  // "/#/login&k=…" on this service, and a state without "#" to an empty route. What follows "#"
  // stays in the browser and isn't sent with the request.
  const [, route = ''] = state.split('#');
  return `${origin}/#${route}&${new URLSearchParams(parameters)}`;
}
