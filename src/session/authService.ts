import './session.texts';
import { isFailure, logFailure } from '@/api/failure';
import { forgetConnections } from '@/domain/devices/forgetConnections';
import type { User } from '@/domain/people/User';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { renewable } from '@/platform/lifetime';
import { isNativeApp } from '@/platform/platformDetector';
import { rootScope } from '@/platform/rootScope';
import { describeDevice } from './describeDevice';
import { scheduleRenewal } from './renewalTimer';
import { sessionRequests } from './sessionRequests';

declare module '@/platform/injector' {
  interface Services {
    authService: AuthService;
  }
}
declare module '@/platform/rootScope' {
  interface RootEvents {
    SessionTokenUpdated: [token: string];
  }
}

const setUp = async (...person: [userId: number, username: string, password: string]) =>
  (await import('./twoFactor/setUpSecondStep')).setUpSecondStep(...person);

const ACCEPTED_TYPES = ['BASIC', 'SESSION', '2FA'];

/** Why a sign-in stopped although the service was reached. */
export type SignInRejection =
  | { code: 'OTP_REQUIRED' }
  | { customMessage: 'LOGIN.OUTDATED_VERSION' | 'LOGIN.SSO.REFUSED' | 'LOGIN.WRONG_CREDENTIALS' };

export type AuthService = ReturnType<typeof createAuthService>;

/** The sign-in protocol after the pivot: credentials, auth key, session token and its renewal. */
export function createAuthService() {
  const data = {
    ERROR_CODES: { OTP_REQUIRED: 'OTP_REQUIRED' } as const,
    /** The choice on the login screen; it makes the auth key last. */
    rememberMe: false,
    currentAuthKeyId: null as number | null,
  };
  const renewalTimer = renewable();
  /** Opens the session; its owner is the person who signed in, also while they act as someone else. */
  let authKey: string | null = null;
  let keyOwnerId: number | null = null;
  let sessionToken: string | null = null;
  let alias: string | null = null;
  let renewal: Promise<string> | undefined;

  const service = {
    data,

    /** Where the user's cell is. */
    async loginPivot(username: string) {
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
      if (answer.auth_type === '2FA' && !otp) {
        throw { code: data.ERROR_CODES.OTP_REQUIRED } satisfies SignInRejection;
      }
      const needsSetUp =
        answer.required_authentication_type === '2FA' && answer.auth_type !== '2FA';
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
        const { key, keyId } = await sessionRequests.createKey(userId, username, password, {
          type: isNativeApp() || data.rememberMe ? 'PERSISTENT' : 'VOLATILE',
          device_name: describeDevice(),
          otp,
        });
        const user = await service.fetchSessionAndLogin(userId, key, keyId, userAlias);
        await service.persistKeyOnLocalStorage(username, userId, key);
        return user;
      } catch (error) {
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
      const replacedKeyId = data.currentAuthKeyId;
      await service.fetchSession(key, userId);
      if (replacedKeyId && replacedKeyId !== keyId) {
        await service
          .deleteAuthKey(userId, replacedKeyId)
          .catch((error) => logFailure('The former auth key stays', error));
      }
      authKey = key;
      keyOwnerId = userId;
      data.currentAuthKeyId = keyId;
      alias = userAlias ?? null;
      return inject('userService').fetchUser(userId, userAlias);
    },

    async fetchSession(key: string, userId: number): Promise<string> {
      renewalTimer.end();
      const turn = renewalTimer.signal;
      try {
        const { token, expiration } = await sessionRequests.createToken(userId, key);
        // The user signed out, or a newer token was asked for, while this one was on its way.
        turn.throwIfAborted();
        sessionToken = token;
        rootScope.$broadcast('SessionTokenUpdated', token);
        scheduleRenewal(
          expiration,
          () =>
            service
              .renewSession()
              .catch((error) => logFailure('The session token was not renewed', error)),
          renewalTimer.signal,
        );
        return token;
      } catch (error) {
        // A refusal that comes late must not end the session that has begun since.
        if (isFailure(error, 401) && !turn.aborted) {
          service.cleanData();
          inject('userService').endRefusedSession(error);
        }
        throw error;
      }
    },

    /** One renewal at a time: whoever asks meanwhile gets its outcome. */
    renewSession(): Promise<string> {
      if (!authKey || !keyOwnerId) return Promise.reject(new Error('There is no session to renew'));
      renewal ??= service.fetchSession(authKey, keyOwnerId).finally(() => {
        renewal = undefined;
      });
      return renewal;
    },

    /** What the service refuses from now on, as when the token has expired, stays refused. */
    endRenewals() {
      authKey = null;
      renewalTimer.end();
    },

    isSessionActive: () => authKey !== null && !isDemo(),
    getSessionToken: () => sessionToken,
    getAlias: () => alias,
    getAuthKey: () => authKey,
    getAuthKeyId: () => data.currentAuthKeyId,
    setCurrentAuthKeyId(keyId: number | null) {
      data.currentAuthKeyId = keyId;
    },

    cleanData() {
      authKey = null;
      keyOwnerId = null;
      renewal = undefined;
      sessionToken = null;
      alias = null;
      data.currentAuthKeyId = null;
      renewalTimer.end();
    },

    async deleteAuthKey(userId: number, keyId?: number): Promise<void> {
      const stored = Number.parseInt(inject('$localStorage').get('tarvex.keyId') ?? '', 10);
      const known = keyId ?? data.currentAuthKeyId ?? stored;
      if (known) await sessionRequests.deleteKey(userId, known);
    },

    /** The credential check alone. */
    getAuthentication: (username: string, password: string) =>
      sessionRequests.checkCredentials(username, password),

    getAuthorizationKeys: (userId: number) => sessionRequests.listKeys(userId),

    /** Key, ids and endpoint are written as one set, so that a later start never mixes two sessions. */
    async persistKeyOnLocalStorage(username: string, userId: number, key: string): Promise<void> {
      const storage = inject('$localStorage');
      // Somebody else may have been here before, without signing out.
      if (storage.get('tarvex.userId') !== String(userId)) forgetConnections();
      if (!isDemo()) storage.set('tarvex.username', username);
      storage.set('tarvex.userId', String(userId));
      storage.set('tarvex.keyId', String(data.currentAuthKeyId));
      storage.set('tarvex.cellApiEndpoint', inject('configService').getUrl());
      storage.set('tarvex.wssEndpoint', inject('configService').getWssEndpoint());
      await storage.setEncrypted('tarvex.key', key);
      // Older versions kept the password itself.
      await storage.removeEncrypted('tarvex.password');
      storage.remove('tarvex.password');
    },
  };
  return service;
}
