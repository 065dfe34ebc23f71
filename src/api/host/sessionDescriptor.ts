import { SIGN_IN_TIMEOUT } from '../transport';

/** The session as it is handed to separately loaded modules. */
export interface SessionDescriptor {
  authKey: string;
  userId: string;
  /** The user in API paths: a deputy's partner, else the user itself. */
  requestId: string;
  /** Scheme and host of the user's cell, without a slash at the end. */
  cellApiEndpoint: string;
  wssApiEndpoint: string;
  authKeyId?: string | null;
  impersonatedUserId?: string | null;
}

interface SessionToken {
  token?: string;
  expiration?: number;
}

export const AuthService = {
  createDescriptor(source: SessionDescriptor): SessionDescriptor {
    const {
      authKey,
      userId,
      requestId,
      cellApiEndpoint,
      wssApiEndpoint,
      authKeyId,
      impersonatedUserId,
    } = source;
    return {
      authKey,
      userId,
      requestId,
      cellApiEndpoint,
      wssApiEndpoint,
      authKeyId,
      impersonatedUserId,
    };
  },

  /** Resolves with the answer's body whatever its status: a refusal carries no token. */
  async fetchSessionToken({
    authKey,
    userId,
    cellApiEndpoint,
  }: Pick<SessionDescriptor, 'authKey' | 'userId' | 'cellApiEndpoint'>): Promise<SessionToken> {
    const answer = await fetch(
      `${cellApiEndpoint}/token-api/v1/user/${encodeURIComponent(userId)}/token`,
      {
        method: 'POST',
        headers: { 'X-Auth-Key': authKey },
        signal: AbortSignal.timeout(SIGN_IN_TIMEOUT),
      },
    );
    // What stands between here and the service may refuse without a word.
    return answer.json().catch(() => ({}));
  },
};
