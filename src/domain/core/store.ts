import { type Action, applyMiddleware, legacy_createStore } from 'redux';
import { type ThunkAction, thunk } from 'redux-thunk';

/**
 * The store's keys. Whoever owns a reducer adds its key:
 *
 *   declare module '@/domain/core/store' {
 *     interface RootState { drivers: DriversState }
 *   }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface RootState {}

/** A reducer also gets the whole state: what a user may see depends on the user's rules. */
export type RootReducer<State> = (
  state: State | undefined,
  action: Action,
  rootState: RootState,
) => State;
type RootReducers = { [Key in keyof RootState]?: RootReducer<RootState[Key]> };
export type AppThunk<Result = void> = ThunkAction<Result, RootState, unknown, Action>;

declare module '@/platform/serviceManifest' {
  interface ServiceManifest {
    reducers?: RootReducers;
  }
}

const reducers = new Map<string, RootReducer<unknown>>();

function reduceRoot(current: RootState | undefined, action: Action): RootState {
  // Signing out starts every key anew, whoever owns it.
  const given = (action.type === 'USER_LOGOUT' ? {} : { ...current }) as RootState;
  const state: Record<string, unknown> = { ...given };
  let isChanged = action.type === 'USER_LOGOUT';
  for (const [key, reduce] of reducers) {
    const next = reduce(state[key], action, given);
    isChanged ||= next !== state[key];
    state[key] = next;
  }
  return isChanged || !current ? (state as unknown as RootState) : current;
}

declare global {
  /** Set by the browser extension that shows what is in the store. */
  var __REDUX_DEVTOOLS_EXTENSION_COMPOSE__:
    | (<Enhancer>(enhancer: Enhancer) => Enhancer)
    | undefined;
}

const middleware = applyMiddleware(thunk);

/** Made without the toolkit, which comes with the reducers: the sign-in screen does without both. */
export const store = legacy_createStore(
  reduceRoot,
  globalThis.__REDUX_DEVTOOLS_EXTENSION_COMPOSE__?.(middleware) ?? middleware,
);

export function addReducers(added: RootReducers): void {
  for (const [key, reduce] of Object.entries(added)) {
    reducers.set(key, reduce as RootReducer<unknown>);
  }
  store.dispatch({ type: 'REDUCERS_ADDED' });
}
