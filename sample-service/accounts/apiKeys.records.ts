import { ofOwner } from '../core/ofOwner';
import type { World } from '../core/records';

/** Lets a program read the account's data. */
interface ApiKey {
  id: number;
  name: string;
  scope: string[];
}

declare module '../core/records' {
  interface Records {
    /** By account, then by id. */
    apiKeys: ReturnType<typeof ofOwner<ApiKey>>;
  }
}

const KEYS: ApiKey[] = [
  { id: 1, name: 'Reports', scope: ['read'] },
  { id: 2, name: 'Ticket system', scope: ['read', 'write'] },
  { id: 3, name: 'Wall <b>display</b>', scope: ['read'] },
];

export const records = { apiKeys: (world: World) => ofOwner(world, KEYS) };
