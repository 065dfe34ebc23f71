/*
 * Offers the countries through oncePerSession; after a failed request the next call asks again.
 */
import { countryHandler } from '@/requests/catalogues/metadataHandlers';
import { oncePerSession } from './oncePerSession';

declare module '@/platform/injector' {
  interface Services {
    countryService: ReturnType<typeof createCountryService>;
  }
}

export const createCountryService = () => ({
  getCountries: oncePerSession(countryHandler.getCountries),
});
