import type { SampleService } from '../service';

interface Question {
  method?: string;
  body?: unknown;
  headers?: Record<string, string>;
}

const ORIGIN = 'http://sample.test';

/** For tests of the service: one request, and its answer read as JSON. */
export async function ask(service: SampleService, path: string, question: Question = {}) {
  const { method = question.body === undefined ? 'GET' : 'POST', headers } = question;
  const body = question.body === undefined ? null : JSON.stringify(question.body);
  const answer = await service.fetch(new Request(ORIGIN + path, { method, headers, body }));
  const text = await answer.text();
  return { status: answer.status, headers: answer.headers, body: text ? JSON.parse(text) : null };
}

/** Signs in and gives a function whose paths begin after the user's own, such as `/profile`. */
export async function askAs(service: SampleService, name: string, otp?: string) {
  const username = `${name}@sample.test`;
  const headers = { Authorization: `Basic ${btoa(`${username}:sample`)}` };
  const lookup = await ask(service, `/portal-api/v1/user/${username}`);
  const path = new URL(lookup.body.location).pathname;
  const inApi = (api: string) => path.replace('user-api', api);

  const key = await ask(service, `${inApi('key-api')}/key`, { headers, body: { otp } });
  const token = await ask(service, `${inApi('token-api')}/token`, {
    method: 'POST',
    headers: { 'X-Auth-Key': key.body },
  });
  const session = { 'X-Session-Token': token.body.token };
  return (rest: string, question?: Question) =>
    ask(service, path + rest, { headers: session, ...question });
}
