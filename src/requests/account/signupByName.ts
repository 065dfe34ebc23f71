/*
 * Takes sign-up values as separate arguments and passes them to `signupService` as objects. The
 * methods not replaced here are taken over as they are.
 */
import { inject } from '@/platform/injector';
import { type SignupData, signupService } from './signupService';

/** One value, also where a link has named several. */
const first = (value: string | readonly string[] | undefined) => [value].flat()[0];

/** As others call `signupService`. */
export const signupByName = {
  ...signupService,

  createUser(
    name: string,
    password: string,
    country: string,
    pp_version: string,
    tc_version: string,
    signup_data?: SignupData,
  ) {
    // Campaign values are read at the time of the call; of a list such as `['a', 'b']` only `a` is
    // sent.
    const { utmSource, utmCampaign, utmMedium } = inject('utmService').data.utmParams;
    return signupService.createUser({
      name,
      password,
      country,
      pp_version,
      tc_version,
      ...(signup_data && { signup_data }),
      utm: { source: first(utmSource), campaign: first(utmCampaign), medium: first(utmMedium) },
    });
  },

  // `password` proves who activates the account, while `newPassword` is the one to be set. Of the
  // country, only its `iso_code` is passed on.
  activateUser: (
    username: string,
    password: string,
    newPassword: string,
    { iso_code }: { iso_code: string },
    pp_version: string,
    tc_version: string,
  ) =>
    signupService.activateUser(username, password, {
      password: newPassword,
      country: iso_code,
      pp_version,
      tc_version,
    }),
};
