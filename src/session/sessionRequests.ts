/*
 * Sends the requests that open, renew and remove a session. The steps build on each other:
 * createKey needs the id of the user whose password was checked, and createToken needs the key
 * that createKey has returned. The requests that open a session go through signInRequest, which
 * gives back a value that its take has accepted or throws an ApiFailure. Deleting and listing keys
 * go straight to sendForHandler.
 */
import { buildAddress } from '@/api/address';
import { basicAuthorization } from '@/api/basicAuthorization';
import { createdName } from '@/api/created';
import { ApiFailure } from '@/api/failure';
import { sendForHandler } from '@/api/sessionClient';
import { type ApiAnswer, type ApiRequest, SIGN_IN_TIMEOUT } from '@/api/transport';
import { inject } from '@/platform/injector';

type KeyType = 'PERSISTENT' | 'VOLATILE';

export interface Authentication {
  user_id: number;
  auth_type: string;
  required_authentication_type?: string;
}

interface PivotLookup {
  location?: string;
  wss_endpoint: string;
}

interface SessionToken {
  token: string;
  /** Seconds. */
  expiration: number;
}

/**
 * Looked up at each call and not when the module loads, so an address that was set in between is
 * the one in use.
 */
const config = () => inject('configService');

/**
 * A request that opens a session carries none of its headers. `take` finds nothing in an answer that is
 * no answer of the service: a hotel or a gateway may put a page of its own in the place of one.
 */
async function signInRequest<Body, Result>(
  request: ApiRequest,
  take: (answer: ApiAnswer<Body>) => Result | undefined,
): Promise<Result> {
  // The two settings stand after the spread, so a request cannot override them.
  const answer = await sendForHandler<Body>({
    ...request,
    isAnonymous: true,
    timeout: SIGN_IN_TIMEOUT,
  });
  const result = take(answer);
  // Only undefined means that the answer was refused; a take that returned null would pass it on
  // as a result.
  if (result !== undefined) return result;
  const description = 'The answer is not what was asked for';
  // The status is the one that came with the answer, so this failure can carry a 200 when a
  // strange page was sent with it.
  throw new ApiFailure(request.method, request.url, answer.status, { error: { description } });
}

/** The sign-in protocol, one function per request. */
export const sessionRequests = {
  findCell(username: string) {
    const url = buildAddress(`${config().getPivotUrl()}user/:username`, { username });
    return signInRequest({ method: 'GET', url }, ({ data, headers }: ApiAnswer<PivotLookup>) => {
      // The header steps in only when the body has no location. An empty one in the body is kept
      // by ?? and then fails the check below.
      const location = data.location ?? headers.get('Location');
      return location ? { ...data, location } : undefined;
    });
  },

  checkCredentials(username: string, password: string, captcha?: string) {
    const url = `${config().getUrl()}user/:username/authentication`;
    return signInRequest(
      {
        method: 'GET',
        url: buildAddress(url, { username, captcha }),
        headers: basicAuthorization(username, password),
      },
      ({ data }: ApiAnswer<Authentication>) => (data.auth_type ? data : undefined),
    );
  },

  createKey(
    userId: number,
    username: string,
    password: string,
    body: { type: KeyType; device_name: string; otp?: string | undefined },
  ) {
    return signInRequest(
      {
        method: 'POST',
        url: buildAddress(`${config().getKeyApiUrl()}user/:userId/key`, { userId }),
        headers: basicAuthorization(username, password),
        body,
      },
      ({ data: key, headers }: ApiAnswer<string>) => {
        // Without a name in the headers parseInt gets an empty string and yields NaN, which the
        // next line refuses, as it does 0. A name of '42' gives 42.
        const keyId = Number.parseInt(createdName(headers) ?? '', 10);
        return key && keyId ? { key, keyId } : undefined;
      },
    );
  },

  // Both fields are checked by type, since fetchSession hands the expiration on to the timer of
  // the next renewal.
  createToken(userId: number, key: string) {
    return signInRequest(
      {
        method: 'POST',
        url: buildAddress(`${config().getTokenApiUrl()}user/:userId/token`, { userId }),
        headers: { 'X-Auth-Key': key },
      },
      ({ data }: ApiAnswer<SessionToken>) =>
        typeof data.token === 'string' && typeof data.expiration === 'number' ? data : undefined,
    );
  },

  // Sent without isAnonymous and with a time limit of its own. The answer is not checked.
  deleteKey(userId: number, keyId: number) {
    return sendForHandler({
      method: 'DELETE',
      url: buildAddress(`${config().getKeyApiUrl()}user/:userId/key/:keyId`, { userId, keyId }),
      timeout: 5000,
    });
  },

  async listKeys(userId: number) {
    const url = buildAddress(`${config().getKeyApiUrl()}user/:userId/key`, { userId });
    return (await sendForHandler<unknown[]>({ method: 'GET', url })).data;
  },
};
