/*
 * Checks that a second report of a failed sign-in leaves the popup of the first one in place.
 */
import { expect, it } from 'vitest';
import { openLayers } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import '../../../tests/support/sampleSession';
import { tellSignInFailure } from './tellSignInFailure';

it('tells a failure once, however many navigations waited for the sign-in', () => {
  const explanation = {
    title: 'LOGIN.CONNECTION_FAILED',
    message: 'LOGIN.WRONG_CREDENTIALS',
  } as const;
  const { popups } = inject('tvxPopup');
  tellSignInFailure(explanation);
  const first = popups.signInFailure;
  tellSignInFailure(explanation);
  // Without this, two missing popups would pass as the same one below.
  expect(first).toBeDefined();
  expect(popups.signInFailure).toBe(first);
  // Closes the popup, so that it doesn't outlast the test.
  openLayers.closeAll();
});
