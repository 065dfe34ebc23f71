/*
 * Checks with fake timers when an answer stops waiting for the one above, which keeps loading
 * throughout.
 */
import { act, renderHook } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import type { Reply } from '@/api/useAnswer';
import { useAnswerBelow } from './useAnswerBelow';

afterEach(() => void vi.useRealTimers());

const reply = (answer?: string) => ({ answer, isLoading: !answer }) as Reply<string>;

it('an answer that was late itself still waits for the one above it, but not for long', () => {
  vi.useFakeTimers();
  const { result, rerender } = renderHook(({ own }) => useAnswerBelow(own, reply()), {
    initialProps: { own: reply() },
  });
  const pass = (milliseconds: number) => act(() => vi.advanceTimersByTime(milliseconds));
  // These ten seconds don't count: the wait of 2000 ms begins when the own answer comes, so it
  // ends after the two later seconds.
  pass(10_000);
  rerender({ own: reply('switches') });
  pass(1000);
  expect(result.current.answer).toBeUndefined();
  pass(1000);
  expect(result.current.answer).toBe('switches');
});
