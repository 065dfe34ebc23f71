import { inject } from '@/platform/injector';

/**
 * Opens a screen in place of the sign-in, also in the browser's history: going back from it must not
 * lead to a screen that signs people out.
 */
export async function openFirstScreen(state: string, params: object = {}): Promise<void> {
  const opening = inject('router').stateService.go(state, params, { location: 'replace' });
  // What stopped the navigation has told why, and has opened another screen.
  await opening.catch(() => {});
}
