import type { createAction } from '../createAction';
import type { RootReducer, RootState } from '../store';

/** What a screen offers, decided once. Before that nothing is offered: every flag is absent. */
export interface Presentation<Items> {
  items: Partial<Items>;
}

/** Decides everything anew on its one action, so that nothing of a former site or device survives. */
export function presentationReducer<Payload, State extends object>(
  trigger: ReturnType<typeof createAction<Payload>>,
  undecided: State,
  decide: (payload: Payload, rootState: RootState) => State,
): RootReducer<State> {
  return (state = undecided, action, rootState) =>
    trigger.match(action) ? decide(action.payload, rootState) : state;
}
