/*
 * Builds the resources that live under a user and a site, and the read settings they share. A path
 * such as /link is appended to user/:user_id/agent/:agent_id; the caller passes agent_id, and
 * actingUser supplies the defaults.
 */
import { actingUser } from '@/api/actingUser';
import type { AnyKinds } from '@/api/soundFields';
import { type Action, tvxResource } from '@/api/tvxResource';

/** A resource of one site: without the site's id nothing is sent. */
export const siteResource = <Custom extends string = never>(
  path: string,
  actions?: Partial<Record<Custom, Action>>,
) =>
  tvxResource(`user/:user_id/agent/:agent_id${path}`, {
    defaults: actingUser,
    ...(actions && { actions }),
  });

export const quickGet: { get: Action } = { get: { method: 'GET', timeout: 15_000 } };
export const quickListOf = (
  needs: readonly string[] = [],
  kinds: AnyKinds = {},
): { query: Action } => ({
  query: { method: 'GET', isList: true, timeout: 15_000, needs, kinds },
});
/**
 * For lists that name no needed fields.
 */
export const quickList = quickListOf();
