/*
 * Registers two reducers under the same keys, and with the same functions, as the manifest of the
 * store does.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { externalIntegrationsReducer } from '../externalIntegrations';
import { ormReducer } from './ormReducer';

export const manifest: ServiceManifest = {
  reducers: { orm: ormReducer, external_integrations: externalIntegrationsReducer },
};
