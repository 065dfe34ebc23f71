/*
 * Signs a user in and holds what the session needs in memory: the alias, the id of the auth key,
 * and the key itself within the session token. loginPivot finds the cell, and loginCell checks the
 * credentials and settles whether a one-time code is needed. fetchAuthKey then creates a key,
 * opens the session with it and stores it last. A failure after the credential check clears the
 * state in memory, so a half-finished sign-in does not linger.
 */
import './session.texts';
import { isFailure, logFailure } from '@/api/failure';
import { neededScript } from '@/components/neededScript';
import type { User } from '@/domain/people/User';
import { inject } from '@/platform/injector';
import { isNativeApp } from '@/platform/platformDetector';
import { describeDevice } from './describeDevice';
import { sessionRequests } from './sessionRequests';
import { createSessionToken } from './sessionToken';
import { storeSession } from './storedSession';

declare module '@/platform/injector' {
  interface Services {
    authService: AuthService;
  }
}

/**
 * Loaded only when somebody has to set up the second step. It settles with a one-time code that
 * loginCell tries for the first key.
 */
const setUp = async (...person: [userId: number, username: string, password: string]) =>
  (await neededScript(() => import('./twoFactor/setUpSecondStep'))).setUpSecondStep(...person);

/**
 * Any other type in the answer ends the sign-in as LOGIN.OUTDATED_VERSION.
 */
const ACCEPTED_TYPES = ['BASIC', 'SESSION', '2FA'];

/** Why a sign-in stopped although the service was reached. */
export type SignInRejection =
  | { code: 'OTP_REQUIRED' }
  | { customMessage: 'LOGIN.OUTDATED_VERSION' | 'LOGIN.SSO.REFUSED' | 'LOGIN.WRONG_CREDENTIALS' };

export type AuthService = ReturnType<typeof createAuthService>;

/** The sign-in protocol: the user's cell, credentials, auth key and session token. */
export function createAuthService() {
  const data = {
    ERROR_CODES: { OTP_REQUIRED: 'OTP_REQUIRED' } as const,
    /** The choice on the login screen; it makes the auth key last. */
    rememberMe: false,
    currentAuthKeyId: null as number | null,
  };
  // setAuthKey and forgetSession stay private to this function; the rest of the session token
  // becomes part of the service.
  const { setAuthKey, forgetSession, ...session } = createSessionToken();
  let alias: string | null = null;

  const service = {
    ...session,
    data,

    /** Where the user's cell is. */
    async loginPivot(username: string) {
      // The location ends in two segments that are not part of the endpoint: '/api/users/42'
      // becomes '/api/'. findCell reads the user's id from the last one.
      const lookup = await sessionRequests.findCell(username);
      return {
        ...lookup,
        cellApiEndpoint: `${lookup.location.split('/').slice(0, -2).join('/')}/`,
        wssApiEndpoint: lookup.wss_endpoint,
      };
    },

    async loginCell(
      username: string,
      password: string,
      otp?: string,
      captcha?: string,
      userAlias?: string,
    ): Promise<User> {
      const answer = await sessionRequests.checkCredentials(username, password, captcha);
      if (!ACCEPTED_TYPES.includes(answer.auth_type)) {
        throw { customMessage: 'LOGIN.OUTDATED_VERSION' } satisfies SignInRejection;
      }
      // The caller is expected to ask for the code and call again with it.
      if (answer.auth_type === '2FA' && !otp) {
        throw { code: data.ERROR_CODES.OTP_REQUIRED } satisfies SignInRejection;
      }
      // The account must use a second step but has none yet.
      const needsSetUp =
        answer.required_authentication_type === '2FA' && answer.auth_type !== '2FA';
      // Whoever already brings a code is not sent through the set-up again.
      if (!needsSetUp || otp) {
        return service.fetchAuthKey(answer.user_id, username, password, otp, userAlias);
      }
      const first = await setUp(answer.user_id, username, password);
      try {
        return await service.fetchAuthKey(answer.user_id, username, password, first, userAlias);
      } catch (error) {
        // The code was good for the set-up alone, or its time is over: the next one opens the session.
        if (!isFailure(error, 400)) throw error;
        throw { code: data.ERROR_CODES.OTP_REQUIRED } satisfies SignInRejection;
      }
    },

    async fetchAuthKey(
      userId: number,
      username: string,
      password: string,
      otp?: string,
      userAlias?: string,
    ): Promise<User> {
      try {
        // A native app gets a lasting key whatever the login screen says.
        const { key, keyId } = await sessionRequests.createKey(userId, username, password, {
          type: isNativeApp() || data.rememberMe ? 'PERSISTENT' : 'VOLATILE',
          device_name: describeDevice(),
          otp,
        });
        const user = await service.fetchSessionAndLogin(userId, key, keyId, userAlias);
        // Must follow fetchSessionAndLogin, which sets the key id that is stored along with the
        // key. The other way round, the id of the former key would be stored.
        await service.persistKeyOnLocalStorage(username, userId, key);
        return user;
      } catch (error) {
        // Runs for a refused key as well as for a failed session or user request; the caller still
        // gets the original error.
        service.cleanData();
        throw error;
      }
    },

    async fetchSessionAndLogin(
      userId: number,
      key: string,
      keyId: number,
      userAlias?: string,
    ): Promise<User> {
      // Remembered before it is overwritten below, to delete the former key once the new session
      // is open. If fetchSession fails, that key is left alone.
      const replacedKeyId = data.currentAuthKeyId;
      await service.fetchSession(key, userId);
      if (replacedKeyId && replacedKeyId !== keyId) {
        // Failing to delete the old key does not stop the sign-in.
        await service
          .deleteAuthKey(userId, replacedKeyId)
          .catch((error) => logFailure('The former auth key stays', error));
      }
      setAuthKey({ key, ownerId: userId });
      data.currentAuthKeyId = keyId;
      alias = userAlias ?? null;
      // Key, key id and alias are already set here. If the user can't be fetched, they stay until
      // somebody calls cleanData, as fetchAuthKey does.
      return inject('userService').fetchUser(userId, userAlias);
    },

    getAlias: () => alias,
    getAuthKeyId: () => data.currentAuthKeyId,
    setCurrentAuthKeyId(keyId: number | null) {
      data.currentAuthKeyId = keyId;
    },

    cleanData() {
      forgetSession();
      alias = null;
      data.currentAuthKeyId = null;
    },

    async deleteAuthKey(userId: number, keyId?: number): Promise<void> {
      const stored = Number.parseInt(inject('$localStorage').get('tarvex.keyId') ?? '', 10);
      // The given id comes first, then the one in memory, then the stored one. Without a stored
      // entry parseInt gives NaN, which is falsy, so no request is sent when no id is known.
      const known = keyId ?? data.currentAuthKeyId ?? stored;
      if (known) await sessionRequests.deleteKey(userId, known);
    },

    /** The credential check alone. */
    getAuthentication: (username: string, password: string) =>
      sessionRequests.checkCredentials(username, password),

    getAuthorizationKeys: (userId: number) => sessionRequests.listKeys(userId),

    // Takes the key id from the current state, not from the caller, so it belongs right after the
    // session was opened with this key.
    persistKeyOnLocalStorage: (username: string, userId: number, key: string): Promise<void> =>
      storeSession(username, userId, key, data.currentAuthKeyId),
  };
  return service;
}
