import { countryHandler } from '@/handlers/metadataHandlers';
import { oncePerSession } from './oncePerSession';

declare module '@/platform/injector' {
  interface Services {
    countryService: ReturnType<typeof createCountryService>;
  }
}

export const createCountryService = () => ({
  getCountries: oncePerSession(countryHandler.getCountries),
});
