/*
 * Checks how services are reached by name: a failed load may be tried again, and each listed name
 * leads to something. The support module is imported for its effect alone.
 */
import { expect, it, vi } from 'vitest';
import '../../tests/support/allServices';
import { inject, injectOptional, registerServices } from '@/platform/injector';
import { reportsByName } from '@/sites/reports/reportsByName';

it('asks anew for a service whose script did not arrive', async () => {
  const load = vi.fn(async () => reportsByName);
  // Only the first call fails; the next one falls back to the function given to vi.fn.
  load.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  registerServices({ reportsService: load });
  // The failure has to reach the caller but must not be remembered: if the rejected promise were
  // kept, the second request would reject as well.
  await expect(inject('reportsService')).rejects.toThrow();
  expect(await inject('reportsService')).toBe(reportsByName);
});

it('has every service that others know by name', async () => {
  // The lines are split at single spaces, so a doubled space would add an empty name.
  const names = [
    'aclService agreementManagementService translationService utmService storeService',
    'eventsListenerService netToolsService tvxBase64 $localStorage externalBrowser',
    'agentIFrameService XORCipher agentService detailsService reportsService alertService',
    'pushService sensorsService tcpServicesService twoFactorAuthService agreementService',
    'authService signupService ssoService chatService collaborationService configService',
    'categoryService classificationService credentialsService cresnetDeviceService',
    'deviceGroupService deviceService interfacesService outletService pictureService',
    'schedulerService discoveryService electronEventService dtoolsService securityService',
    'interceptorPresentationRules tvxResource manufacturersService alertOptionService',
    'countryService errorCodesService internalTypeService userTypeService teamService',
    'userService settingsService mixpanelService networkStatusService utilsService',
    'agentWebSocketService filtersService hotkeysService localNotification appLifecycle',
  ].flatMap((line) => line.split(' '));
  // The cast only satisfies the parameter's type; the names are plain strings at run time.
  const found = await Promise.all(names.map((name) => injectOptional(name as 'userService')));
  // Promise.all keeps the order, so a place in found belongs to the same place in names. Comparing
  // the missing names makes a failure tell which they are.
  expect(names.filter((_, place) => !found[place])).toEqual([]);
});
