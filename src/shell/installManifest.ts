/*
 * Hands the services, reducers and moments of a manifest to their registries. A part that is left
 * out is skipped, so a manifest with texts alone changes nothing here.
 */
import { registerMoments } from '@/domain/core/moments';
import { addReducers } from '@/domain/core/store';
import { registerServices } from '@/platform/injector';
import type { ServiceManifest } from '@/platform/serviceManifest';

export function installManifest({ services, reducers, moments }: ServiceManifest): void {
  if (services) registerServices(services);
  if (reducers) addReducers(reducers);
  if (moments) registerMoments(moments);
}
