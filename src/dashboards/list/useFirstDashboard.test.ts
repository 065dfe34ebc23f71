/*
 * Checks that a second mount of `useFirstDashboard` joins the creation that the first has begun,
 * instead of sending another request.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { holdAnswers } from '../../../tests/support/holdAnswers';
import { signInAs } from '../../../tests/support/sampleSession';
import { useFirstDashboard } from './useFirstDashboard';

it('whoever leaves while the first dashboard is made, and comes back, waits for the same one', async () => {
  await signInAs('owner', { sites: 1 });
  // The reply is held back until `answer()` is called, which leaves time to unmount and come back.
  const answer = holdAnswers('/dashboard');
  const asked = vi.spyOn(globalThis, 'fetch');
  // An empty answer that has finished loading, along with the right to edit, makes the hook
  // create.
  const none = { answer: [], isLoading: false };
  const visit = () => renderHook(() => useFirstDashboard(none, true));
  const first = visit();
  await waitFor(() => expect(first.result.current).toBe(true));
  first.unmount();
  const second = visit();
  await waitFor(() => expect(second.result.current).toBe(true));
  answer();
  await waitFor(() => expect(second.result.current).toBe(false));
  expect(asked.mock.calls.filter(([url]) => String(url).endsWith('/dashboard'))).toHaveLength(1);
});
