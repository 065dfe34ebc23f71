import { translate } from '@/kit/kit.texts';
import { inject } from '@/platform/injector';
import type { ApiFailure } from './failure';
import {
  type ApiAnswer,
  type ApiRequest,
  type ApiSession,
  type ClientRules,
  send,
} from './transport';

/*
 * Which client to take:
 * - `tvxResource`: the usual one. It checks the kind of each answer, and tells by itself of a 403.
 * - `httpClient`: where the screen tells of every refusal, or needs the headers of an answer.
 * - `versionedClient`: the same, where the service answers by the version that we know.
 * - `HttpClientService.getClient()`: for GraphQL (`graphqlQuery`), and what is deployed apart.
 */

/** The signed-in user's session, as the session service keeps it. */
const session: ApiSession = {
  isActive: () => inject('authService').isSessionActive(),
  token: () => inject('authService').getSessionToken(),
  alias: () => inject('authService').getAlias(),
  renew: () => inject('authService').renewSession(),
};

/** Refusals that their screens explain themselves. */
const EXPLAINED = [
  'CANNOT_COLLABORATE',
  'SENSOR_LIMIT_EXCEEDED',
  'INVALID_CUSTOMER_USER',
  'INVALID_DOCUMENTATION_CREDENTIALS',
];

const handlerRules: ClientRules = {
  session,
  sendsMinorVersion: true,
  repeatsUnanswered: true,
  onForbidden: ({ code }: ApiFailure) => {
    if (!code || EXPLAINED.includes(code)) return;
    const { alert, popups } = inject('tvxPopup');
    // A screen asks many things at once; one notice is enough for all.
    if (popups.forbidden) return;
    alert({ title: translate('FORBIDDEN'), iconClass: 'icon-notice2', popupId: 'forbidden' });
  },
};

/** The client behind `tvxResource` and everything that signs in. */
export function sendForHandler<T>(request: ApiRequest): Promise<ApiAnswer<T>> {
  return send<T>(request, handlerRules);
}

type Options = Omit<ApiRequest, 'method' | 'url' | 'body'>;

const clientWith = (rules: ClientRules) => ({
  get: <T>(url: string, options?: Options) => send<T>({ ...options, method: 'GET', url }, rules),
  post: <T>(url: string, body?: unknown, options?: Options) =>
    send<T>({ ...options, method: 'POST', url, body }, rules),
  put: <T>(url: string, body?: unknown, options?: Options) =>
    send<T>({ ...options, method: 'PUT', url, body }, rules),
  delete: <T>(url: string, options?: Options) =>
    send<T>({ ...options, method: 'DELETE', url }, rules),
});

/** The client of request functions: the same session, but failures are left to the caller. */
export const httpClient = clientWith({ session });

export const versionedClient = clientWith({ session, sendsMinorVersion: true });
