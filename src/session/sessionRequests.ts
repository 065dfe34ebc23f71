import { buildAddress } from '@/api/address';
import { createdName } from '@/api/created';
import { sendForHandler } from '@/api/sessionClient';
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

const config = () => inject('configService');

const authorization = (username: string, password: string) => ({
  Authorization: `Basic ${inject('tvxBase64').encode(`${username}:${password}`)}`,
});

/** The sign-in protocol, one function per request. What opens a session carries none of its headers. */
export const sessionRequests = {
  async findCell(username: string) {
    const url = buildAddress(`${config().getPivotUrl()}user/:username`, { username });
    const { data, headers } = await sendForHandler<PivotLookup>({
      method: 'GET',
      url,
      isAnonymous: true,
    });
    return { ...data, location: data.location ?? headers.get('Location') ?? '' };
  },

  async checkCredentials(username: string, password: string, captcha?: string) {
    const { data } = await sendForHandler<Authentication>({
      method: 'GET',
      url: buildAddress(`${config().getUrl()}user/:username/authentication`, { username, captcha }),
      headers: authorization(username, password),
      isAnonymous: true,
    });
    return data;
  },

  async createKey(
    userId: number,
    username: string,
    password: string,
    body: { type: KeyType; device_name: string; otp?: string | undefined },
  ) {
    const { data, headers } = await sendForHandler<string>({
      method: 'POST',
      url: buildAddress(`${config().getKeyApiUrl()}user/:userId/key`, { userId }),
      headers: authorization(username, password),
      body,
      isAnonymous: true,
    });
    return { key: data, keyId: Number.parseInt(createdName(headers) ?? '', 10) };
  },

  async createToken(userId: number, key: string) {
    const { data } = await sendForHandler<{ token: string; expiration: number }>({
      method: 'POST',
      url: buildAddress(`${config().getTokenApiUrl()}user/:userId/token`, { userId }),
      headers: { 'X-Auth-Key': key },
      isAnonymous: true,
    });
    return data;
  },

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
