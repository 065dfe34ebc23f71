import { registerMoments } from '@/domain/core/moments';
import { addReducers } from '@/domain/core/store';
import { registerServices } from '@/platform/injector';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { loadTranslations } from '@/platform/texts';

export function installManifest({
  services,
  texts = [],
  reducers,
  moments,
}: ServiceManifest): void {
  if (services) registerServices(services);
  for (const dictionary of texts) loadTranslations(dictionary);
  if (reducers) addReducers(reducers);
  if (moments) registerMoments(moments);
}
