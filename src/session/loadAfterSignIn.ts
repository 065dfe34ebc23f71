import { logFailure } from '@/api/failure';
import type { User } from '@/entities/User';
import { userCustomizationHandler, userProfileHandler } from '@/handlers/userHandlers';
import { injectOptional } from '@/platform/injector';
import { settingsService } from './settingsService';

/** What every screen needs of the account; none of it may hold up or fail the sign-in. */
export function loadAfterSignIn(user: User): Promise<unknown>[] {
  const loads: [what: string, load: () => unknown][] = [
    ['push registration', () => injectOptional('pushService')?.register()],
    ['device types', () => injectOptional('internalTypeService')?.getInternalTypes()],
    [
      'customisations',
      async () => user.setCustomizations(await userCustomizationHandler.getGuiCustomization()),
    ],
    ['profile', async () => user.setProfile(await userProfileHandler.getUserProfile())],
    ['settings', async () => user.setUserSettings(await settingsService.getSettings())],
    ['TCP services', () => injectOptional('tcpServicesService')?.updateTCPServices()],
    ['sensor functions', () => injectOptional('sensorsService')?.fetchSensorFunctions()],
    [
      'alert digest',
      async () => user.setAlertDigest(await settingsService.getAlertDigestSettings()),
    ],
  ];
  return loads.map(([what, load]) =>
    Promise.resolve()
      .then(load)
      .catch((error) => logFailure(`Could not load the ${what}`, error)),
  );
}
