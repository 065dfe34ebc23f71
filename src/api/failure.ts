import { translate } from '@/kit/kit.texts';
import { hasText, type TextKey } from '@/platform/texts';
import { ChangedMeanwhile, DeletedMeanwhile } from './meanwhile';

/** What the service says about a refused request. */
interface ServiceError {
  code?: string;
  description?: string;
}

/** What another service has said that ours had asked: its status, or its words. */
interface OutsideError {
  error?: number | { code?: number; description?: string };
}

/** No answer came: no network, no service, or a time-out. */
export const NO_ANSWER = -1;
/** Not the service has answered, but a page on the way there. For people that is no answer either. */
export const PAGE_INSTEAD = 'NO_ANSWER';

/**
 * A request that failed. It names the method and the path, never the headers, the query or the
 * body that were sent: those carry tokens and passwords, and failures end up in logs.
 */
export class ApiFailure extends Error {
  override readonly name = 'ApiFailure';
  readonly status: number;
  readonly code: string | undefined;
  readonly description: string | undefined;
  /** The status that another service has answered with, which ours had asked. */
  readonly outsideStatus: number | undefined;
  /** For how long an answer was waited for that never came, in milliseconds. */
  readonly waited: number;
  /** Nothing was to be changed by it. */
  readonly isReading: boolean;
  readonly #data: unknown;

  constructor(
    method: string,
    url: string,
    status: number,
    data?: unknown,
    label?: string,
    { waited = 0, isReading = false } = {},
  ) {
    const { code, description, outsideStatus } = serviceError(data);
    const request = `${label ? `${label}, ` : ''}${method} ${safePath(url)}`;
    super(
      [`${request} failed with ${status}`, code, description, queryError(data)]
        .filter(Boolean)
        .join(': '),
    );
    this.status = status;
    this.code = code;
    this.description = description;
    this.outsideStatus = outsideStatus;
    this.waited = waited;
    this.isReading = isReading;
    this.#data = data;
  }

  /** The body of the answer, for callers that know more than codes. */
  get data(): unknown {
    return this.#data;
  }

  /** Callers of the promise-based clients look for the answer here. */
  get response(): { status: number; data: unknown } {
    return { status: this.status, data: this.#data };
  }
}

function serviceError(data: unknown): ServiceError & { outsideStatus?: number | undefined } {
  const error = (data as { error?: object | string } | undefined)?.error;
  if (typeof error === 'string') return { code: error };
  const { code, description } = (error ?? {}) as { code?: string; description?: unknown };
  const { error: outside } = (description ?? {}) as OutsideError;
  const said = typeof outside === 'object' ? outside?.description : description;
  return {
    ...(code !== undefined && { code }),
    ...(typeof said === 'string' && { description: said }),
    outsideStatus: typeof outside === 'object' ? outside?.code : outside,
  };
}

/** What is wrong with a query is said in words for developers: only for the log. */
const queryError = (data: unknown): string | undefined =>
  (data as { errors?: { message?: string }[] } | undefined)?.errors?.[0]?.message;

/** Single-sign-on tokens and reset codes travel as path segments: anything long is one of them. */
export function safePath(url: string): string {
  const { pathname } = new URL(url, location.href);
  return pathname.replace(/[^/]{25,}/g, '…');
}

export function isFailure(error: unknown, status?: number): error is ApiFailure {
  return error instanceof ApiFailure && (status === undefined || error.status === status);
}

/** No answer, or an error inside the service: the request itself was right. */
export const isSilence = (error: unknown): boolean =>
  isFailure(error) &&
  (error.status === NO_ANSWER || error.status >= 500 || error.code === PAGE_INSTEAD);

/** What fails sooner never reached the service. */
const AT_ONCE = 1000;

/** No answer came in time to what was to change something: it may have been done all the same. */
export function isLateAnswer(error: unknown): boolean {
  if (!isFailure(error) || error.isReading) return false;
  if (error.status === NO_ANSWER) return error.waited >= AT_ONCE;
  return error.status === 504 && !ownText(error) && !wordsOf(error);
}

/** True for work that was given up because nobody waits for it any more. */
export function isGivenUp(error: unknown): boolean {
  return error instanceof DOMException && error.name === 'AbortError';
}

/**
 * The one place that turns an error into words for a person: our own for its code, else those of the
 * service.
 */
export function failureText(error: unknown, fallback: TextKey = 'SOMETHING_WENT_WRONG'): string {
  if (error instanceof DeletedMeanwhile) return translate('KIT.DELETED_MEANWHILE');
  if (error instanceof ChangedMeanwhile) return translate(error.text);
  if (!isFailure(error)) return translate(fallback);
  const general = OUTSIDE[error.outsideStatus ?? 0] ?? OWN[error.status] ?? fallback;
  return ownText(error) ?? (wordsOf(error) || translate(general));
}

/** The same for what was to be changed: trying again is bad advice where it may be done already. */
export const refusalText = (error: unknown): string =>
  isLateAnswer(error) ? translate('KIT.MAY_BE_DONE') : failureText(error);

function ownText({ status, code }: ApiFailure): string | undefined {
  const key = `ERROR_CODES.${status === NO_ANSWER ? 'NO_ANSWER' : code}`;
  return hasText(key) ? translate(key) : undefined;
}

/** A code in place of words is for programs. */
const wordsOf = ({ description = '' }: ApiFailure): string =>
  /^[A-Z]+_[A-Z_]+$/.test(description) ? '' : description;

/** Trying again would not help here, which the general text advises. */
const OWN: Record<number, TextKey> = { 403: 'FORBIDDEN' };

const OUTSIDE: Record<number, TextKey> = {
  400: 'INVALID_CONFIGURATION',
  401: 'INVALID_API_AUTHENTICATION',
  403: 'INVALID_API_AUTHENTICATION',
};

/** What analytics may learn of a failure: nothing that was sent. */
export function failureFacts(error: unknown): Record<string, unknown> {
  if (!isFailure(error)) return { description: error instanceof Error ? error.message : error };
  const { status, code, description } = error;
  return { status, code, description };
}

/** The one way into the log: status, code and description, nothing that was sent. */
export function logFailure(what: string, error: unknown): void {
  if (isGivenUp(error)) return;
  console.error(what, error instanceof Error ? error.message : error);
}
