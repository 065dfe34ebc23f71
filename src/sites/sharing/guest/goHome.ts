import { inject } from '@/platform/injector';

/** The guard sends people on from here to the screen where they belong. */
export const goHome = (): void =>
  void inject('router').stateService.go(
    'app.overview',
    {},
    // Where they were is no longer there for them.
    { reload: true, location: 'replace' },
  );
