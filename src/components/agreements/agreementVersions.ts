/*
 * Finds the agreement versions in force in a region, and decides whether what somebody accepted is
 * recent enough.
 */
import { logFailure } from '@/api/failure';
import type {
  AcceptedAgreement,
  AgreementRegions,
  AgreementType,
  AgreementVersion,
  AgreementVersions,
} from '@/requests/account/agreementService';

/**
 * "10-2026" becomes 10, and so does the number 10; text without leading digits becomes NaN.
 */
const numberOf = (version: string | number) => Number.parseInt(String(version), 10);
const versionOf = (full: string): AgreementVersion => ({ full, number: numberOf(full) });

/** What is in force in a region. */
export function getCurrentVersions(
  region: string,
  regions: AgreementRegions,
): AgreementVersions | undefined {
  const { tc_version, pp_version } = regions[region] ?? {};
  // Both are needed: a region that lists just one is treated like an unknown region.
  if (tc_version && pp_version) return { TC: versionOf(tc_version), PP: versionOf(pp_version) };
  logFailure('No agreements to accept', new Error('Error: Country not available in regions'));
  return undefined;
}

/** Whoever never accepted one joined before there was any, and isn't asked. */
export function hasAccepted(
  type: AgreementType,
  accepted: readonly AcceptedAgreement[],
  current: AgreementVersions,
): boolean {
  // Newest first by date. The filter has made a new array, so sorting leaves the caller's list
  // alone.
  const [newest] = accepted
    .filter((agreement) => agreement.type === type)
    .sort((a, b) => Date.parse(b.creation_time) - Date.parse(a.creation_time));
  // A version that gives NaN is never less, so it counts as accepted.
  return !newest || !(numberOf(newest.version) < current[type].number);
}
