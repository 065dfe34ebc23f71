import { waitFor } from '@testing-library/react';
import { afterAll, expect, vi } from 'vitest';
import { messageBannerListService } from '@/components/banners/messageBannerListService';
import { globalLoaderService } from '@/kit/layers/globalLoaderService';
import { type Feature, installFeatures } from '@/platform/feature';
import { inject } from '@/platform/injector';
import { startApplication } from '@/shell/startApplication';
import type { SampleOptions, SampleService } from '../../sample-service/service';
import { signInAs } from './sampleSession';

const features = import.meta.glob<Feature>('../../src/**/*.module.ts', {
  eager: true,
  import: 'feature',
});

const { pushMessage } = messageBannerListService;
const { hideLoader } = globalLoaderService;

let close: (() => void) | undefined;
// A closed popup goes half a second later, when there may be no page any more.
afterAll(() => close?.());

/** Opens the whole application for one of the sample accounts, at an address such as '/sites'. */
export async function openApplication(
  account: string,
  address: string,
  options?: SampleOptions,
): Promise<SampleService> {
  if (close) {
    // A first try that failed may have left somebody signed in.
    if (inject('userService').getUser().isLogged()) await inject('userService').logout();
    await waitForSignOut();
  }
  const service = await signInAs(account, options);
  // Lists and maps draw what there is room for, and here nothing has a size.
  vi.spyOn(HTMLElement.prototype, 'clientHeight', 'get').mockReturnValue(1000);
  vi.spyOn(HTMLElement.prototype, 'clientWidth', 'get').mockReturnValue(1000);
  serveEmptyMap();
  keepNotices();
  // A test that is tried again may find its address there already.
  if (close && location.hash === `#${address}`) inject('router').urlService.sync();
  location.hash = address;
  if (!close) {
    installFeatures(Object.values(features));
    close = startApplication(document.body.appendChild(document.createElement('div')));
  }
  await waitForScreen();
  return service;
}

/** Whoever comes to the welcome screen is signed out: the next person must not be in its way. */
const waitForSignOut = () =>
  waitFor(() => expect(document.querySelector('.tvx-welcome')).toBeTruthy(), { timeout: 60_000 });

/** The first to open a screen waits for its scripts to be compiled, which no test means to time. */
export const waitForScripts = (check: () => void) => waitFor(check, { timeout: 150_000 });

const waitForScreen = () =>
  waitForScripts(() =>
    expect(document.querySelector('.tvx-view__content')?.firstChild).toBeTruthy(),
  );

/** They leave after a few seconds, and a busy machine may only look for them later. */
function keepNotices(): void {
  hideLoader();
  vi.spyOn(messageBannerListService, 'pushMessage').mockImplementation((options) =>
    pushMessage({ ...options, timeout: 0 }),
  );
  vi.spyOn(globalLoaderService, 'hideLoader').mockImplementation(() => {
    if (!globalLoaderService.loader.displaySuccess) hideLoader();
  });
}

/** The outlines of the countries are a file of the page, not of the service. */
function serveEmptyMap(): void {
  const askService = globalThis.fetch;
  vi.stubGlobal('fetch', (...args: Parameters<typeof fetch>) =>
    String(args[0]).includes('countries')
      ? Promise.resolve(Response.json({ objects: {} }))
      : askService(...args),
  );
}
