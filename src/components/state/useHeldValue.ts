import { useState } from 'react';

/**
 * Holds on to a value until one of its dependencies changes. One that was not there before and now is does
 * not count as a change.
 */
export function useHeldValue<Value>(value: Value, dependencies: readonly unknown[]): Value {
  const [held, hold] = useState({ value, dependencies });
  const now = held.dependencies.map((_, place) => dependencies[place]);
  const isOther = (before: unknown, place: number) => !Object.is(before, now[place]);
  if (!held.dependencies.some(isOther)) return held.value;

  const hasChanged = held.dependencies.some(
    (before, place) => before !== undefined && isOther(before, place),
  );
  const next = { value: hasChanged ? value : held.value, dependencies: now };
  hold(next);
  return next.value;
}
