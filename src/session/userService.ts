import { isFailure, isSilence, logFailure } from '@/api/failure';
import { store } from '@/domain/core/store';
import { actingUserId } from '@/domain/people/actingUserId';
import { User } from '@/domain/people/User';
import { UserLoginAction, UserLogoutAction } from '@/domain/people/userReducer';
import { CREATE_OR_UPDATE_USER, userRowOf } from '@/domain/people/userRow';
import { loadPageAgain } from '@/kit/loadPageAgain';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import { rootScope } from '@/platform/rootScope';
import { loadServices } from '@/platform/serviceManifest';
import { settings } from '@/platform/settings';
import { userFeatureHandler } from '@/requests/account/userHandlers';
import type { UserFeatures } from '@/requests/account/userRecord';
import { forgetActingAs, keepActingAs } from './actingAs';
import { cleanUpAfterSignOut } from './cleanUpAfterSignOut';
import { findCell } from './findCell';
import { forgetExpectedReturn } from './handOff/expectedReturn';
import { announceSignIn, loadAfterSignIn } from './loadAfterSignIn';
import { loadPresentation } from './loadPresentation';
import { ownAccount } from './ownAccount';
import { publishSession, withdrawSession } from './publishSession';
import { readUser } from './readUser';
import { forgetStoredSession, type HandedOverSession, readStoredSession } from './storedSession';

declare module '@/platform/injector' {
  interface Services {
    userService: UserService;
  }
}
declare module '@/platform/rootScope' {
  interface RootEvents {
    UserLoggedInEvent: [];
    /** With the service's refusal, when nobody asked to be signed out. */
    UserLoggedOutEvent: [refusal?: unknown];
  }
}

type UserService = ReturnType<typeof createUserService>;

/** Owns the signed-in user, from every way in to the sign-out. */
export function createUserService() {
  let user = new User();
  let signOut: Promise<void> | undefined;
  let signIn: Promise<User> | undefined;
  /** Somebody may try again while the first try still waits for its answer. */
  let signInsUnderWay = 0;
  const afterLoginActions: (() => void)[] = [];

  /** Who follows a link meanwhile waits for the same sign-in, and finds the user complete. */
  const enter = (way: () => Promise<User>): Promise<User> => {
    signInsUnderWay += 1;
    const started = way().finally(() => {
      signInsUnderWay -= 1;
      if (signIn === started) signIn = undefined;
    });
    signIn = started;
    return started;
  };

  /** Half a sign-in would pass for a whole one at the next try. */
  const forgetUser = () => {
    user = inject('userFactory').createUser();
    withdrawSession();
    sessionLifetime.end();
    store.dispatch(UserLogoutAction());
  };

  const completeSignIn = async (signedIn: User): Promise<User> => {
    try {
      await loadServices();
    } catch (error) {
      forgetUser();
      inject('authService').cleanData();
      throw error;
    }
    // A refused session ends at once, also in the middle of a sign-in.
    if (user !== signedIn || !signedIn.isLogged()) {
      throw new Error('The session ended before the sign-in was complete');
    }
    keepActingAs(signedIn);
    forgetExpectedReturn();
    store.dispatch(CREATE_OR_UPDATE_USER(userRowOf(signedIn)));
    store.dispatch(UserLoginAction(signedIn));
    rootScope.$broadcast('UserLoggedInEvent');
    service._postLoginActions();
    if (settings.SUPPORT_CHAT_URL) {
      service
        .addZendeskChat(signedIn)
        .catch((error) => logFailure('There is no chat with the support', error));
    }
    for (const run of afterLoginActions.splice(0)) run();
    return signedIn;
  };

  const service = {
    ...ownAccount,

    /** There is always a user; nobody signed in is an empty one. */
    getUser: () => user,
    getUserId: () => user.id,
    getUserName: () => user.name,

    /** The user id in API paths, for a site or for the account. */
    getRequestId: (agentId?: number | null): number | undefined =>
      actingUserId(store.getState(), user, agentId),

    login: (username: string, password: string, otp?: string, alias?: string): Promise<User> =>
      enter(async () => {
        await signOut;
        await findCell(username);
        return completeSignIn(
          await inject('authService').loginCell(username, password, otp, undefined, alias),
        );
      }),

    /** For an endpoint typed by hand: the cell is set already, the pivot is not asked. */
    loginCell: (username: string, password: string, otp?: string): Promise<User> =>
      enter(async () => {
        await signOut;
        return completeSignIn(await inject('authService').loginCell(username, password, otp));
      }),

    /** Rejects without an error when nothing is stored to sign in with. */
    loginWithStoredCredentials: (
      key?: string,
      keyId?: number,
      userId?: number,
      cellUrl?: string,
      alias?: string,
      wssEndpoint?: string,
    ): Promise<User> =>
      signIn ?? enter(() => openStoredSession({ key, keyId, userId, cellUrl, alias, wssEndpoint })),

    /**
     * Whoever is signing in becomes the current user, and all that the first screen needs is read
     * along. Later on it only reads.
     */
    async fetchUser(userId: number, alias?: string): Promise<User> {
      if (signInsUnderWay === 0) return readUser(userId, alias);
      const session = sessionLifetime.signal;
      const reading = readUser(userId, alias).then(async (read) => {
        session.throwIfAborted();
        user = read;
        await publishSession(read);
        return read;
      });
      announceSignIn(reading, session);
      const signingIn = await reading;
      try {
        const [features] = await Promise.all([
          userFeatureHandler.getUserFeatures(session),
          loadPresentation(signingIn),
        ]);
        signingIn.features = features as UserFeatures;
      } catch (error) {
        // Whoever was signed out meanwhile has been forgotten already.
        if (user === signingIn) forgetUser();
        throw error;
      }
      return signingIn;
    },

    /** The demo's page is all that there is of its session. */
    logout: () => (isDemo() ? loadPageAgain(location.pathname) : leave('forget')),

    /** Ends the session on this page alone: what is stored can still open it. */
    suspend: (refusal?: unknown) => leave('keep', refusal),

    /** The service takes the key no longer: there is nothing left to renew. */
    endRefusedSession(refusal: unknown): void {
      if (user.isLogged()) void leave('forget', refusal);
    },

    _postLoginActions: () => loadAfterSignIn(user),

    /** Runs once, after the next completed sign-in. */
    registerAfterLoginAction(action: () => void): void {
      afterLoginActions.push(action);
    },
  };

  const openStoredSession = async (handedOver: HandedOverSession): Promise<User> => {
    if (user.isLogged()) return user;
    await signOut;
    if (isDemo()) return service.login(settings.DEMO_ACCOUNT, settings.DEMO_ACCOUNT);
    const stored = await readStoredSession(handedOver);
    if ('password' in stored) return service.login(stored.username, stored.password);
    inject('configService').setCellUrl(stored.cellUrl);
    if (stored.wssEndpoint) inject('configService').setWssCellUrl(stored.wssEndpoint);
    const auth = inject('authService');
    try {
      const signedIn = await completeSignIn(
        await auth.fetchSessionAndLogin(stored.userId, stored.key, stored.keyId, stored.alias),
      );
      // A session in someone else's name ends with the page.
      if (handedOver.key && !stored.alias) {
        await auth.persistKeyOnLocalStorage(signedIn.name ?? '', stored.userId, stored.key);
      }
      return signedIn;
    } catch (error) {
      auth.cleanData();
      if (!isSilence(error)) forgetActingAs();
      // Without an answer the stored session may still be good, and a refused key that was handed
      // over says nothing about it: the next try needs it.
      if (isFailure(error, 401) && !handedOver.key) await leave('forget', error);
      throw error;
    }
  };

  const leave = (storedSession: 'forget' | 'keep', refusal?: unknown): Promise<void> => {
    signOut ??= endSession(storedSession === 'forget', refusal).finally(() => {
      signOut = undefined;
    });
    return signOut;
  };

  const endSession = async (isForgotten: boolean, refusal: unknown) => {
    const keyOwner = (user.getImpersonator() ?? user).id;
    // A sign-out must not wait until the session is renewed.
    inject('authService').endRenewals();
    const keyDeletion =
      keyOwner && isForgotten
        ? inject('authService')
            .deleteAuthKey(keyOwner)
            .catch((error) => logFailure('The auth key could not be deleted', error))
        : undefined;
    user = inject('userFactory').createUser();
    sessionLifetime.end();
    store.dispatch(UserLogoutAction());
    // People close the page as soon as they have signed out, whether the service has answered or not.
    if (isForgotten) await forgetStoredSession(keyOwner, Boolean(refusal));
    await keyDeletion;
    cleanUpAfterSignOut();
    rootScope.$broadcast('UserLoggedOutEvent', refusal);
    inject('electronEventService').sendEventToElectron('LOGOUT');
  };

  return service;
}
