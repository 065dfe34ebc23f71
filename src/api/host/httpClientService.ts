import type { ASTNode } from 'graphql';
import { fetchScript } from '@/kit/fetchScript';
import { inject } from '@/platform/injector';
import { type Parameters, queryText } from '../address';
import { ApiFailure } from '../failure';
import { type ApiAnswer, type ApiSession, send } from '../transport';
import { ContainerRegistry, ContainerToken } from './containerRegistry';
import { AuthService, type SessionDescriptor } from './sessionDescriptor';
import { createToken } from './tokenContainer';

export const HttpClientToken = createToken('HttpClientToken');

/** Modules that are deployed apart also hand over documents that they have parsed. */
type Document = string | ASTNode;

export interface GraphqlOptions {
  query?: Document;
  mutation?: Document;
  variables?: Record<string, unknown>;
  /** Names the request in the log; the service is told the name that the document has itself. */
  operationName?: string;
  fetchPolicy?: 'no-cache';
  context?: { endpoint: string };
  lifetime?: AbortSignal;
}

export interface GraphqlAnswer<Data> {
  data: Data;
}

const importPrinter = () => import('graphql/language/printer');
const textOf = async (document: ASTNode): Promise<string> =>
  (await fetchScript(importPrinter)).print(document);

const OPERATION = /\b(?:query|mutation)\s+(\w+)/;

interface RestOptions {
  params?: Parameters;
  lifetime?: AbortSignal;
}

type HostHttpClient = ReturnType<typeof createHttpClient>;

/** A client bound to one session, which gets its session tokens by itself. */
export function createHttpClient(descriptor: SessionDescriptor) {
  let token: string | null = null;
  let renewal: Promise<void> | undefined;

  const fetchToken = async () => {
    const answer = await AuthService.fetchSessionToken(descriptor);
    const user = inject('userService').getUser();
    // The session may have got another key meanwhile, but nobody else's.
    const isOwn = String((user.getImpersonator() ?? user).id) === descriptor.userId;
    if (!answer.token && !isOwn) throw new Error('The service gave no session token');
    // Its owner finds out whether the whole session has ended, and then ends it.
    token = answer.token ?? (await inject('authService').renewSession());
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

  const rules = { session, sendsMinorVersion: true };

  const rest =
    (method: 'GET' | 'POST' | 'PUT' | 'DELETE') =>
    <T>(
      url: string,
      body?: unknown,
      { params = {}, lifetime }: RestOptions = {},
    ): Promise<ApiAnswer<T>> => {
      const address = [url, queryText(params)].filter(Boolean).join('?');
      return send<T>({ method, url: address, body, lifetime }, rules);
    };

  const graphql = async <Data>(options: GraphqlOptions): Promise<GraphqlAnswer<Data>> => {
    const { query, mutation, variables, context, lifetime } = options;
    const asked = query ?? mutation ?? '';
    const document = typeof asked === 'string' ? asked : await textOf(asked);
    const [, operationName] = OPERATION.exec(document) ?? [];
    const url = descriptor.cellApiEndpoint + (context?.endpoint ?? '');
    const label = options.operationName ?? operationName;
    const body = { query: document, variables, operationName };
    const { status, data } = await send<GraphqlAnswer<Data> & { errors?: unknown[] }>(
      { method: 'POST', url, label, isReading: Boolean(query), body, lifetime },
      rules,
    );
    // With errors the data has gaps: a list would lose what is missing from it.
    if (data.errors?.length || !data.data) throw new ApiFailure('POST', url, status, data, label);
    return data;
  };

  return {
    /** The session that has just been opened has a token already. */
    async login() {
      const auth = inject('authService');
      if (auth.getAuthKey() === descriptor.authKey) token = auth.getSessionToken();
      if (!token) await session.renew();
    },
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
