import { expect, it, vi } from 'vitest';
import '../../tests/support/allServices';
import { inject, injectOptional } from '@/platform/injector';

it('has every service that others know by name', async () => {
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
  const found = await Promise.all(names.map((name) => injectOptional(name as 'userService')));
  expect(names.filter((_, place) => !found[place])).toEqual([]);
});

it('gives a screen the keys by which people search, until it gives them back', () => {
  vi.useFakeTimers();
  const [onFind, afterFind] = [vi.fn(), vi.fn()];
  const press = () => {
    const key = new KeyboardEvent('keydown', { key: 'f', ctrlKey: true, cancelable: true });
    document.dispatchEvent(key);
    return key.defaultPrevented;
  };
  inject('hotkeysService').registerFindHotKeys(onFind, afterFind);
  expect(press()).toBe(true);
  expect([onFind.mock.calls.length, afterFind.mock.calls.length]).toEqual([1, 0]);
  vi.advanceTimersByTime(50);
  expect(afterFind).toHaveBeenCalledOnce();
  inject('hotkeysService').unregisterFindHotKeys();
  expect(press()).toBe(false);
  vi.useRealTimers();
});
