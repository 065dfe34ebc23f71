import type { AddRoutes } from '../core/routes';

const PROJECTS = [
  { Id: 'p-1', Name: 'Lake house', Client: 'Ida Brandt' },
  { Id: 'p-2', Name: 'Harbour office', Client: 'Marc Delaunay' },
];

/** What the application asks of others: its own public address, and the projects of a planning service. */
export const addRoutes: AddRoutes = ({ everyone }) => {
  everyone.get('/public-ip', (c) => c.text('203.0.113.24\n'));
  everyone.get('/dtools/Subscribe/Projects', (c) => {
    if (c.req.header('X-DTSI-ApiKey') !== 'sample') return c.json({ Message: 'Unknown key' }, 401);
    const { id } = c.req.query();
    return c.json(id ? (PROJECTS.find((one) => one.Id === id) ?? {}) : { Projects: PROJECTS });
  });
};
