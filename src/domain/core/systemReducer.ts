import { agentsActions } from '../sites/agentsSlice';
import type { RootReducer, RootState } from './store';

declare module './store' {
  interface RootState {
    system: SystemState;
  }
}

interface SystemState {
  /** When a load of all sites last brought something new; lists that the service sorts ask again. */
  latestUserAgentsPollingTimestamp: string | null;
}

export const systemReducer: RootReducer<SystemState> = (
  state = { latestUserAgentsPollingTimestamp: null },
  action,
) =>
  agentsActions.takenIn.match(action) && action.payload.isComplete
    ? { latestUserAgentsPollingTimestamp: new Date().toISOString() }
    : state;

export const selectLatestUserAgentsPollingTimestamp = ({ system }: RootState): string | null =>
  system.latestUserAgentsPollingTimestamp;
