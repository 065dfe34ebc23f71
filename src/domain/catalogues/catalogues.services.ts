/*
 * Registers the catalogue services and loads at sign-in what is needed from the start. The sign-in
 * moment lasts until the internal types and the user types are there, and rejects if either fails.
 */
import { inject } from '@/platform/injector';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { createAlertOptionService } from './alertOptionService';
import { createCountryService } from './countryService';
import { createErrorCodesService } from './errorCodesService';
import { createInternalTypeService } from './internalTypeService';
import { createUserTypeService } from './userTypeService';

export const manifest: ServiceManifest = {
  services: {
    alertOptionService: createAlertOptionService,
    countryService: createCountryService,
    errorCodesService: createErrorCodesService,
    internalTypeService: createInternalTypeService,
    userTypeService: createUserTypeService,
  },
  moments: {
    // The services are injected when the moment comes, not when this module loads. The call for
    // the error codes returns nothing and logs its own failure, so it can neither delay nor break
    // the sign-in.
    signingIn() {
      // Nobody waits for these: they explain an error once there is one.
      inject('errorCodesService').getErrorCodes();
      return Promise.all([
        inject('internalTypeService').getInternalTypes(),
        inject('userTypeService').getUserTypes(),
      ]);
    },
  },
};
