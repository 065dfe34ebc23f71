/*
 * Hands the preference objects of an account to `addRecord`, each under its own path, and sets the
 * company logo and the alert level itself.
 */
import { isOneOf, refuseNonsense } from '../core/changes';
import { addRecord, done } from '../core/resources';
import type { AddRoutes } from '../core/routes';

/** How the user wants things. */
export const addRoutes: AddRoutes = ({ user }) => {
  addRecord(user, '/profile', (c) => c.var.user.profile);
  addRecord(user, '/settings', (c) => c.var.user.settings);
  addRecord(user, '/alert/digest', (c) => c.var.user.alert_digest);
  addRecord(user, '/customization/gui', (c) => c.var.user.gui);

  user.post('/customization/gui/company-logo', async (c) => {
    const bytes = new Uint8Array(await c.req.arrayBuffer());
    // `btoa` wants one character for each byte, with codes up to 255; decoding the picture as
    // UTF-8 would spoil it.
    const text = Array.from(bytes, (byte) => String.fromCharCode(byte)).join('');
    const logo_url = `data:${c.req.header('Content-Type')};base64,${btoa(text)}`;
    Object.assign(c.var.user.gui, { logo_url });
    return c.json({ logo_url });
  });

  user.put('/alert/level', async (c) => {
    const wanted = await c.req.json<{ level: 'ALL' | 'NONE' }>();
    // Checked before the assignment, so a refused level leaves the old one.
    refuseNonsense(wanted, { level: isOneOf('ALL', 'NONE') });
    c.var.user.alert_level = wanted.level;
    return done(c);
  });
};
