/*
 * Lets an account connect its company to documentation systems, list and cut those connections,
 * and read or change which fields are kept in step. State is kept per company and system, so
 * colleagues with the same employer share it. Handlers change that state in place; no step saves
 * it afterwards.
 */
import { isOneOf, isSwitch, isText, refuseNonsense } from '../core/changes';
import { notFound, Refusal } from '../core/refusal';
import { created, done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { findDocumentation, OF_SYSTEM } from './findDocumentation';
import {
  DOCUMENTATION_SYSTEMS,
  type FieldMapping,
  SYSTEM_NAMES,
} from './offeredDocumentationSystems';

const isDirection = isOneOf('TARVEX_2_DOC_SYSTEM', 'DOC_SYSTEM_2_TARVEX');

/** Which documentation systems an account is connected to, and which fields are kept the same. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { documentation } = world.records;
  const { nameOf, anySystemOf, systemOf } = findDocumentation(world);

  user.get('/documentation-system', (c) => {
    const systems = documentation.get(c.var.user.employer_id);
    return c.json(
      SYSTEM_NAMES.flatMap((name) => {
        const { connection } = systems.get(name);
        return connection ? [{ name, ...connection }] : [];
      }),
    );
  });

  // Checks run in a fixed order: malformed fields, a missing field (400), wrong credentials (403),
  // an existing connection (409). An empty text counts as missing.
  user.post(OF_SYSTEM, async (c) => {
    const system = anySystemOf(c);
    const fields = DOCUMENTATION_SYSTEMS[nameOf(c)];
    const body = await c.req.json<Record<string, string>>();
    refuseNonsense(body, fields);
    const missing = Object.keys(fields).find((name) => !body[name]);
    if (missing) throw new Refusal(400, 'MISSING_FIELD', `${missing} is missing`);
    // The last field listed for a system is the one compared, so the order of the fields in
    // DOCUMENTATION_SYSTEMS matters.
    const secret = body[Object.keys(fields).at(-1) ?? ''];
    if (secret !== 'sample') throw new Refusal(403, 'INVALID_DOCUMENTATION_CREDENTIALS');
    if (system.connection) throw new Refusal(409, 'ALREADY_CONNECTED');
    // The first of SYSTEM_NAMES gets id 1, for every company alike; reordering the names would
    // change the ids.
    const id = 1 + SYSTEM_NAMES.indexOf(nameOf(c));
    const { base_url: url, public_key, company_id } = body;
    system.connection = {
      id,
      ...(url && { url }),
      ...(public_key && { public_key }),
      ...(company_id && { company_id }),
    };
    return created(c, id);
  });

  // Links and matches go with the connection. The map of each site is emptied but stays in place,
  // and the field mappings are left as they are.
  user.delete(OF_SYSTEM, (c) => {
    const system = anySystemOf(c);
    if (!system.connection) throw notFound('connection');
    system.connection = null;
    system.links.clear();
    for (const matches of system.matches.values()) matches.clear();
    return done(c);
  });

  user.get(`${OF_SYSTEM}/field-mapping`, (c) => c.json({ field_mappings: systemOf(c).fields }));
  user.put(`${OF_SYSTEM}/field-mapping`, async (c) => {
    const { fields } = systemOf(c);
    const changed = await c.req.json<FieldMapping>();
    refuseNonsense(changed, {
      tarvex_field: isText,
      documentation_system_field: isText,
      enabled: isSwitch,
      sync_direction: isDirection,
    });
    // The pair of names identifies a mapping and must match exactly, so the assignment below can
    // alter the direction and the switch but never rename a field.
    const field = fields.find(
      (one) =>
        one.documentation_system_field === changed.documentation_system_field &&
        one.tarvex_field === changed.tarvex_field,
    );
    if (!field) throw notFound('field');
    return c.json(Object.assign(field, changed));
  });
};
