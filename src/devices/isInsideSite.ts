import { inject } from '@/platform/injector';

/** A list on a screen of the open site, or one across all sites. */
export const isInsideSite = (): boolean =>
  Boolean(inject('router').globals.current.name?.startsWith('app.agent'));
