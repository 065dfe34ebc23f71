import { html } from 'hono/html';
import { page } from '../core/page';
import type { AddRoutes } from '../core/routes';

/**
 * The keys are the last part of a user guide's address, so a changed key no longer matches the
 * links that lead to it.
 */
const STEPS: Record<string, { title: string; steps: string[] }> = {
  'install-tarvex-box': {
    title: 'Install a Tarvex Box',
    steps: [
      'Connect the box to the network that you look after, and to power.',
      'Wait until its light is green.',
      'Open its page from the application and activate it.',
    ],
  },
  'offline-site': {
    title: 'A site or the service is out of reach',
    steps: [
      'If no site answers at all, look whether this device has a connection to the internet.',
      'Look whether the site has power, and whether its provider has an outage.',
      'See whether the computer or box with the collector runs, and restart it.',
      'The site comes back by itself. Until then the application shows what it knew last.',
    ],
  },
  'how-to-get-started-with-tarvex': {
    title: 'How to get started',
    steps: [
      'Choose a computer or box that stays on, in the network that you look after.',
      'Install the collector on it. Until it runs, the application does not see it.',
      'Activate it. Its site then appears in the application by itself.',
    ],
  },
};

/** The pages outside the application that the set-up leads to. */
export const addRoutes: AddRoutes = ({ everyone, on }) => {
  // The one answer here that goes through "user" and belongs to another API, hence the call of on.
  on('billing-api').user.get('/billing', (c) => c.json({ country: 'DE' }));
  everyone.get('/shop/tarvex-box', (c) =>
    c.html(
      page(
        'Tarvex Box',
        html`<p>
          A small computer with the collector on it, sent to ${c.req.query('country')}. The sample
          service takes no orders.
        </p>`,
      ),
    ),
  );

  everyone.get('/webapp/', (c) =>
    c.html(
      page('The web portal', html`<p>The sample service has no more of it than this page.</p>`),
    ),
  );
  everyone.get('/first-site/', (c) =>
    c.html(page('How a first site is added', html`<p>The film is not part of the sample.</p>`)),
  );
  everyone.get('/get-tarvex-hardware/', (c) =>
    c.html(page('Hardware for a collector', html`<p>The sample service sells none.</p>`)),
  );
  everyone.get('/user-guide/*', (c) => {
    // The path "/user-guide/offline-site/" splits into "", "user-guide", "offline-site" and "";
    // dropping the first two and the empty ones leaves "offline-site". Several parts are joined
    // with spaces and so match no key.
    const name = c.req.path.split('/').slice(2).filter(Boolean).join(' ');
    // An unknown article is no error: "first-steps" gets the title "User guide first steps" and an
    // empty list.
    const { title, steps } = STEPS[name] ?? {
      title: `User guide ${name.replaceAll('-', ' ')}`,
      steps: [],
    };
    return c.html(page(title, html`<ol>${steps.map((step) => html`<li>${step}</li>`)}</ol>`));
  });
};
