import { inject } from '@/platform/injector';
import { type ApiAnswer, type ApiSession, send } from '../transport';
import { ContainerRegistry, ContainerToken } from './containerRegistry';
import { AuthService, type SessionDescriptor } from './sessionDescriptor';
import { createToken } from './tokenContainer';

export const HttpClientToken = createToken('HttpClientToken');

export interface GraphqlOptions {
  query?: string;
  mutation?: string;
  variables?: Record<string, unknown>;
  operationName?: string;
  fetchPolicy?: 'no-cache';
  context?: { endpoint: string };
  lifetime?: AbortSignal;
}

export interface GraphqlAnswer<Data> {
  data: Data;
  errors?: { message: string }[];
}

interface RestOptions {
  params?: Record<string, string>;
  lifetime?: AbortSignal;
}

type HostHttpClient = ReturnType<typeof createHttpClient>;

/** A client bound to one session, which gets its session tokens by itself. */
function createHttpClient(descriptor: SessionDescriptor) {
  let token: string | null = null;
  let renewal: Promise<void> | undefined;

  const fetchToken = async () => {
    const answer = await AuthService.fetchSessionToken(descriptor);
    const auth = inject('authService');
    if (!answer.token && auth.getAuthKey() !== descriptor.authKey) {
      throw new Error('The service gave no session token');
    }
    // Its owner finds out whether the whole session has ended, and then ends it.
    token = answer.token ?? (await auth.renewSession());
  };
  const session: ApiSession = {
    isActive: () => token !== null,
    token: () => token,
    alias: () => descriptor.impersonatedUserId ?? null,
    renew() {
      renewal ??= fetchToken().finally(() => {
        renewal = undefined;
      });
      return renewal;
    },
  };

  const rest =
    (method: 'GET' | 'POST' | 'PUT' | 'DELETE') =>
    <T>(
      url: string,
      body?: unknown,
      { params, lifetime }: RestOptions = {},
    ): Promise<ApiAnswer<T>> =>
      send<T>(
        { method, url: params ? `${url}?${new URLSearchParams(params)}` : url, body, lifetime },
        { session, sendsMinorVersion: true },
      );

  const graphql = async <Data>(options: GraphqlOptions): Promise<GraphqlAnswer<Data>> => {
    const { query, mutation, variables, operationName, context, lifetime } = options;
    const { data } = await rest('POST')<GraphqlAnswer<Data>>(
      descriptor.cellApiEndpoint + (context?.endpoint ?? ''),
      { query: query ?? mutation, variables, operationName },
      lifetime ? { lifetime } : {},
    );
    if (!data.data) throw new Error(data.errors?.[0]?.message ?? 'The answer holds no data');
    return data;
  };

  return {
    login: () => session.renew(),
    get: <T>(url: string, options?: RestOptions) => rest('GET')<T>(url, undefined, options),
    post: rest('POST'),
    put: rest('PUT'),
    delete: <T>(url: string, options?: RestOptions) => rest('DELETE')<T>(url, undefined, options),
    query: graphql,
    mutate: graphql,
  };
}

/** The signed-in client that the application's request functions share. */
export const HttpClientService = {
  /** A client that is ready only after its user has signed out reaches nobody. */
  async createAndRegister(descriptor: SessionDescriptor, session?: AbortSignal): Promise<void> {
    const client = createHttpClient(descriptor);
    await client.login();
    session?.throwIfAborted();
    ContainerRegistry.get(ContainerToken.MobileApp).upsert(HttpClientToken, client);
  },
  isRegistered: () => ContainerRegistry.get(ContainerToken.MobileApp).has(HttpClientToken),
  unregister: () => ContainerRegistry.get(ContainerToken.MobileApp).delete(HttpClientToken),
  getClient(): HostHttpClient {
    return ContainerRegistry.get(ContainerToken.MobileApp).get<HostHttpClient>(HttpClientToken);
  },
};
