import { basicAuthorization } from '@/api/basicAuthorization';
import { tvxResource } from '@/api/tvxResource';
import { inject } from '@/platform/injector';

const onPivot = { base: () => inject('configService').getPivotUrl() };
const reset = tvxResource('user/:username/credentials', {
  ...onPivot,
  actions: { put: { method: 'PUT', timeout: 15_000 } },
});
const activationMail = tvxResource('user/:user_name/credentials/renewal', {
  ...onPivot,
  defaults: { user_name: () => inject('userService').getUserName() },
});

/** Whoever has no session yet, or proves once more who they are. */
const registry = (path: string, username: string, credential: string) => {
  const rules = { headers: basicAuthorization(username, credential), isAnonymous: true };
  return tvxResource(`user/:username/${path}`, {
    base: () => inject('configService').getRegistryApiUrl(),
    defaults: { username },
    actions: {
      get: rules,
      post: { method: 'POST', ...rules },
      put: { method: 'PUT', ...rules },
    },
  });
};

export const userCredentialsHandler = {
  activateAccount: (username: string, token: string, password: string) =>
    registry('credentials', username, token).post({}, { password }),
  setPassword: (username: string, credential: string, password: string) =>
    registry('credentials', username, credential).put({}, { password }),
  /** The service mails a link; an empty password is how it is asked to. */
  requestPasswordReset: (username: string) =>
    reset.put({ username: username.toLowerCase() }, { password: '' }),
  /** Once more, for the customer of a site who has not confirmed yet. */
  sendAgentCustomerConfirmationEmail: (email: string) => activationMail.put({}, { email }),
};

/** What a new account has told about itself so far. */
export const userSignupDataHandler = {
  getUserSignupData: (username: string, token: string) =>
    registry('signup-data', username, token).get<object>(),
  setUserSignupData: (username: string, token: string, data: object) =>
    registry('signup-data', username, token).put<object>({}, data),
};
