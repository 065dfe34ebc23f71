import { inject } from '@/platform/injector';
import { buildAddress, type Parameters, type QueryValue } from './address';
import { ApiFailure } from './failure';
import { sendForHandler } from './sessionClient';
import { type AnyKinds, type Kinds, soundFields } from './soundFields';
import { soundRecords } from './soundRecords';
import type { ApiRequest } from './transport';

export interface Action {
  method?: ApiRequest['method'];
  /** The answer is a list; anything else fails the request, and the other way round. */
  isList?: boolean;
  /** What a record of the list can't be shown without: one that lacks it is left out. */
  needs?: readonly string[];
  /** What the fields of a record hold, where screens rely on it. */
  kinds?: AnyKinds;
  parameters?: Parameters;
  headers?: Record<string, string>;
  /** Without the session's headers: it has credentials of its own. */
  isAnonymous?: boolean;
  timeout?: number;
  answer?: 'bytes';
  /** See `ApiRequest`. */
  isWrittenBack?: boolean;
  isSecret?: boolean;
  /** Replaces the reading of the answer; gets its text, or its bytes. */
  transform?: (body: never, headers: Headers) => unknown;
}

/** Values for placeholders that a call does not fill, worked out when the request is made. */
export type ResourceDefaults = Record<
  string,
  QueryValue | ((parameters: Parameters) => QueryValue)
>;

interface ResourceOptions<Custom extends string> {
  /** The API the path belongs to; the user API of the user's cell unless told otherwise. */
  base?: () => string;
  defaults?: ResourceDefaults;
  actions?: Partial<Record<Custom, Action>>;
}

const READS: readonly string[] = ['GET', 'HEAD'];
const BODILESS: readonly string[] = [...READS, 'DELETE'];

export const sendsBody = ({ method = 'GET' }: Action): boolean => !BODILESS.includes(method);

export const defaultActions = {
  get: { method: 'GET' },
  query: { method: 'GET', isList: true },
  save: { method: 'POST' },
  post: { method: 'POST' },
  remove: { method: 'DELETE' },
  delete: { method: 'DELETE' },
  set: { method: 'PUT' },
  put: { method: 'PUT' },
} satisfies Record<string, Action>;

/** Every result carries the status of its answer; callers that read it ask for it in their type. */
export type WithStatus<T> = T & { readonly $status: number };
type Call = <Result = unknown>(
  parameters?: Parameters,
  body?: unknown,
  lifetime?: AbortSignal,
) => Promise<Result>;

/**
 * A resource of the service: a path and what can be done with it. Every handler is built from it.
 *
 *   const tags = tvxResource('user/:user_id/agent/:agent_id/tag/:tag_name?', { defaults: ofSite });
 *   tags.get<TagList>({ agent_id: 7 });
 */
export function tvxResource<Custom extends string = never>(
  path: string,
  {
    base = () => inject('configService').getUrl(),
    defaults = {},
    actions,
  }: ResourceOptions<Custom> = {},
): Record<keyof typeof defaultActions | Custom, Call> {
  const all: Record<string, Action> = { ...defaultActions, ...actions };

  const call = async (
    action: Action,
    parameters: Parameters = {},
    body?: unknown,
    lifetime?: AbortSignal,
  ) => {
    const values: Parameters = { ...action.parameters, ...parameters };
    for (const [name, value] of Object.entries(defaults)) {
      values[name] ??= typeof value === 'function' ? value(values) : value;
    }
    const method = action.method ?? 'GET';
    const url = buildAddress(base() + path, values);
    const answer = await sendForHandler<unknown>({
      method,
      url,
      body: sendsBody(action) ? body : undefined,
      headers: action.headers ?? {},
      isAnonymous: action.isAnonymous ?? false,
      timeout: action.timeout ?? 0,
      isSecret: action.isSecret ?? false,
      answer: action.answer ?? (action.transform ? 'raw' : 'json'),
      isWrittenBack: action.isWrittenBack ?? false,
      lifetime: READS.includes(method) ? lifetime : undefined,
    });
    const result = action.transform
      ? action.transform(answer.data as never, answer.headers)
      : answer.data;
    // Writes may be answered with a word; a question answered in plain text has met a gateway's page.
    // No answer at all is no empty list: whoever believes it takes everything off the screen.
    const isExpected = result
      ? typeof result === 'object'
        ? Array.isArray(result) === Boolean(action.isList)
        : method !== 'GET'
      : !action.isList;
    if (!isExpected) {
      throw new ApiFailure(method, url, answer.status, {
        error: { description: `The answer is no ${action.isList ? 'list' : 'record'}` },
      });
    }
    const kinds: Kinds<object> = action.kinds ?? {};
    const sound = Array.isArray(result)
      ? soundRecords(result, `The list of ${method} ${path}`, action.needs, kinds)
      : soundFields(result || {}, kinds);
    return withStatus(sound, answer.status);
  };

  return Object.fromEntries(
    Object.entries(all).map(([name, action]) => [
      name,
      (...args: [Parameters?, unknown?, AbortSignal?]) => call(action, ...args),
    ]),
  ) as Record<keyof typeof defaultActions | Custom, Call>;
}

/** Not enumerable, so that a record that is sent back does not carry it. */
function withStatus(result: unknown, status: number): object {
  const record = typeof result === 'object' && result !== null ? result : {};
  return Object.defineProperty(record, '$status', { value: status });
}
