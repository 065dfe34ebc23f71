import type { Action, PayloadAction } from '@reduxjs/toolkit';

/** What the store is told. The toolkit has the same, and would come along whole with the first script. */
export function createAction<Payload = void>(type: string) {
  return Object.assign((payload: Payload): PayloadAction<Payload> => ({ type, payload }), {
    type,
    match: (action: Action): action is PayloadAction<Payload> => action.type === type,
  });
}
