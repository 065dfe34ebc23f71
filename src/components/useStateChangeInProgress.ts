import type { StateDeclaration } from '@uirouter/core';
import { useTransitionHook } from '@uirouter/react';
import { useState } from 'react';

interface StateChange {
  toState: StateDeclaration;
  toParams: object;
  fromState: StateDeclaration;
  fromParams: object;
}

/** Whether the way to or from one of the screens is under way; without names, the way to any. */
export function useStateChangeInProgress(
  stateNames: readonly string[] = [],
): [isInProgress: boolean, change: StateChange | undefined] {
  const [underWay, setUnderWay] = useState<{ id: number; change: StateChange }>();

  useTransitionHook('onStart', {}, (transition) => {
    const ends = [transition.from().name, transition.to().name];
    const isMeant = stateNames.length === 0 || ends.some((name = '') => stateNames.includes(name));
    if (!isMeant || transition.dynamic()) return;
    const { $id: id } = transition;
    const change = {
      toState: transition.to(),
      toParams: transition.params('to'),
      fromState: transition.from(),
      fromParams: transition.params('from'),
    };
    setUnderWay({ id, change });
    // No hook tells of a change that was given up, and none reaches a panel that is hidden meanwhile.
    // A second change may start before the first one ends; the late end of the first must not count.
    const end = () => setUnderWay((current) => (current?.id === id ? undefined : current));
    transition.promise.then(end, end);
  });

  return [underWay !== undefined, underWay?.change];
}
