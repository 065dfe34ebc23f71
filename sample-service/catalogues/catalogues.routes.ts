import type { AddRoutes } from '../core/routes';
import { COUNTRIES, REGIONS } from './countries';
import { ERROR_TEXTS } from './errorTexts';
import { SENSOR_FUNCTIONS } from './sensorFunctions';
import { SOFTWARE_INTEGRATIONS } from './softwareIntegrations';
import { TCP_SERVICES } from './tcpServices';
import { MOST_USED_TYPES, USER_TYPES } from './userTypes';

/** What is the same for everybody. */
const CATALOGUES = {
  '/portal-api/v1/country': COUNTRIES,
  '/portal-api/v1/region': { regions: REGIONS },
  '/user-api/v1/assets/tcp-service': TCP_SERVICES,
  '/user-api/v1/assets/software-integrations': SOFTWARE_INTEGRATIONS,
  '/user-api/v1/metadata/user-type': USER_TYPES,
  '/user-api/v1/metadata/user-type/most-used': MOST_USED_TYPES,
  '/user-api/v1/metadata/internal-type': {},
  '/user-api/v1/metadata/sensor-function': SENSOR_FUNCTIONS,
  '/user-api/v1/metadata/error-code': ERROR_TEXTS,
  '/user-api/v1/metadata/alert-option': { action: {}, event: {} },
  '/user-api/v1/metadata/oid-sensor-type': {},
};

export const addRoutes: AddRoutes = ({ everyone }) => {
  for (const [path, catalogue] of Object.entries(CATALOGUES)) {
    everyone.get(path, (c) => c.json(catalogue));
  }
};
