/*
 * Renders `useGraphqlQuery` against the sample service, signed in before each test and out again
 * after it. Another `id` makes another question, and the tests look at what the hook shows between
 * that question and its answer.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../sample-service/service';
import { holdAnswers } from '../../tests/support/holdAnswers';
import { signInAs } from '../../tests/support/sampleSession';
import { useGraphqlQuery } from './useGraphqlQuery';

const NAMES = `query names($ids: [Int]) {
  agents(filters: { agent_ids: $ids }) { data { display_name } }
}`;

let service: SampleService;
beforeEach(async () => {
  service = await signInAs('owner', { sites: 3 });
});

afterEach(() => inject('userService').logout());

const ask = (debounce?: number) =>
  renderHook(
    ({ id }) => useGraphqlQuery<{ agents: object }>(NAMES, { variables: { ids: [id] }, debounce }),
    { initialProps: { id: 107_001 } },
  );
const named = (display_name: string) => ({ agents: { data: [{ display_name }] } });

it('shows the answer to the latest question, however late an older one comes', async () => {
  // The answer for 107_001 is held until the one for 107_002 is on the screen. It belongs to a
  // former key, so its release changes nothing.
  const release = holdAnswers('/graphql', 1);
  const { result, rerender } = ask();
  expect(result.current).toEqual({ loading: true, isLoading: true });

  rerender({ id: 107_002 });
  await waitFor(() => expect(result.current.data).toEqual(named('Riverside Office')));
  await release();
  expect(result.current).toEqual({
    data: named('Riverside Office'),
    error: null,
    isLoading: false,
  });
});

it('keeps the answer while it asks again, and tells a failure', async () => {
  const { result, rerender } = ask();
  await waitFor(() => expect(result.current.isLoading).toBe(false));

  // Set up only after the first answer has come, so that the second question meets it.
  service.records.failures.push({ path: '/graphql', status: 500 });
  rerender({ id: 107_002 });
  expect(result.current).toMatchObject({ data: named('Harbour Clinic'), isLoading: true });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current).toMatchObject({ data: null, error: { status: 500 } });
});

it('waits until somebody has finished typing', async () => {
  const asked = vi.spyOn(service, 'fetch');
  const { result, rerender } = ask(20);
  // Each question is replaced before its 20 milliseconds are over, which ends its wait; only the
  // last one reaches the service.
  for (const id of [107_002, 107_003, 107_002]) rerender({ id });
  await waitFor(() => expect(result.current.data).toEqual(named('Riverside Office')));
  expect(asked).toHaveBeenCalledOnce();
});
