/*
 * Keeps the tunnels that a person has into a site: GET lists them, POST adds one and answers with
 * its profile, DELETE takes one out. They lie in the records under the ids of person and site
 * together, so the handlers work on the caller's own list. The profile comes as bytes and not as
 * JSON; the list tells the id that a later DELETE needs.
 */
import { isOneOf, refuseNonsense } from '../core/changes';
import { notFound, Refusal, unreachable } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { Site } from '../sites/sites.records';
import type { Tunnel } from './vpn.records';

const LIFETIME = 4 * 3_600_000;

const MEMBERS = {
  // Looks at the characters alone: digits and dots, or hex digits and colons in either case.
  public_ip: (value: unknown) => /^[\d.]+$|^[\da-f:]+$/i.test(String(value)),
  authentication: isOneOf('RSA'),
  schema: isOneOf('vpn'),
  routing_policy: isOneOf('global', 'local'),
};

/**
 * What picks the list of tunnels; the handlers pass their request variables as they are.
 */
interface Whose {
  user: { id: number };
  site: Site;
}

/** Tunnels of a person into the network of a site; the answer to a new one is the profile for the VPN client. */
export const addRoutes: AddRoutes = ({ site, world: { records, now } }) => {
  // One count for all persons and sites, so a number isn't given again after its tunnel was
  // deleted.
  let lastId = 0;
  const tunnelsOf = ({ user, site }: Whose) => records.tunnels.get(`${user.id} ${site.id}`);

  site.get('/vpn', (c) => c.json(tunnelsOf(c.var)));
  site.post('/vpn', async (c) => {
    const wish = await c.req.json<Tunnel['details'] & { public_ip: string }>();
    refuseNonsense(wish, MEMBERS);
    // Every member is required, unlike in a change of some fields: a request with three of the
    // four is refused.
    if (Object.keys(wish).length < Object.keys(MEMBERS).length) {
      throw new Refusal(400, 'INVALID_REQUEST', `Tell ${Object.keys(MEMBERS).join(', ')}`);
    }
    if (c.var.site.status.value === 'OFFLINE') throw unreachable();
    const tunnel = {
      id: ++lastId,
      expiration_time: new Date(now() + LIFETIME).toISOString(),
      details: { routing_policy: wish.routing_policy },
    };
    tunnelsOf(c.var).unshift(tunnel);
    return c.body(profileFor(c.var.site, tunnel), 200, {
      'Content-Type': 'application/octet-stream',
    });
  });
  site.delete('/vpn/:tunnel{[0-9]+}', (c) => {
    const tunnels = tunnelsOf(c.var);
    const index = tunnels.findIndex(({ id }) => id === Number(c.req.param('tunnel')));
    // Must come before the splice, which would take -1 for the last tunnel and remove that.
    if (index < 0) throw notFound('tunnel');
    tunnels.splice(index, 1);
    return done(c);
  });
};

/** Ends like a signed file: with a byte that is no text. */
function profileFor({ display_name }: Site, { id, details }: Tunnel): Uint8Array<ArrayBuffer> {
  // The empty last entry makes the text end with a line break before the final byte. Tunnel 3
  // would get port 40003.
  const lines = [
    `# ${display_name} – sample tunnel ${id}, leads nowhere`,
    `server relay.sample.test ${40_000 + id}`,
    `route ${details.routing_policy}`,
    '',
  ];
  // 0xff never occurs in UTF-8, so a client that reads the profile as text and saves it again
  // changes it.
  return Uint8Array.from([...new TextEncoder().encode(lines.join('\r\n')), 0xff]);
}
