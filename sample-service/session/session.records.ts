export interface AuthKey {
  id: number;
  user_id: number;
  key: string;
  type: string;
  device_name: string;
  creation_time: string;
  isRevoked: boolean;
}

export interface Session {
  user_id: number;
  /** Milliseconds since the epoch. */
  expires: number;
}

declare module '../core/records' {
  interface Records {
    /** By id. */
    keys: Map<number, AuthKey>;
    /** By session token. */
    sessions: Map<string, Session>;
    /** Seconds that a new session token is good for. */
    tokenLifetime: number;
    /** What the code generator of every sample person shows. */
    oneTimeCode: string;
  }
}

export const records = {
  keys: () => new Map<number, AuthKey>(),
  sessions: () => new Map<string, Session>(),
  tokenLifetime: () => 3600,
  oneTimeCode: () => '123456',
};
