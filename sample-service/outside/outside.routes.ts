/*
 * Stands in for two outside services, a public address lookup and a project planner, and imports
 * details from a project into a site's devices. The import tests the project against the same
 * PROJECTS that the planner route lists.
 */
import { notFound, refuseOtherFields } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { changeDevice } from '../devices/changeDevice';
import { PROJECTS } from './projects';

interface ImportedDevice {
  device_id: number;
  item_id: string;
  name?: string;
  manufacturer?: string;
  model?: string;
  room?: string;
}

/** What the application asks of others: its own public address, and the projects of a planning service. */
export const addRoutes: AddRoutes = ({ everyone, site, world }) => {
  everyone.get('/public-ip', (c) => c.text('203.0.113.24\n'));
  everyone.get('/dtools/Subscribe/Projects', (c) => {
    const key = c.req.header('X-DTSI-ApiKey');
    // The key chooses the answer: this one gives an account without projects.
    if (key === 'empty') return c.json({ Projects: [] });
    if (key !== 'sample') return c.json({ Message: 'Unknown key' }, 401);
    const { id } = c.req.query();
    // An unknown id gives an empty object, not an error.
    if (id) return c.json(PROJECTS.find((one) => one.Id === id) ?? {});
    // The list leaves out Items; they come only with a single project.
    return c.json({ Projects: PROJECTS.map(({ Items: _items, ...project }) => project) });
  });

  site.put('/import-data/dtools', async (c) => {
    const { project, devices, ...others } = await c.req.json<{
      project: { id: string; name?: string };
      devices: ImportedDevice[];
    }>();
    refuseOtherFields(others, []);
    if (!PROJECTS.some(({ Id }) => Id === project.id)) throw notFound('project');
    const own = world.records.devices.of(c.var.site.id);
    for (const { device_id, item_id: _item, name, manufacturer, model, room } of devices) {
      // Looks only among the site's own devices, so an id from another site is not found.
      const device = own.get(device_id);
      if (!device) throw notFound('device');
      // Missing or empty fields are left out of the change, so they don't overwrite what the
      // device has.
      changeDevice(device, {
        ...(name && { custom_name: name }),
        ...(manufacturer && { user_vendor: manufacturer }),
        ...(model && { user_model: model }),
        ...(room && { room }),
      });
    }
    return done(c);
  });
};
