import { inject } from '@/platform/injector';

/** The terms in force where a user lives; nothing for countries without terms of their own. */
export async function currentAgreementVersions(country?: { iso_code: string }): Promise<unknown> {
  if (!country) return undefined;
  const { countries } = await inject('countryService').getCountries();
  const listed = countries.find(({ iso_code }) => iso_code === country.iso_code);
  if (!listed) throw new Error(`${country.iso_code} is not in the list of countries`);
  if (!listed.region) return undefined;
  const agreements = inject('agreementService');
  const { regions } = await agreements.getUserRegion();
  const versions = inject('agreementManagementService').getCurrentVersions(regions, listed.region);
  agreements.setVersions(versions);
  return versions;
}
