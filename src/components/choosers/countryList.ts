import { logAndThrow } from '@/api/logAndThrow';
import { question } from '@/api/question';
import type { SelectGroup } from '@/kit/select/option';
import { inject } from '@/platform/injector';
import type { Country } from '@/requests/catalogues/metadataHandlers';

/** Where most people sign up from. */
const FIRST: Country[] = [
  { full_name: 'United States', iso_code: 'US', has_vat: false, region: 'us' },
  { full_name: 'United Kingdom', iso_code: 'GB', has_vat: true, region: 'eu' },
];

/** The countries that a person can choose; the list keeps its own entries of the first ones. */
export async function loadCountries(): Promise<Country[]> {
  const { countries } = await inject('countryService')
    .getCountries()
    .catch((error) => logAndThrow('Something gone wrong retrieving the list of Countries', error));
  return countries.length > 0 ? [...FIRST, ...countries] : [];
}

export const countryList = question('countryList', loadCountries);

export function countryOptions(countries: readonly Country[]): SelectGroup[] {
  const options = countries.map(({ iso_code, full_name }) => ({
    value: iso_code,
    title: full_name,
  }));
  return [
    { key: 'first', items: options.slice(0, FIRST.length) },
    { key: 'all', items: options.slice(FIRST.length) },
  ];
}

/** The country of a language such as "en-GB"; a language alone, such as "fr", names its own. */
export function countryOfLanguage(
  language: string,
  countries: readonly Country[],
): Country | undefined {
  const [name = '', region = name] = language.split('-');
  return countries.find(({ iso_code }) => iso_code === region.toUpperCase());
}
