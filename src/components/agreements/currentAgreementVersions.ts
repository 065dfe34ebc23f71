/*
 * Looks up a user's region by country, and from it the agreement versions in force.
 */
import { inject } from '@/platform/injector';
import { type AgreementVersions, agreementService } from '@/requests/account/agreementService';
import { getCurrentVersions } from './agreementVersions';

/** The agreements in force where a user lives; nothing for countries without agreements of their own. */
export async function getCurrentAgreementVersions(country?: {
  iso_code: string;
}): Promise<AgreementVersions | undefined> {
  if (!country) return undefined;
  // Neither request needs the other's answer, so they run side by side; if either fails, the whole
  // lookup rejects.
  const [{ countries }, { regions }] = await Promise.all([
    inject('countryService').getCountries(),
    agreementService.getUserRegion(),
  ]);
  const listed = countries.find(({ iso_code }) => iso_code === country.iso_code);
  // An unknown country is an error, while a listed one without a region simply has no agreements.
  if (!listed) throw new Error(`${country.iso_code} is not in the list of countries`);
  if (!listed.region) return undefined;
  const versions = getCurrentVersions(listed.region, regions);
  // Null tells the service that the region has no complete pair of versions.
  agreementService.setVersions(versions ?? null);
  return versions;
}
