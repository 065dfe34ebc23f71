import { inject } from '@/platform/injector';

/**
 * Opens a screen in place of the sign-in, also in the browser's history: going back from it must not
 * lead to a screen that signs people out.
 */
export async function openFirstScreen(state: string, params: object = {}): Promise<void> {
  const opening = inject('router').stateService.go(state, params, { location: 'replace' });
  // Who refuses the way says why, and leads on.
  await opening.catch(() => {});
}
