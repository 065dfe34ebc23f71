/*
 * Serves the fixed catalogues as JSON, each under its own path and without a user, since the
 * routes hang on `everyone`. A new catalogue needs only an entry in the table, because the loop
 * registers whatever it finds there.
 */
import type { AddRoutes } from '../core/routes';
import { ALERT_OPTIONS } from './alertOptions';
import { COUNTRIES, REGIONS } from './countries';
import { ERROR_CODES } from './errorCodes';
import { SOFTWARE_INTEGRATIONS } from './integrationCatalogue';
import { INTERNAL_TYPES } from './internalTypes';
import { SENSOR_FUNCTIONS } from './sensorFunctions';
import { TCP_SERVICES } from './tcpServices';
import { MOST_USED_TYPES, USER_TYPES } from './userTypes';

/** What is the same for everybody. */
const CATALOGUES = {
  '/portal-api/v1/country': { countries: COUNTRIES },
  '/portal-api/v1/region': { regions: REGIONS },
  '/user-api/v1/assets/tcp-service': TCP_SERVICES,
  '/user-api/v1/assets/software-integrations': SOFTWARE_INTEGRATIONS,
  '/user-api/v1/metadata/user-type': USER_TYPES,
  '/user-api/v1/metadata/user-type/most-used': MOST_USED_TYPES,
  '/user-api/v1/metadata/internal-type': INTERNAL_TYPES,
  '/user-api/v1/metadata/sensor-function': SENSOR_FUNCTIONS,
  '/user-api/v1/metadata/error-code': ERROR_CODES,
  '/user-api/v1/metadata/alert-option': ALERT_OPTIONS,
  '/user-api/v1/metadata/oid-sensor-type': {},
};

export const addRoutes: AddRoutes = ({ everyone }) => {
  for (const [path, catalogue] of Object.entries(CATALOGUES)) {
    // Catalogues kept as records by number reach the client as objects with text keys such as
    // "10", those kept as arrays as plain lists.
    everyone.get(path, (c) => c.json(catalogue));
  }
};
