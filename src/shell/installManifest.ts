import { registerServices } from '@/platform/injector';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { loadTranslations } from '@/platform/texts';
import { registerMoments } from '@/services/moments';
import { addReducers } from '@/store/store';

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
