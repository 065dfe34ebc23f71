/*
 * Serves the pages behind the links that sessions.routes hands out: GET shows the state of a
 * connection, POST makes it active again and DELETE closes it. The handlers look the session up
 * anew in the list that the device routes use too, so a change on either side shows on the other.
 * The status of a relayed session follows from the clock, which is why a reload is enough to
 * notice its end.
 */
import { html, raw } from 'hono/html';
import { page } from '../core/page';
import { notFound } from '../core/refusal';
import type { AddRoutes } from '../core/routes';
import { PICTURE } from './cameraPicture';
import type { RemoteConnection } from './sessions.records';

/**
 * The ended page has its own words for a protocol that is missing here, such as rtsp.
 */
const SHOWN: Record<string, string> = {
  http: 'Web portal',
  https: 'Web portal',
  rdp: 'Remote desktop',
  ssh: 'Console',
  telnet: 'Console',
};

/** A page looks by itself whether its connection is still there. */
const LOOKS_AGAIN = { Refresh: '15' };

/** Where the links of remote connections lead: pages of the relay, as long as the connection lasts. */
export const addRoutes: AddRoutes = ({ everyone, world: { records } }) => {
  const path = '/sample/relay/:site{[0-9]+}/:session';
  // A session whose device is no longer among the site's devices is refused like an unknown one.
  const find = (siteId: string, id: string) => {
    const session = records.sessions_to_devices.get(Number(siteId)).find((one) => one.id === id);
    const device = session && records.devices.of(Number(siteId)).get(session.device_id);
    if (!device) throw notFound('connection');
    return { session, name: device.name };
  };

  everyone.get(path, (c) => {
    const { session, name } = find(c.req.param('site'), c.req.param('session'));
    // Comes before the look at the protocol, so that an ended camera connection gets this page and
    // not the picture.
    if (session.status === 'CLOSED') return c.html(endedPage(session, name));
    if (session.protocol === 'rtsp') return c.html(LIVE_PICTURE);
    return c.html(devicePage(session, name), 200, LOOKS_AGAIN);
  });
  everyone.post(path, (c) => {
    // On a session made by relay() this runs a setter that starts a full lifetime from now,
    // whatever was left of the old one.
    find(c.req.param('site'), c.req.param('session')).session.status = 'ACTIVE';
    // With 303 the browser fetches the page by GET, so reloading it doesn't send the form again.
    return c.redirect(c.req.path, 303);
  });
  // Ends it before its time.
  everyone.delete(path, (c) => {
    // The setter moves the end to 0, which is before any present time; the session itself stays in
    // the list.
    find(c.req.param('site'), c.req.param('session')).session.status = 'CLOSED';
    return c.body(null, 204);
  });
};

const devicePage = ({ protocol, device_port }: RemoteConnection, name: string) =>
  page(
    name,
    html`<p>
      ${SHOWN[protocol]}, ${protocol.toUpperCase()} on port ${device_port}. Here the device itself
      would answer, through the collector of its site.
    </p>`,
  );

/**
 * The form names no address and so posts to the page's own, where the POST handler renews the
 * connection.
 */
const endedPage = ({ protocol }: RemoteConnection, name: string) =>
  page(
    'This connection has ended',
    html`<p>
        ${SHOWN[protocol] ?? 'The picture'} of ${name}: a connection lasts for ten minutes, so that
        none is left open.
      </p>
      <form method="post"><button autofocus>Connect again</button></form>`,
  );

/**
 * Without raw the html helper would escape the quotes in the script and break it. The clock runs
 * in the browser and shows the viewer's time.
 */
const LIVE_PICTURE = html`<!doctype html>
  <html lang="en">
    <title>Live picture</title>
    <style>
      ${raw(`
        body { margin: 0; background: #000 }
        img { display: block; width: 100vw; height: 100vh; object-fit: contain }
        time { position: fixed; left: 12px; bottom: 8px; color: #fff; font: 14px monospace }`)}
    </style>
    <img src="data:image/jpeg;base64,${PICTURE}" alt="A corridor" />
    <time></time>
    <script>
      ${raw(`
        const tell = () => { document.querySelector('time').textContent = new Date().toLocaleString() };
        tell();
        setInterval(tell, 1000);`)}
    </script>
  </html>`;
