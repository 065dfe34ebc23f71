/*
 * Creates, changes and deletes organizations, binds sites to them and keeps their contacts. An
 * organization in a path is looked up by organizationFor, which hides those of other employers.
 * Bodies are checked before anything is written, so a refused request changes nothing. The link to
 * a site is kept only in the organization_id of the site, which is why binding and deleting write
 * there.
 */
import type { Context } from 'hono';
import { isText, refuseNonsense } from '../core/changes';
import { merge } from '../core/merge';
import { notFound, Refusal } from '../core/refusal';
import { created, done, nextId } from '../core/resources';
import { siteFor } from '../core/rights';
import type { AddRoutes, OnUser } from '../core/routes';
import { type Contact, createOrganization, type Organization } from './organizations.records';

type Given = Pick<Organization, 'name' | 'external_reference'>;

/** Aarhus Museum Trust, whose computers are looked after by another product. */
const WITH_ENDPOINTS = 591;

const CONTACT = { name: isText, email: isText, mobile_phone: isText, phone: isText };

/** Customers, the people there, and which sites are theirs. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { organizations } = world.records;
  const one = '/organization/:organization{[0-9]+}';

  // An unknown id and an organization of another employer end in the same answer, so the caller
  // can't tell them apart.
  const organizationFor = (c: Context<OnUser>): Organization => {
    const { organization } = c.req.param() as Record<string, string>;
    const found = organizations.get(Number(organization));
    if (found?.licence_owner_id !== c.var.user.employer_id) throw notFound('organization');
    return found;
  };

  // Serves both creating and changing. When changing, own is left out of the comparison by
  // identity, so an organization may keep its name.
  function refuseUnusable(c: Context<OnUser>, given: Given, own?: Organization): void {
    refuseNonsense(given, { name: (name) => /\S/.test(String(name)), external_reference: isText });
    // Taken whole: what is left out would be gone.
    const isWhole = 'name' in given && 'external_reference' in given;
    if (!isWhole) throw new Refusal(400, 'MISSING_FIELD', 'An organization comes whole');
    // Names are compared without regard to case and only within one employer: "delta logistics" is
    // taken where "Delta Logistics" exists, but free for another employer.
    const isTaken = [...organizations.values()].some(
      (other) =>
        other !== own &&
        other.licence_owner_id === c.var.user.employer_id &&
        other.name.toLowerCase() === given.name.toLowerCase(),
    );
    if (isTaken) throw new Refusal(409, 'ORGANIZATION_NAME_ALREADY_EXISTS');
  }

  user.post('/organization', async (c) => {
    const given = await c.req.json<Given>();
    refuseUnusable(c, given);
    const id = nextId(organizations);
    const licence_owner_id = c.var.user.employer_id;
    // The id and the owner stand after the spread, so values for them in the body have no effect.
    organizations.set(id, createOrganization(world, { ...given, id, licence_owner_id }));
    return created(c, id);
  });

  user.put(one, async (c) => {
    const organization = organizationFor(c);
    const changes = await c.req.json<Given>();
    refuseUnusable(c, changes, organization);
    merge(organization, changes);
    return done(c);
  });

  user.delete(one, (c) => {
    const { id } = organizationFor(c);
    // The only refusal that is told as a bare word.
    if (id === WITH_ENDPOINTS) return c.json({ error: 'ORGANIZATION_HAS_ENDPOINT' }, 409);
    // Sites are released before the organization goes, or they would point to an id that no longer
    // exists.
    for (const site of world.records.sites.values()) {
      if (site.organization_id === id) site.organization_id = null;
    }
    organizations.delete(id);
    return done(c);
  });

  // Both methods share the checks, and the site comes first: a site of others is refused even if
  // the organization is unknown. POST also moves a site that is bound elsewhere, while DELETE
  // insists that it is bound to this organization.
  user.on(['POST', 'DELETE'], `${one}/agent/:agent/binding`, (c) => {
    const site = siteFor(world, c.var.user, c.req.param('agent'));
    if (site.access_right.status !== 'OWNED') throw new Refusal(409, 'AGENT_OF_OTHERS');
    const { id } = organizationFor(c);
    const isRemoval = c.req.method === 'DELETE';
    if (isRemoval && site.organization_id !== id) throw notFound('binding');
    site.organization_id = isRemoval ? null : id;
    return done(c);
  });

  user.post(`${one}/contact`, async (c) => {
    const { contacts } = organizationFor(c);
    const all = [...organizations.values()].flatMap((organization) => organization.contacts);
    const id = nextId(new Map(all.map((contact) => [contact.id, contact])));
    const contact = await c.req.json<Contact>();
    refuseNonsense(contact, CONTACT);
    // The new id comes last and wins over one in the body.
    contacts.push({ ...contact, id });
    return created(c, id);
  });

  // The contact is looked for within this organization only, so the id of somebody else's contact
  // is not found.
  user.on(['PUT', 'DELETE'], `${one}/contact/:contact`, async (c) => {
    const organization = organizationFor(c);
    const contact = organization.contacts.find(({ id }) => id === Number(c.req.param('contact')));
    if (!contact) throw notFound('contact');
    if (c.req.method === 'PUT') {
      const changes = await c.req.json<object>();
      refuseNonsense(changes, CONTACT);
      merge(contact, changes);
    } else organization.contacts = organization.contacts.filter((other) => other !== contact);
    return done(c);
  });
};
