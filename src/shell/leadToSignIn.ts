import type { UIRouter } from '@uirouter/core';
import { explainEndedSession } from '@/session/signIn/signInFailure';
import { tellSignInFailure } from '@/session/signIn/tellSignInFailure';
import { accessOf } from './router';

/** Whoever was signed out in the middle of their work is told so, and goes on there afterwards. */
export function leadToSignIn({ globals, stateService }: UIRouter, refusal: unknown): void {
  const { name } = globals.current;
  // On the first load the guard leads to the sign-in, and knows where the visit was going.
  if (!name || accessOf(name)?.isPublic) return;
  if (!refusal) {
    const next = globals.transition?.to().name ?? '';
    // Whoever is on the way there already may have a place to come back to.
    if (!accessOf(next)?.isPublic) stateService.go('welcome');
    return;
  }
  const params = { stateToGo: name, stateToGoParams: { ...globals.params } };
  // The address stays, so that a reload still knows the place.
  stateService.go('welcome', params, { location: false });
  tellSignInFailure(explainEndedSession(refusal));
}
