/*
 * Serves the HTTP routes for the devices of one site. Handlers work on the site and device that
 * stand in the request context, and change the device record in place. Bodies are checked field by
 * field before anything is written: EDITED covers the general change, PATIENCE the two settings
 * with their own addresses. The general change answers with the device as it is afterwards, the
 * switches and removals only with a confirmation.
 */
import { USER_TYPES } from '../catalogues/userTypes';
import { isOneOf, isSwitch, isText, refuseNonsense } from '../core/changes';
import { answerList } from '../core/eachRecord';
import { merge } from '../core/merge';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { changeDevice, type DeviceChanges } from './changeDevice';
import { checkHost } from './checkHost';
import { isPatience } from './gracePeriod';
import { isMissed } from './isMissed';

/** What people may write about a device, wherever its record keeps it. */
const EDITED = {
  custom_name: isText,
  custom_connections: isText,
  importance: isOneOf('VITAL', 'FLOATING'),
  room: isText,
  user_host: isText,
  user_model: isText,
  user_note: isText,
  user_serial: isText,
  // The typeof test keeps out text such as "20", which `in` alone would take for a key of the
  // catalogue.
  user_type: (type: unknown) => type === 0 || (typeof type === 'number' && type in USER_TYPES),
  user_vendor: isText,
  zone: isText,
  // The inner check reports by throwing, so true is all that is left to answer. Object() turns
  // null into an empty object.
  details: (details: unknown) => {
    refuseNonsense(Object(details), { auto_wol: isSwitch });
    return true;
  },
};

/** Each has an address of its own. */
const PATIENCE = {
  '/custom-offline': { has_custom_offline: isSwitch },
  '/grace-period': { grace_period: isPatience },
};

/** The devices of a site: the list, one record, its changes and its switches. */
export const addRoutes: AddRoutes = ({ site, device, world }) => {
  const { devices } = world.records;

  site.get('/device', (c) => answerList(c, devices.of(c.var.site.id).values()));
  // Clears out what isMissed calls offline: a DOWN device goes even with has_custom_offline, while
  // one that is merely OFFLINE stays if its type or setting lets it be silent.
  site.delete('/device', (c) => {
    const own = devices.of(c.var.site.id);
    for (const device of own.values()) if (isMissed(device)) own.delete(device.id);
    return done(c);
  });

  device.get('/', (c) => c.json(c.var.device));
  device.put('/', async (c) => {
    const changes = await c.req.json<DeviceChanges>();
    refuseNonsense(changes, EDITED);
    // The host is checked before changeDevice runs, so a refusal here leaves the record untouched.
    if (changes.user_host !== undefined) checkHost(String(changes.user_host), c.var.site);
    changeDevice(c.var.device, changes);
    return c.json(c.var.device);
  });
  device.delete('/', (c) => {
    devices.of(c.var.site.id).delete(c.var.device.id);
    return done(c);
  });

  for (const [path, fields] of Object.entries(PATIENCE)) {
    device.put(path, async (c) => {
      const changes = await c.req.json<object>();
      refuseNonsense(changes, fields);
      merge(c.var.device, changes);
      return done(c);
    });
  }

  device.post('/blacklist', (c) => {
    c.var.device.details.is_blacklisted = true;
    return done(c);
  });
  device.delete('/blacklist', (c) => {
    c.var.device.details.is_blacklisted = false;
    return done(c);
  });
};
