/*
 * Plays the page that a collector serves on its own network: a status to probe, a form to activate
 * it, and the answer to that form. All three routes ask collectorHere afresh, so they agree on
 * whether a collector is there. Posting the form turns the waiting collector into a site of the
 * chosen account and ends its waiting.
 */
import { html, raw } from 'hono/html';
import { page } from '../core/page';
import { notFound } from '../core/refusal';
import type { AddRoutes } from '../core/routes';
import { registerSite } from '../sites/registerSite';
import { collectorHere } from './collectors.records';

/** A server of its own plays the collector and passes on to these paths what it is asked. */
const COLLECTOR = '/sample/collector';

/** The phone application hands over who is signed in behind the "#", which never reaches a server. */
const CHOOSE_HANDED_OVER = `
  const id = new URLSearchParams(location.hash.split('?')[1]).get('id');
  if (id) document.querySelector('select').value = id;
`;

/** What a collector itself answers on its network. */
export const addRoutes: AddRoutes = ({ everyone, world }) => {
  const { records } = world;

  everyone.get(`${COLLECTOR}/api/v1/status`, (c) =>
    c.json({ mode: collectorHere(world) ? 'RESTRICTED' : false }, 200, {
      'Access-Control-Allow-Origin': '*',
    }),
  );

  // Without a collector this is still an ordinary page with status 200, while posting the form
  // then throws notFound.
  everyone.get(`${COLLECTOR}/`, (c) => {
    const collector = collectorHere(world);
    if (!collector) {
      return c.html(page('No collector waits here', html`<p>Its site is in the application.</p>`));
    }
    // Where the installer is unknown, installed_by is undefined and no option is marked; the
    // browser then shows the first account.
    const accounts = [...records.accounts.values()].map(
      ({ id, display_name }) =>
        html`<option value="${id}" ${id === collector.installed_by ? 'selected' : ''}>
          ${display_name}
        </option>`,
    );
    // The script goes in through raw, since html would escape its quotes and break it. From a hash
    // that ends in "?id=71005" it selects the option 71005, over the one marked here.
    return c.html(
      page(
        'Start monitoring this network',
        html`<p>The collector is installed and found its network.</p>
          <form method="post">
            <label>Name of the site <input name="name" value="Main office" required /></label>
            <label>Account <select name="account">${accounts}</select></label>
            <button autofocus>Activate</button>
          </form>
          <script>${raw(CHOOSE_HANDED_OVER)}</script>`,
      ),
    );
  });

  // A missing or unreadable account becomes 0 or NaN and counts as not found. It is named first,
  // even when the collector is gone as well.
  everyone.post(`${COLLECTOR}/`, async (c) => {
    const form = await c.req.formData();
    const account = records.accounts.get(Number(form.get('account')));
    const collector = collectorHere(world);
    if (!account || !collector) throw notFound(account ? 'collector' : 'account');
    const { mac_address, platform, private_ip } = collector;
    const site = registerSite(world, account, {
      display_name: String(form.get('name')),
      mac_address,
      platform,
    });
    site.ip_address = private_ip;
    // From here on no list shows it, and posting the form again finds no collector.
    records.waitingCollectors.delete(collector.id);
    return c.html(
      page(
        `${site.display_name} is connected`,
        html`<p>Go back to the application: the site appears there by itself.</p>`,
      ),
    );
  });
};
