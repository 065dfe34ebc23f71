import { LazyMap } from '../core/LazyMap';

/** Lets a program read the account's data. */
interface ApiKey {
  id: number;
  name: string;
  scope: string[];
}

declare module '../core/records' {
  interface Records {
    /** By account, then by id. */
    apiKeys: LazyMap<number, Map<number, ApiKey>>;
  }
}

export const records = { apiKeys: () => new LazyMap(() => new Map<number, ApiKey>()) };
