import { Refusal } from '../core/refusal';
import type { Status } from './controllers.records';

/** Whoever asks for a connection gets it, unless the other side refuses the key or password. */
export function statusAfter(before: Status, isConfigured: boolean): Status {
  if (before === 'INCOMPLETE' && !isConfigured) {
    throw new Refusal(400, 'NOT_CONFIGURED', 'Nothing was chosen for this connection yet');
  }
  return before === 'UNAUTHENTICATED' ? 'UNAUTHENTICATED' : 'ACTIVE';
}
