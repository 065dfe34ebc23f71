/*
 * Keeps the plain fields of the signed-in user in the store. Login, update and alert actions are
 * merged over the fields already there, and a sign-out replaces them by null.
 */
import type { User } from '@/domain/people/User';
import { createAction } from '../core/createAction';
import type { RootReducer } from '../core/store';

declare module '../core/store' {
  interface RootState {
    user: UserState;
  }
}

/** What the store keeps of a user: values, no live objects. */
export type UserFields = ReturnType<typeof fieldsOf>;
/**
 * Rest properties take own fields only, so methods of the class stay behind, along with the two
 * that are named.
 */
const fieldsOf = ({ impersonatedBy, event_profiles, ...fields }: User) => fields;

/** The fields of the signed-in user; null after a sign-out. */
interface UserState {
  current: Partial<UserFields> | null;
}

export const UserLoginAction = createAction<User>('USER_LOGIN');
export const UserLogoutAction = createAction('USER_LOGOUT');
export const UserUpdateAction = createAction<Partial<UserFields>>('USER_UPDATE');
export const UserAlertsStatusUpdatedAction = createAction<{ level: 'ALL' | 'NONE' }>(
  'USER_ALERT_STATUS_UPDATED',
);

export const userReducer: RootReducer<UserState> = (state = { current: {} }, action) => {
  // Spreading null adds nothing, so this works after a sign-out too: null changed by {
  // alert_level: 'ALL' } gives { alert_level: 'ALL' }.
  const changedBy = (changes: Partial<UserFields>) => ({
    current: { ...state.current, ...changes },
  });
  if (UserLogoutAction.match(action)) return { current: null };
  if (UserAlertsStatusUpdatedAction.match(action)) {
    return changedBy({ alert_level: action.payload.level });
  }
  if (UserLoginAction.match(action)) return changedBy(fieldsOf(action.payload));
  if (UserUpdateAction.match(action)) return changedBy(action.payload);
  return state;
};
