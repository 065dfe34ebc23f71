import type { AddRoutes } from '../core/routes';
import entry from './moduleEntry.js?raw';

/** A feature that is deployed apart from the application, in each version that is in use. */
export const addRoutes: AddRoutes = ({ everyone }) => {
  everyone.get('/module/endpoint/:version{v[34]}/moduleEntry.js', (c) =>
    c.body(entry, 200, { 'Content-Type': 'text/javascript' }),
  );
};
