/*
 * Stands between a request and its normal answer and lets the first matching failure decide what
 * comes back. A match is counted first, then delayed, and then ends in a broken connection, a
 * lengthened list, an error status or the normal answer.
 */
import type { Failure } from './failures.records';
import { Refusal } from './refusal';

/** The answer that was ordered for this request, else the normal one. */
export async function failOnDemand(
  failures: Failure[],
  request: Request,
  answerNormally: () => Promise<Response>,
): Promise<Response> {
  const { pathname } = new URL(request.url);
  // The way to take a failure back stays open.
  if (pathname.startsWith('/sample/')) return answerNormally();
  // A body can be read only once, so a clone is read and the original is left for the normal
  // answer.
  const sent = failures.some(({ sends }) => sends) ? await request.clone().text() : '';
  const failure = failures.find(
    ({ path = '', method = request.method, sends = '' }) =>
      method.toUpperCase() === request.method && isPartOf(pathname, path) && sent.includes(sends),
  );
  if (!failure) return answerNormally();
  // With times at 2, the first match leaves 1 and the second reaches 0, which removes the failure
  // but still gets its answer.
  if (failure.times !== undefined && --failure.times <= 0) {
    failures.splice(failures.indexOf(failure), 1);
  }
  if (failure.delay) await pause(failure.delay, request.signal);
  if (failure.noAnswer) throw new TypeError('Failed to fetch');
  if (failure.adds) {
    const answer = await answerNormally();
    const list: unknown = await answer
      .clone()
      .json()
      .catch(() => undefined);
    return Array.isArray(list) ? Response.json([...failure.adds, ...list]) : answer;
  }
  if (!failure.status) return answerNormally();
  if (failure.body !== undefined) return Response.json(failure.body, { status: failure.status });
  return new Refusal(failure.status, 'SAMPLE_FAILURE', 'Ordered failure').toResponse();
}

function isPartOf(pathname: string, pattern: string): boolean {
  let from = 0;
  return pattern.split('*').every((text) => {
    const found = pathname.indexOf(text, from);
    from = found + text.length;
    return found >= 0;
  });
}

function pause(milliseconds: number, signal: AbortSignal): Promise<void> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(resolve, milliseconds);
    signal.addEventListener('abort', () => {
      clearTimeout(timer);
      reject(signal.reason);
    });
  });
}
