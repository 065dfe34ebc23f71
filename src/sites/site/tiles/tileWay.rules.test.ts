import { afterAll, expect, it, vi } from 'vitest';
import { registerServices } from '@/platform/injector';
import { settings } from '@/platform/settings';
import { goToNavigationState } from './tileWay';

const done: unknown[] = [];
const note = (what: string) =>
  vi.fn((...args: unknown[]) => done.push([what, ...args])) as unknown as never;
// The services are registered before the first call, as goToNavigationState injects them only when
// it runs.
registerServices({
  mixpanelService: () => ({ track: note('track') }) as never,
  externalBrowser: () => ({ openUrl: note('open') }),
  router: () => ({ stateService: { go: note('go') } }) as never,
});
// Only the suffix is set, so the prefixes in the expected events are the built-in ones.
settings.MIXPANEL = { DASHBOARD_TILE_CLICK_SUFFIX: ' pressed' };
afterAll(() => {
  settings.MIXPANEL = {};
});

it('a tile leads to its screen, to another page, or where its owner decides', () => {
  const params = { externalLink: 'https://partner.test' };
  const redirectFn = note('redirect') as () => void;
  // Without a screen nothing happens at all, not even tracking, so the list has no entry for this
  // call.
  goToNavigationState(undefined, params, 'Nowhere');
  goToNavigationState('app.agent.vpn', undefined, 'Remote<br/>access<br/>');
  goToNavigationState('app.agent', params, 'Partner', true);
  goToNavigationState('app.agent', { redirectFn }, 'Own');
  expect(done).toEqual([
    ['track', 'Dashboard - Remote access<br/> pressed', undefined],
    ['go', 'app.agent.vpn', undefined],
    ['track', 'Dashboard - Partner Integration - Partner pressed', { params }],
    ['open', 'https://partner.test'],
    ['track', 'Dashboard - Own pressed', { params: { redirectFn } }],
    ['redirect'],
  ]);
});
