import { beforeEach, expect, it, vi } from 'vitest';
import { registerServices } from '@/platform/injector';
import { $localStorage } from '@/platform/localStorage';
import { createAgentIFrameService } from './agentIFrameService';
import { utmService } from './utmService';

const COLLECTOR = 'http://10.0.0.4:3000';
const status = { mode: 'RESTRICTED', package: { full_platform: 'windows-x64' } };

/** The page around the application, and its word about the collector. */
function openInFrame() {
  const page = { postMessage: vi.fn() };
  vi.stubGlobal('top', page);
  const service = createAgentIFrameService();
  const tell = (more: object = {}, data: object = {}) =>
    window.dispatchEvent(
      new MessageEvent('message', {
        source: page as unknown as Window,
        origin: COLLECTOR,
        data: { event: 'tvxAgentStatus', status, location: { city: 'Kiel' }, ...data },
        ...more,
      }),
    );
  return { page, service, tell };
}

beforeEach(() => {
  location.hash = '';
  localStorage.clear();
  vi.unstubAllGlobals();
});

it('learns from the page around it that it runs on a collector', async () => {
  const { page, service, tell } = openInFrame();
  expect(page.postMessage.mock.calls).toEqual([
    [{ event: 'tvxFetchAgentStatus', message: null }, '*'],
  ]);
  service.sendToAgent({ event: 'early' });
  expect(page.postMessage).toHaveBeenCalledOnce();

  tell();
  await service.isOnAgentPromise;
  expect(service.isOnAgent()).toBe(true);
  expect(service.getAgentGeoLocation()).toEqual({ city: 'Kiel' });
  service.sendToAgent({ event: 'later' });
  expect(page.postMessage).toHaveBeenLastCalledWith({ event: 'later' }, COLLECTOR);
});

it('listens neither to other windows nor, later, to another page in its place', () => {
  const { service, tell } = openInFrame();
  tell({ source: window });
  tell({}, { event: 'else' });
  expect(service.getAgentStatus()).toBeUndefined();
  tell();
  tell({ origin: 'https://elsewhere.test' }, { status: { mode: false } });
  expect(service.isOnAgent()).toBe(true);
});

it('knows the activation of a collector by its address', () => {
  const service = createAgentIFrameService();
  expect(service.isOnAgent()).toBe(false);
  location.hash = '#/agent-activation?token=1';
  expect(service.isOnAgent()).toBe(true);
});

it('takes the campaign from the link, then from an earlier visit, then from where it runs', () => {
  const { service, tell } = openInFrame();
  registerServices({ $localStorage: () => $localStorage, agentIFrameService: () => service });
  tell();
  utmService.init('Agent');
  expect(utmService.data.utmParams).toEqual({
    utmSource: 'tarvex',
    utmMedium: 'agent',
    utmCampaign: 'windows-x64',
  });
  utmService.unregister();
  location.hash = '#/?utm_source=news&utm_campaign=spring';
  utmService.init();
  location.hash = '';
  utmService.init('AGENT');
  expect(utmService.data.utmParams).toEqual({
    utmSource: 'news',
    utmMedium: 'app',
    utmCampaign: 'spring',
  });
});
