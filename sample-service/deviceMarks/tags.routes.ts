/*
 * Lists a site's tags by device and sets or removes one; both drop the tag of that name first, so
 * a PUT replaces its value.
 */
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';

/** "dealer:supported" is a tag with a value: a device has one of its name. */
function parse(text: string) {
  // Splits at the first colon only: "a:b:c" gives the value "b:c", and "a:" counts as having none.
  const [name = '', value] = text.split(/:(.*)/s);
  return value ? { name, value } : { name };
}

export const addRoutes: AddRoutes = ({ site, device, world: { records } }) => {
  site.get('/tag', (c) => c.json(Object.fromEntries(records.tags.get(c.var.site.id))));

  device.on(['PUT', 'DELETE'], '/tag/:tag', (c) => {
    const tags = records.tags.get(c.var.site.id);
    const tag = parse(c.req.param('tag'));
    const others = (tags.get(c.var.device.id) ?? []).filter(({ name }) => name !== tag.name);
    tags.set(c.var.device.id, c.req.method === 'PUT' ? [...others, tag] : others);
    return done(c);
  });
};
