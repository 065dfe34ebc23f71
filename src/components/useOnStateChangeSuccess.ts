import { useTransitionHook } from '@uirouter/react';

/** Runs after each arrival at one of the screens, also at the one that is open already. */
export function useOnStateChangeSuccess(
  stateNames: string | readonly string[],
  onArrival: () => void,
): void {
  useTransitionHook('onSuccess', {}, (transition) => {
    const isThere = [stateNames].flat().includes(transition.to().name ?? '');
    // A filter in the address has changed: nobody has gone anywhere.
    if (isThere && !transition.dynamic()) onArrival();
  });
}
