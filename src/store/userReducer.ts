/*
 * Keeps what is known of the signed-in user and answers whose id is meant. Login, update and alert
 * status each merge their fields into the current ones, and a logout replaces them by null. The
 * selectors therefore have to cope with both an empty object and null.
 */
import { createAction } from '@reduxjs/toolkit';
import type { UserRecord } from '@/api/userRecord';
import type { User } from '@/entities/User';
import type { RootReducer, RootState } from './store';

/**
 * Adds the user slice to RootState from here, so that the store's own module need not list it.
 */
declare module './store' {
  interface RootState {
    user: UserState;
  }
}

/** The fields of the signed-in user; null after a sign-out. */
export interface UserState {
  /**
   * Partial, because it starts as an empty object before any login.
   */
  current: Partial<UserRecord & { alert_level: string }> | null;
}

export const UserLoginAction = createAction<User>('USER_LOGIN');
export const UserLogoutAction = createAction('USER_LOGOUT');
export const UserUpdateAction = createAction<Partial<UserRecord>>('USER_UPDATE');
export const UserAlertsStatusUpdatedAction = createAction<{ level: string }>(
  'USER_ALERT_STATUS_UPDATED',
);

export const userReducer: RootReducer<UserState> = (state = { current: {} }, action) => {
  if (UserLogoutAction.match(action)) return { current: null };
  if (UserAlertsStatusUpdatedAction.match(action)) {
    // The payload calls it level, the state alert_level. Spreading null adds nothing, so this
    // works after a logout too.
    return { current: { ...state.current, alert_level: action.payload.level } };
  }
  if (UserLoginAction.match(action) || UserUpdateAction.match(action)) {
    // Fields that the payload doesn't name stay as they were.
    return { current: { ...state.current, ...action.payload } };
  }
  return state;
};

export const selectCurrentUserId = (state: RootState) => state.user.current?.id;

/** The user id in API paths: a deputy works on its partner's resources. */
export function selectCurrentPartnerUserId(state: RootState): number | undefined {
  const { id, type, partner_id } = state.user.current ?? {};
  // A deputy with id 7 and partner_id 3 yields 3. Without a partner it yields undefined, not its
  // own id; a null partner_id becomes undefined as well.
  return type === 'DEPUTY' ? (partner_id ?? undefined) : id;
}
