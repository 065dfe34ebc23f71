import { inject } from '@/platform/injector';

/**
 * Opens a screen in place of the sign-in, also in the browser's history: going back from it must not
 * lead to a screen that signs people out.
 */
export async function openFirstScreen(state: string, params: object = {}): Promise<void> {
  const { stateService, urlRouter, globals } = inject('router');
  const isOpen = await stateService.go(state, params, { location: false }).then(
    () => true,
    () => false,
  );
  // Who refused the way has said why, and leads on.
  if (!isOpen) return;
  const address = stateService.href(globals.current, globals.params);
  if (address) history.replaceState(history.state, '', address);
  urlRouter.update(true);
}
