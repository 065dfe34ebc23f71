/*
 * Registers the partner service by its factory, which isn't called here, and both reducers under
 * the names of their state.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { externalIntegrationsReducer } from './externalIntegrationsReducer';
import { createPartnerService } from './partnerService';
import { userReducer } from './userReducer';

export const manifest: ServiceManifest = {
  services: { partnerService: createPartnerService },
  reducers: { external_integrations: externalIntegrationsReducer, user: userReducer },
};
