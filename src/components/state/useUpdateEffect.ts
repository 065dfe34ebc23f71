import { type EffectCallback, useEffect, useRef } from 'react';

/** An effect that waits for the first change of its dependencies. */
export function useUpdateEffect(effect: EffectCallback, dependencies: readonly unknown[]): void {
  const hasStarted = useRef(false);
  // Development mounts every component twice, which is no change either.
  useEffect(
    () => () => {
      hasStarted.current = false;
    },
    [],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller knows what it depends on
  useEffect(() => {
    if (hasStarted.current) return effect();
    hasStarted.current = true;
  }, [...dependencies]);
}
