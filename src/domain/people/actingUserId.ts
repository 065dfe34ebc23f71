import type { User } from '@/domain/people/User';
import type { RootState } from '../core/store';

/**
 * The user id in API paths, everywhere: a deputy works on its partner's resources, except on sites
 * that were shared with the deputy personally.
 */
export function actingUserId(
  state: RootState,
  { id, type, partner_id }: Partial<Pick<User, 'id' | 'type' | 'partner_id'>>,
  siteId?: number | null,
): number | undefined {
  const accountId = type === 'DEPUTY' ? (partner_id ?? undefined) : id;
  if (!siteId) return accountId;
  // While somebody signs in, the tables are not there yet.
  const site = state.agents?.entities[siteId];
  if (site) {
    const { status, targetUserId } = site.accessRight ?? {};
    return status === 'GRANTED' && targetUserId === id ? id : accountId;
  }
  const request = state.orm?.CollaborationRequest.entities[siteId];
  return request?.accessRight?.target_user_id === id ? id : accountId;
}
