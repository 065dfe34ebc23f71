import type { World } from '../core/records';
import type { AuthKey } from './session.records';

type NewKey = Pick<AuthKey, 'user_id' | 'type' | 'device_name'>;

export function createKey(world: World, key: NewKey): AuthKey {
  return storeKey(world, Math.max(0, ...world.records.keys.keys()) + 1, key);
}

/**
 * A key says whose it is and proves itself, so a browser that was signed in before the service
 * was started anew stays signed in.
 */
export function findKey(world: World, text: string): AuthKey | undefined {
  const [id = 0, user_id = 0] = text.split('-', 2).map(Number);
  if (text !== keyText(world, id, user_id)) return;
  const key =
    world.records.keys.get(id) ??
    storeKey(world, id, { user_id, type: 'PERSISTENT', device_name: 'An earlier browser' });
  return key.user_id === user_id && !key.isRevoked ? key : undefined;
}

function storeKey(world: World, id: number, key: NewKey): AuthKey {
  const stored = {
    ...key,
    id,
    key: keyText(world, id, key.user_id),
    creation_time: new Date(world.now()).toISOString(),
    isRevoked: false,
  };
  world.records.keys.set(id, stored);
  return stored;
}

const keyText = (world: World, id: number, userId: number) =>
  `${id}-${userId}-${world.random(`key ${id} of ${userId}`).text(24)}`;
