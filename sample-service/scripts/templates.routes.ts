/*
 * Offers the ready-made scripts from TEMPLATES, read only: a searchable list in short form, and a
 * single one with its code and parameters.
 */
import { notFound } from '../core/refusal';
import type { AddRoutes } from '../core/routes';
import { TEMPLATES } from './templates';

/** Ready-made scripts: in short, all or by a text, and one of them whole. */
export const addRoutes: AddRoutes = ({ user }) => {
  user.get('/custom-driver/template', (c) => {
    // Without a search this is an empty text, which every text includes, so all templates are
    // found.
    const search = c.req.query('search')?.toLowerCase() ?? '';
    // One match in the name, the description or a tag is enough, whatever the case.
    const found = TEMPLATES.filter(({ name, description, tags }) =>
      [name, description, ...tags].some((text) => text.toLowerCase().includes(search)),
    );
    return c.json(
      found.map(({ id, name, description, logo_url, tags, category, usage_count }) => ({
        id,
        name,
        description,
        logo_url,
        tags,
        category,
        usage_count,
      })),
    );
  });
  user.get('/custom-driver/template/:template{[0-9]+}', (c) => {
    // The path gives text, while ids are numbers.
    const template = TEMPLATES.find(({ id }) => id === Number(c.req.param('template')));
    if (!template) throw notFound('template');
    return c.json(template);
  });
};
