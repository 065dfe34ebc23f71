/*
 * Sends the data of both sign-up steps to the service as one request. A refusal goes to
 * unlessCreatedAlready, which turns it into success when the new password already opens the
 * account.
 */
import { getCurrentAgreementVersions } from '@/components/agreements/currentAgreementVersions';
import { signupService } from '@/requests/account/signupService';
import type { Country } from '@/requests/catalogues/metadataHandlers';
import { utmService } from '../utmService';
import { type PersonForm, toSignupData } from './personForm';
import { unlessCreatedAlready } from './unlessCreatedAlready';

/** What opens the account, as the form edits it. */
export interface AccountForm {
  email: string;
  country: Country | undefined;
  acceptsTerms: boolean;
  acceptsPolicy: boolean;
}

export const emptyAccount: AccountForm = {
  email: '',
  country: undefined,
  acceptsTerms: false,
  acceptsPolicy: false,
};

export async function createAccount(
  { email, country }: AccountForm,
  password: string,
  person: PersonForm,
): Promise<void> {
  // Comes before the request because the versions travel with it. If it rejects, no account has
  // been asked for, and the error goes straight to the caller.
  const versions = await getCurrentAgreementVersions(country);
  const { utmSource, utmCampaign, utmMedium } = utmService.data.utmParams;
  // The same trimmed name must serve the request and the check after a refusal, or that check
  // would look for another account.
  const name = email.trim();
  await signupService
    .createUser({
      name,
      password,
      country: country?.iso_code ?? '',
      pp_version: versions?.PP.full,
      tc_version: versions?.TC.full,
      signup_data: toSignupData(person),
      utm: { source: utmSource, campaign: utmCampaign, medium: utmMedium },
    })
    .catch((error) => unlessCreatedAlready(error, name, password));
}
