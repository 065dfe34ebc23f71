/** Whether the user's cell answers, as every request finds out. */
const reach = new EventTarget();
let isReached = true;

export function noteReach(isAnswering: boolean): void {
  if (isAnswering === isReached) return;
  isReached = isAnswering;
  reach.dispatchEvent(new Event('change'));
}

/** For polls: nobody should wait for their next turn once the service is gone or back. */
export function followReach(look: () => void, lifetime: AbortSignal): void {
  reach.addEventListener('change', look, { signal: lifetime });
  addEventListener('online', look, { signal: lifetime });
}
