/*
 * Lets tests talk to the service by calling its fetch directly, without a network. Signing in
 * takes three steps that build on each other: the lookup gives the user's id, password and
 * one-time code give a key, and the key gives the session token sent with later requests.
 */
import type { SampleService } from '../service';

interface Question {
  method?: string;
  body?: unknown;
  headers?: Record<string, string>;
}

const ORIGIN = 'http://sample.test';

/** For tests of the service: one request, and its answer read as JSON. */
export async function ask(service: SampleService, path: string, question: Question = {}) {
  // A question with a body becomes a POST unless it names its method.
  const { method = question.body === undefined ? 'GET' : 'POST', headers } = question;
  const body = question.body === undefined ? null : JSON.stringify(question.body);
  const answer = await service.fetch(new Request(ORIGIN + path, { method, headers, body }));
  const text = await answer.text();
  return { status: answer.status, headers: answer.headers, body: text ? JSON.parse(text) : null };
}

/** Signs in and gives a function whose paths go on after `/user-api/v1/user/`. */
export async function askAs(service: SampleService, name: string) {
  const username = `${name}@sample.test`;
  const headers = { Authorization: `Basic ${btoa(`${username}:sample`)}` };
  const { body: lookup } = await ask(service, `/portal-api/v1/user/${username}`);
  const id = lookup.location.split('/').at(-1);

  const otp = service.records.oneTimeCode;
  const key = await ask(service, `/key-api/v1/user/${id}/key`, { headers, body: { otp } });
  const { body: session } = await ask(service, `/token-api/v1/user/${id}/token`, {
    method: 'POST',
    headers: { 'X-Auth-Key': key.body },
  });
  // Headers in a question replace the session token instead of joining it.
  return (path: string, question?: Question) =>
    ask(service, `/user-api/v1/user/${path}`, {
      headers: { 'X-Session-Token': session.token },
      ...question,
    });
}
