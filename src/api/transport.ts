import { liveChanged } from '@/platform/live';
import { noteServiceTime } from '@/platform/serviceClock';
import { ApiFailure, isFailure, logFailure, NO_ANSWER, PAGE_INSTEAD, safePath } from './failure';
import { destinationOf } from './ownOrigins';
import { noteReach } from './reach';
import { mayRenew, takeQuickRepeat, takeRenewal } from './repeatAllowance';
import { withoutEmptyPlaces } from './withoutEmptyPlaces';

const MINOR_VERSION = '15';
const QUICK = 1000;
const PAUSE_BEFORE_REPEAT = 500;
/** What stands before the service says that it is gone. */
const GATEWAY_FAILURES = [502, 503, 504];
/** No record begins so. */
const MARKS = /^\s*</;
/** How a page begins, also after a comment; files may be written in other marks. */
const PAGE =
  /^(\s|<!--((?!-->).)*-->|<\?xml[^>]*>)*<(!doctype html|html|head|meta|title|script|body)\b/is;
/** Somebody who signs in looks at a loader and can do nothing else. */
export const SIGN_IN_TIMEOUT = 15_000;

export interface ApiRequest {
  method: 'GET' | 'HEAD' | 'POST' | 'PUT' | 'DELETE' | 'PATCH';
  url: string;
  /** Names the request in the log, where many questions go to one address. */
  label?: string;
  headers?: Record<string, string>;
  /** Changes nothing; by itself only what is got counts as a reading. */
  isReading?: boolean;
  /** Sent as JSON; a file is sent as it is. */
  body?: unknown;
  /** Milliseconds; without it the request waits as long as it takes. */
  timeout?: number;
  /** `text` may be a page for people to read, `raw` is a text of another kind, such as a file. */
  answer?: 'json' | 'raw' | 'text' | 'bytes';
  /** The answer is written back whole, so it keeps what screens have no use for. */
  isWrittenBack?: boolean;
  /** The browser keeps nothing of the answer: it outlives the session. */
  isSecret?: boolean;
  /** Without the session's headers: sign-in itself, and requests outside the session. */
  isAnonymous?: boolean;
  /** When it ends, the request is given up and its answer reaches nobody. Only for reads. */
  lifetime?: AbortSignal | undefined;
}

export interface ApiAnswer<T = unknown> {
  status: number;
  headers: Headers;
  data: T;
}

/** Whose headers a client sends, and how it gets new ones when the service refuses them. */
export interface ApiSession {
  /** Nothing to renew while nobody is signed in. */
  isActive(): boolean;
  token(): string | null;
  alias(): string | null;
  /** All who ask while a renewal is under way wait for that one. */
  renew(): Promise<unknown>;
}

/** What the application's three clients do differently. */
export interface ClientRules {
  session: ApiSession;
  sendsMinorVersion?: boolean;
  repeatsUnanswered?: boolean;
  onForbidden?: (failure: ApiFailure) => void;
}

export async function send<T>(request: ApiRequest, rules: ClientRules): Promise<ApiAnswer<T>> {
  const sentAt = Date.now();
  const token = rules.session.token();
  try {
    return await exchange<T>(request, rules);
  } catch (error) {
    if (!isFailure(error)) throw error;
    const isWorthRepeating =
      error.status === NO_ANSWER
        ? rules.repeatsUnanswered && Date.now() - sentAt < QUICK && takeQuickRepeat(request.url)
        : error.status === 401 && (await renewSession(request, rules, token));
    if (isWorthRepeating) return send(request, rules);
    // Renewing the session takes a while: nobody may be waiting any more.
    request.lifetime?.throwIfAborted();
    if (error.status === 403 && rules.session.isActive()) rules.onForbidden?.(error);
    throw error;
  } finally {
    liveChanged();
  }
}

/** True when the request may be sent again with a new token. */
async function renewSession(
  { url, isAnonymous }: ApiRequest,
  { session }: ClientRules,
  refusedToken: string | null,
): Promise<boolean> {
  if (isAnonymous || !session.isActive() || destinationOf(url) !== 'cell') return false;
  // Another request's renewal may have ended while this answer was on its way.
  if (session.token() === refusedToken) {
    if (!mayRenew(url)) return false;
    try {
      await session.renew();
    } catch {
      return false;
    }
    takeRenewal(url);
  }
  await new Promise((resolve) => setTimeout(resolve, PAUSE_BEFORE_REPEAT));
  return true;
}

async function exchange<T>(request: ApiRequest, rules: ClientRules): Promise<ApiAnswer<T>> {
  const { method, url, label, body, timeout, lifetime } = request;
  const { isReading = method === 'GET' || method === 'HEAD' } = request;
  const limits = [lifetime, timeout ? AbortSignal.timeout(timeout) : undefined];
  // Ahead of the attempt: a body that can't be written is a mistake of ours, not a missing answer.
  const message = {
    method,
    headers: headersFor(request, rules),
    body: body === undefined ? null : body instanceof Blob ? body : JSON.stringify(body),
    // What is read may be changed and written back: an old copy would undo what others have saved since.
    cache: request.isSecret ? ('no-store' as const) : ('no-cache' as const),
    signal: AbortSignal.any(limits.filter((limit) => limit !== undefined)),
  };
  const destination = destinationOf(url);
  const isForCell = destination === 'cell';
  const sentAt = Date.now();
  let answer: Response;
  let received: string | ArrayBuffer;
  try {
    answer = await fetch(url, message);
    received = await (answer.ok && request.answer === 'bytes'
      ? answer.arrayBuffer()
      : answer.text());
  } catch {
    lifetime?.throwIfAborted();
    if (isForCell) noteReach(false);
    throw new ApiFailure(method, url, NO_ANSWER, undefined, label, {
      waited: Date.now() - sentAt,
      isReading,
    });
  }
  // What was read may come from a cache on the way, with the time of then.
  if (destination !== 'foreign' && method !== 'GET') noteServiceTime(answer.headers.get('Date'));
  const isSwallowed = answer.ok && isPageInstead(received, request);
  if (isForCell) noteReach(!isSwallowed && !GATEWAY_FAILURES.includes(answer.status));
  lifetime?.throwIfAborted();
  if (!answer.ok || isSwallowed) {
    const reason = isSwallowed ? { error: { code: PAGE_INSTEAD } } : parse(received, request);
    throw new ApiFailure(method, url, answer.status, reason, label, { isReading });
  }
  const data = (request.answer ?? 'json') === 'json' ? parse(received, request) : received;
  return { status: answer.status, headers: answer.headers, data: data as T };
}

/**
 * A proxy or a hotel's Wi-Fi puts a page of its own in the place of an answer and says that all is well.
 * Pages are only asked for as a text to read, such as an agreement.
 */
function isPageInstead(
  received: string | ArrayBuffer,
  { method, answer = 'json' }: ApiRequest,
): boolean {
  if (method === 'GET' && answer === 'text') return false;
  const start = received.slice(0, 1000);
  const text = typeof start === 'string' ? start : new TextDecoder().decode(start);
  // A change is answered with a record also where only its headers are read.
  const isRecord = answer === 'json' || (answer === 'raw' && method !== 'GET');
  return (isRecord ? MARKS : PAGE).test(text);
}

function headersFor(request: ApiRequest, rules: ClientRules): Headers {
  const headers = new Headers(request.headers);
  const destination = destinationOf(request.url);
  const { session } = rules;
  if (request.body !== undefined) {
    headers.set(
      'Content-Type',
      request.body instanceof Blob ? request.body.type : 'application/json',
    );
  }
  if (destination === 'foreign') {
    headers.delete('Authorization');
    return headers;
  }
  if (rules.sendsMinorVersion) headers.set('X-API-Minor-Version', MINOR_VERSION);
  if (request.isAnonymous) return headers;
  const token = session.token();
  const alias = session.alias();
  if (token && destination === 'cell') headers.set('X-Session-Token', token);
  if (alias) headers.set('X-Alias', alias);
  return headers;
}

function parse(
  received: string | ArrayBuffer,
  { method, url, label, isWrittenBack }: ApiRequest,
): unknown {
  if (typeof received !== 'string') return received;
  try {
    const data: unknown = JSON.parse(received);
    if (isWrittenBack) return data;
    return withoutEmptyPlaces(data, received, (count) =>
      logFailure(`${label ?? `${method} ${safePath(url)}`} goes without broken records:`, count),
    );
  } catch {
    return received;
  }
}
