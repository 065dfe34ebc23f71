import { ownUser } from '@/api/actingUser';
import { createdName } from '@/api/created';
import { type Action, tvxResource } from '@/api/tvxResource';
import { inject } from '@/platform/injector';

/** The key itself is told once, behind the id in the address of the new resource. */
const create: Action = {
  method: 'POST',
  transform(body: string, headers: Headers): CreatedKey | string {
    const [id = '', query = ''] = createdName(headers)?.split('?') ?? [];
    if (!id) return body;
    return { id: Number.parseInt(id, 10), key: query.split('=')[1] ?? '' };
  },
};

const base = () => inject('configService').getKeyApiUrl();
const keys = tvxResource('user/:user_id/api-key', { base, defaults: ownUser, actions: { create } });
const key = tvxResource('user/:user_id/api-key/:api_key_id', { base, defaults: ownUser });
const usage = tvxResource('user/:user_id/public-api/usage', { defaults: ownUser });

export interface ApiKey {
  id: number;
  name: string;
  /** What its programs may do, such as "read". */
  scope: string[];
}

interface CreatedKey {
  id: number;
  key: string;
}

/** Keys for programs that read the account's data. */
export const apiKeyHandler = {
  getAPIKeys: (lifetime?: AbortSignal) => keys.query<ApiKey[]>({}, undefined, lifetime),
  createAPIKey: (name: string, scope?: string) =>
    keys.create<CreatedKey>({}, { name, ...(scope && { scope: [scope] }) }),
  /** Whether a key could be created; none is. */
  testCreationApiKey: () => keys.create<object>({ 'check-only': 1 }, {}),
  deleteAPIKey: (api_key_id: number) => key.delete({ api_key_id }),
};

export const publicApiHandler = { getAPIKeyUsage: () => usage.get<object>() };
