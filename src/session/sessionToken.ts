import { isFailure, logFailure } from '@/api/failure';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { renewable } from '@/platform/lifetime';
import { rootScope } from '@/platform/rootScope';
import { publishSession } from './publishSession';
import { scheduleRenewal } from './renewalTimer';
import { sessionRequests } from './sessionRequests';
import { readNewerKey } from './storedSession';

declare module '@/platform/rootScope' {
  interface RootEvents {
    SessionTokenUpdated: [token: string];
  }
}

/** Opens a session; its owner is the person who signed in, also while they act as someone else. */
interface AuthKey {
  key: string;
  ownerId: number;
}

/** What the session's requests carry, and the key that gets a new one in time. */
export function createSessionToken() {
  const renewalTimer = renewable();
  let authKey: AuthKey | undefined;
  let token: string | null = null;
  let renewal: Promise<string> | undefined;

  async function fetchSession(key: string, userId: number): Promise<string> {
    renewalTimer.end();
    const turn = renewalTimer.signal;
    try {
      const answer = await sessionRequests.createToken(userId, key);
      // The user signed out, or a newer token was asked for, while this one was on its way.
      turn.throwIfAborted();
      token = answer.token;
      rootScope.$broadcast('SessionTokenUpdated', token);
      scheduleRenewal(answer.expiration, renewInTime, turn);
      return token;
    } catch (error) {
      // A refusal that comes late must not end the session that has begun since.
      if (!isFailure(error, 401) || turn.aborted) throw error;
      const newer = authKey?.key === key ? await readNewerKey(userId, key) : undefined;
      turn.throwIfAborted();
      if (newer) return goOnWith(newer.key, newer.keyId, userId);
      inject('authService').cleanData();
      inject('userService').endRefusedSession(error);
      throw error;
    }
  }

  /** The same person has signed in anew in another tab: that session is good for this one, too. */
  async function goOnWith(key: string, keyId: number, ownerId: number): Promise<string> {
    authKey = { key, ownerId };
    inject('authService').setCurrentAuthKeyId(keyId);
    const newToken = await fetchSession(key, ownerId);
    // The queries' client takes over the token that is there.
    await publishSession(inject('userService').getUser());
    return newToken;
  }

  const renewInTime = () =>
    renewSession().catch((error) => logFailure('The session token was not renewed', error));

  /** One renewal at a time: whoever asks meanwhile gets its outcome. */
  function renewSession(): Promise<string> {
    if (!authKey) return Promise.reject(new Error('There is no session to renew'));
    renewal ??= fetchSession(authKey.key, authKey.ownerId).finally(() => {
      renewal = undefined;
    });
    return renewal;
  }

  /** What the service refuses from now on, as when the token has expired, stays refused. */
  function endRenewals(): void {
    authKey = undefined;
    renewalTimer.end();
  }

  return {
    fetchSession,
    renewSession,
    endRenewals,
    isSessionActive: () => authKey !== undefined && !isDemo(),
    getSessionToken: () => token,
    getAuthKey: () => authKey?.key ?? null,
    /** The key that renews the session from now on. */
    setAuthKey(next: AuthKey): void {
      authKey = next;
    },
    forgetSession(): void {
      endRenewals();
      renewal = undefined;
      token = null;
    },
  };
}
