import { LOSES_WORK } from '@/components/useUnsavedWork';
import { inject } from '@/platform/injector';

export const SCRIPT_STATE = 'app.external_integrations.custom_driver_detail';
export const LIBRARY = {
  to: 'app.external_integrations',
  params: { tab: 'scripted_integrations' },
} as const;

/** To the code of a script. */
export const openScript = (driverId: number) =>
  inject('router').stateService.go(SCRIPT_STATE, { driverId, tab: null });

/** For who has lost the script that was open: there is nothing left to save. */
export const openLibrary = () =>
  inject('router').stateService.go(LIBRARY.to, LIBRARY.params, { custom: LOSES_WORK });
