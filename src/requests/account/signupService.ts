/*
 * Creates and activates accounts for people who have no session, so every request here goes out
 * with `isAnonymous`. Creation posts to the pivot address with nothing but a body, whereas
 * checking and activating go to the registry address and prove the caller with basic authorization
 * made from the username and password. `createUser` reads the new id from the answer's headers,
 * not from its body.
 */
import { buildAddress } from '@/api/address';
import { basicAuthorization } from '@/api/basicAuthorization';
import { createdName } from '@/api/created';
import { sendForHandler } from '@/api/sessionClient';
import { inject } from '@/platform/injector';

/** What people tell about themselves when they join. */
export interface SignupData {
  first_name?: string;
  last_name?: string;
  phone_number?: string;
  onboarding_specialist?: boolean;
  go_to_market?: string;
  primary_industry?: string;
  primary_industry_custom?: string;
  company_name?: string;
}

interface AcceptedVersions {
  pp_version?: string | undefined;
  tc_version?: string | undefined;
}

interface NewUser extends AcceptedVersions {
  name: string;
  password: string;
  /** The country's ISO code. */
  country: string;
  signup_data?: SignupData;
  /** The campaign that brought them. */
  utm?: { source?: string; campaign?: string; medium?: string };
}

/**
 * A function and not a constant, so the configuration service is asked at each call instead of
 * while the module loads.
 */
const pivotUsers = () => `${inject('configService').getPivotUrl()}user`;
const registryUser = (username: string) =>
  buildAddress(`${inject('configService').getRegistryApiUrl()}user/:username`, { username });

/** New accounts: nobody is signed in yet, so nothing of a session goes along. */
export const signupService = {
  async createUser(user: NewUser): Promise<{ id?: number }> {
    const { headers } = await sendForHandler({
      method: 'POST',
      url: pivotUsers(),
      body: { ...user, name: user.name.toLowerCase() },
      isAnonymous: true,
    });
    // Without a name in the headers, `parseInt('')` gives NaN, which is falsy like 0, so the
    // result is `{}`. A name of "17" gives `{ id: 17 }`. Callers must therefore expect a created
    // user without an id.
    const id = Number.parseInt(createdName(headers) ?? '', 10);
    return id ? { id } : {};
  },

  createUserWithConfirmation: (email: string) =>
    sendForHandler({
      method: 'POST',
      url: pivotUsers(),
      body: { name: email.toLowerCase() },
      isAnonymous: true,
    }),

  checkActivationResource: async (username: string, password: string) => {
    const headers = basicAuthorization(username, password);
    const url = registryUser(username);
    return (await sendForHandler<object>({ method: 'GET', url, headers, isAnonymous: true })).data;
  },

  // Two passwords travel here: the `password` argument goes into the authorization header, while
  // `activation.password` is part of the body.
  activateUser: (
    username: string,
    password: string,
    activation: AcceptedVersions & { password: string; country: string },
  ) =>
    sendForHandler({
      method: 'PUT',
      url: registryUser(username),
      headers: basicAuthorization(username, password),
      body: activation,
      isAnonymous: true,
    }),
};
