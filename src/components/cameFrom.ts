import { inject } from '@/platform/injector';

interface Way {
  to: string;
  params: Record<string, unknown>;
}

/** The way back from the screen that was just opened to one of these, with what was chosen there. */
export function cameFrom(states: readonly string[]): Way | undefined {
  const opening = inject('router').globals.successfulTransitions.peekTail();
  const before = opening?.from().name ?? '';
  return opening && states.includes(before)
    ? { to: before, params: opening.params('from') }
    : undefined;
}
