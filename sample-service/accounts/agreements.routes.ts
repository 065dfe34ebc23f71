/*
 * Serves the agreements as HTML pages and keeps what a person has accepted. `CHANGES` decides
 * which versions exist, for the pages as for the acceptance, so a new version needs only an entry
 * there. Both agreements share these versions and the same sections; the folder in the address
 * changes only the title.
 */
import { html } from 'hono/html';
import { isOneOf, refuseNonsense } from '../core/changes';
import { notFound } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { AcceptedAgreement } from './accounts.records';

/** The terms and the privacy policy: each version is a page of its own, and people accept one. */
export const addRoutes: AddRoutes = ({ everyone, user, world }) => {
  everyone.get('/partials/static/:folder/:page', (c) => {
    // `/partials/static/privacy-policy/3-2025.html` gives the title "Privacy policy" and the
    // version "3-2025"; an unknown folder or version ends as not found.
    const title = TITLES[c.req.param('folder')];
    const version = c.req.param('page').replace(/\.html$/, '');
    const changes = CHANGES[version];
    if (!title || !changes) throw notFound('agreement');
    return c.html(html`<h1>${title}</h1>
      <p>Version ${version}</p>
      <h2>What is new</h2>
      <p>${changes}</p>
      ${SECTIONS.map(([heading, text]) => html`<h2>${heading}</h2><p>${text}</p>`)}`);
  });

  user.get('/accepted-conditions', (c) => c.json(c.var.user.accepted_conditions));
  user.put('/accepted-conditions', async (c) => {
    const accepted = await c.req.json<Pick<AcceptedAgreement, 'type' | 'version'>>();
    // Checked before anything is stored, so a refused body leaves the list as it was.
    refuseNonsense(accepted, {
      type: isOneOf('TC', 'PP'),
      version: isOneOf(...Object.keys(CHANGES)),
    });
    const creation_time = new Date(world.now()).toISOString();
    // `creation_time` comes after the spread, so the service's own time stands even if the body
    // brings one. Earlier acceptances stay in the list.
    c.var.user.accepted_conditions.push({ ...accepted, creation_time });
    return done(c);
  });
};

const TITLES: Record<string, string> = {
  'terms-conditions': 'Terms and conditions',
  'privacy-policy': 'Privacy policy',
};

/** By version. */
const CHANGES: Record<string, string> = {
  '2-2023': 'Reports that are sent every month became part of the service.',
  '3-2025': 'Recordings of connections to devices are kept for 30 days instead of 90.',
};

const SECTIONS = [
  [
    'The service',
    'A collector on your network looks for devices and tells the service about them.',
  ],
  ['Your part', 'You watch only networks that are yours or that somebody has asked you to watch.'],
  [
    'What is kept',
    'This sample service keeps everything in memory and forgets it as soon as it ends.',
  ],
  ['Leaving', 'You can leave at any time. Ask for it on your account page.'],
] as const;
