import type { RootState } from '../core/store';
import { actingUserId } from './actingUserId';
import type { UserRow } from './userRow';

export const selectCurrentUserId = (state: RootState): number | undefined => state.user.current?.id;

export const selectCurrentUser = (state: RootState): UserRow | null =>
  state.orm.User.entities[selectCurrentUserId(state) ?? 0] ?? null;

/** The user id in API paths; those about one site name it, because it may be shared personally. */
export const selectCurrentPartnerUserId = (
  state: RootState,
  siteId?: number | null,
): number | undefined => actingUserId(state, state.user.current ?? {}, siteId);

/** The address that request functions put in front of `user/`. */
export const selectCurrentPartnerUserEndPoint = (state: RootState): string | undefined =>
  selectCurrentUser(state)?.cellUrl;

const NO_FEATURES: UserRow['features'] = {};
export const selectCurrentUserFeatures = (state: RootState): UserRow['features'] =>
  selectCurrentUser(state)?.features ?? NO_FEATURES;

export const selectHasCurrentUserFeature = (
  state: RootState,
  name: keyof UserRow['features'],
): boolean => Boolean(selectCurrentUserFeatures(state)[name]);

export const selectCurrentUserShouldSeeInstallAgentModal = (state: RootState) =>
  selectCurrentUser(state)?.shouldSeeInstallAgentModal;

export const selectCurrentUseInstallAgentModalIsOpen = (state: RootState) =>
  selectCurrentUser(state)?.installAgentModalIsOpen;
