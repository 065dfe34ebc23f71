import { buildAddress } from '@/api/address';
import { sendForHandler } from '@/api/sessionClient';
import type { ApiRequest } from '@/api/transport';
import { inject } from '@/platform/injector';

/** What a code generator is set up with. */
export interface OneTimeSecret {
  secret: string;
  /** Opens the generator on a phone; as a picture, another device can read it. */
  secretUrl: string;
}

const TIMEOUT = 10_000;

/** Before there is a session, a name and a password stand in its place. */
function send(
  method: ApiRequest['method'],
  userId: number,
  path: string,
  { basicAuth, body }: { basicAuth?: string | undefined; body?: object } = {},
) {
  const url = `${inject('configService').getUrl()}user/:userId/authentication/otp${path}`;
  return sendForHandler<unknown>({
    method,
    url: buildAddress(url, { userId }),
    body,
    timeout: TIMEOUT,
    ...(basicAuth && { headers: { Authorization: basicAuth }, isAnonymous: true }),
  });
}

/** The one-time codes of a user: setting them up, checking one, and doing without. */
export const twoFactorAuthService = {
  getValidOtp: async (userId: number) => (await send('GET', userId, '')).data,

  async createOtpSecret(userId: number, basicAuth?: string): Promise<OneTimeSecret> {
    const { headers } = await send('POST', userId, '/key', { basicAuth, body: {} });
    return {
      secret: headers.get('x-secret-key') ?? '',
      secretUrl: headers.get('x-secret-url') ?? '',
    };
  },

  checkOtpCode: (userId: number, otp: string, basicAuth?: string) =>
    send('PUT', userId, '/key', { basicAuth, body: { otp } }),

  deleteOtpKey: (userId: number) => send('DELETE', userId, '/key'),
};
