/*
 * Registers the selection of entities, the watch over the service's reachability and the reducer
 * for the `system` state.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { entitiesService } from './entitiesService';
import { createErrorService } from './errorService';
import { systemReducer } from './systemReducer';

export const manifest: ServiceManifest = {
  services: { entitiesService: () => entitiesService, errorService: createErrorService },
  reducers: { system: systemReducer },
};
