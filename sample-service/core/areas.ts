/*
 * Gathers what the area folders export into one list for each kind, which the service can go
 * through without knowing the areas. Vite resolves the patterns, and eager loading means that the
 * lists are filled once this module has run. A file joins by its name alone; the patterns reach
 * one folder deep and take in this folder too.
 */
import type { DeviceFields } from '../devices/devices.records';
import type { SchemaPart } from '../search/schema';
import type { SiteFields } from '../sites/sites.records';
import type { AreaReadings } from '../variables/reading';
import type { RecordMakers } from './records';
import type { AddRoutes } from './routes';
import type { OpenSocket } from './sockets';

/** Everything that the areas bring, found by the ends of their file names. */
const files = {
  records: import.meta.glob<RecordMakers>('../*/*.records.ts', { eager: true, import: 'records' }),
  routes: import.meta.glob<AddRoutes>('../*/*.routes.ts', { eager: true, import: 'addRoutes' }),
  schema: import.meta.glob<SchemaPart>('../*/*.schema.ts', { eager: true, import: 'schema' }),
  sockets: import.meta.glob<OpenSocket>('../*/*.sockets.ts', { eager: true, import: 'openSocket' }),
  readings: import.meta.glob<AreaReadings>('../*/*.readings.ts', {
    eager: true,
    import: 'readings',
  }),
  fields: import.meta.glob<{ siteFields?: SiteFields; deviceFields?: DeviceFields }>(
    '../*/*.fields.ts',
    { eager: true },
  ),
};

/**
 * A fields file may export only one of the two members, and the other then reads as undefined. As
 * a type guard this also narrows the lists.
 */
const present = <T>(value: T | undefined): value is T => value !== undefined;

export const areas = {
  records: Object.values(files.records),
  routes: Object.values(files.routes),
  sockets: Object.values(files.sockets),
  schema: Object.values(files.schema),
  readings: Object.values(files.readings),
  siteFields: Object.values(files.fields)
    .map(({ siteFields }) => siteFields)
    .filter(present),
  deviceFields: Object.values(files.fields)
    .map(({ deviceFields }) => deviceFields)
    .filter(present),
};
