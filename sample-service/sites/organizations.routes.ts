import type { Context } from 'hono';
import { merge } from '../core/merge';
import { notFound } from '../core/refusal';
import { created, done, nextId } from '../core/resources';
import { siteFor } from '../core/rights';
import type { AddRoutes, OnUser } from '../core/routes';
import { type Contact, createOrganization, type Organization } from './organizations.records';

/** Customers, the people there, and which sites are theirs. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { organizations } = world.records;
  const one = '/organization/:organization{[0-9]+}';

  const organizationFor = (c: Context<OnUser>): Organization => {
    const { organization } = c.req.param() as Record<string, string>;
    const found = organizations.get(Number(organization));
    if (found?.licence_owner_id !== c.var.user.employer_id) throw notFound('organization');
    return found;
  };

  user.post('/organization', async (c) => {
    const id = nextId(organizations);
    const licence_owner_id = c.var.user.employer_id;
    const given = await c.req.json<{ name: string; external_reference: string | null }>();
    organizations.set(id, createOrganization(world, { ...given, id, licence_owner_id }));
    return created(c, id);
  });

  user.put(one, async (c) => {
    merge(organizationFor(c), await c.req.json<object>());
    return done(c);
  });

  user.delete(one, (c) => {
    const { id } = organizationFor(c);
    for (const site of world.records.sites.values()) {
      if (site.organization_id === id) site.organization_id = null;
    }
    organizations.delete(id);
    return done(c);
  });

  user.on(['POST', 'DELETE'], `${one}/agent/:agent/binding`, (c) => {
    const site = siteFor(world, c.var.user, c.req.param('agent'));
    site.organization_id = c.req.method === 'POST' ? organizationFor(c).id : null;
    return done(c);
  });

  user.post(`${one}/contact`, async (c) => {
    const { contacts } = organizationFor(c);
    const id = nextId(new Map(contacts.map((contact) => [contact.id, contact])));
    contacts.push({ ...(await c.req.json<Contact>()), id });
    return created(c, id);
  });

  user.on(['PUT', 'DELETE'], `${one}/contact/:contact`, async (c) => {
    const organization = organizationFor(c);
    const contact = organization.contacts.find(({ id }) => id === Number(c.req.param('contact')));
    if (!contact) throw notFound('contact');
    if (c.req.method === 'PUT') merge(contact, await c.req.json<object>());
    else organization.contacts = organization.contacts.filter((other) => other !== contact);
    return done(c);
  });
};
