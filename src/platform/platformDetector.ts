import { nativeBridge, runsInNativeRuntime } from './nativeBridge';

/** Narrower windows get the mobile layout. */
export const MOBILE_LAYOUT_BREAKPOINT = 1024;

/** The browser of the automated tests carries it in its user agent, and passes for the native app. */
const TEST_BROWSER = /TarvexTestBrowser/i;

const hasAgent = (page: Window, pattern: RegExp) => pattern.test(page.navigator.userAgent);

/** Both sides of the window strictly within their limits, whichever way the device is held. */
function measures(page: Window, shorter: [number, number], longer: [number, number]): boolean {
  const [short, long] = [page.innerWidth, page.innerHeight].sort((a, b) => a - b) as [
    number,
    number,
  ];
  return short > shorter[0] && short < shorter[1] && long > longer[0] && long < longer[1];
}

export const isSelenium = (page: Window = window) => hasAgent(page, TEST_BROWSER);

export const isNativeApp = (page: Window = window) =>
  nativeBridge(page) !== undefined || isSelenium(page);

export const isMobile = (page: Window = window) => page.matchMedia('(any-pointer:coarse)').matches;

export const isDesktop = (page: Window = window) => !isMobile(page);

/** Newer iPads pass for a Macintosh; the touch screen gives them away. */
export const isIpad = (page: Window = window) =>
  hasAgent(page, /ipad/i) || (hasAgent(page, /macintosh/i) && isMobile(page));

export const isIphone = (page: Window = window) => hasAgent(page, /iphone/i);

export const isIOS = (page: Window = window) => hasAgent(page, /iphone|ipod/i) || isIpad(page);

export const isAndroid = (page: Window = window) => hasAgent(page, /android|sink/i);

export const isAndroidTablet = (page: Window = window) =>
  isAndroid(page) && !hasAgent(page, /mobile/i);

export const isTablet = (page: Window = window) =>
  isIpad(page) || isAndroidTablet(page) || measures(page, [460, 820], [780, 1400]);

const isHybrid = (page: Window) => isNativeApp(page) || runsInNativeRuntime(page);

const isInstalled = (page: Window) =>
  page.matchMedia('(display-mode: standalone)').matches ||
  ('standalone' in page.navigator && page.navigator.standalone === true);

const bodyClasses: Record<string, (page: Window) => boolean> = {
  ipad: isIpad,
  iphone: isIphone,
  ios: isIOS,
  android: isAndroid,
  phablet: (page) => measures(page, [390, 520], [620, 800]),
  tablet: isTablet,
  nativeapp: isNativeApp,
  nativeruntime: runsInNativeRuntime,
  electron: (page) => hasAgent(page, /electron/i),
  pwa: isInstalled,
  mobile: isMobile,
  mobileweb: (page) => isMobile(page) && !isHybrid(page),
  desktop: isDesktop,
  hybrid: isHybrid,
};

/** Lets styles follow the platform. The classes stay as they were at the start. */
export function setupBodyClasses(page: Window = window): void {
  if (!('ontouchstart' in page)) page.document.documentElement.classList.add('tvx-no-touch');
  for (const [name, holds] of Object.entries(bodyClasses)) {
    if (holds(page)) page.document.body?.classList.add(`platform-${name}`);
  }
}

const platform = {
  isNativeApp,
  isIOS,
  isIphone,
  isIpad,
  isAndroid,
  isAndroidTablet,
  isTablet,
  isMobile,
  isDesktop,
  isSelenium,
};

declare global {
  interface Window {
    tarvex?: { platform?: typeof platform };
  }
}

/** For modules that are built and loaded separately: they find the detector as `tarvex.platform`. */
export function publishPlatform(page: Window = window): void {
  page.tarvex ??= {};
  page.tarvex.platform = platform;
}
