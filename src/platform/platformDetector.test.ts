import { expect, test } from 'vitest';
import * as detector from './platformDetector';

interface Device {
  agent: string;
  size?: [width: number, height: number];
  isTouched?: boolean;
  extras?: object;
}

const IPHONE = 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_4 like Mac OS X) Mobile/15E148';
const ANDROID = 'Mozilla/5.0 (Linux; Android 14; Pixel 8)';
const MACINTOSH = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)';
const DESKTOP = 'Mozilla/5.0 (X11; Linux x86_64)';
/**
 * Only its presence counts for `isNativeApp`; the detector never waits for `ready`.
 */
const bridge = { ready: Promise.resolve() };

/**
 * The extras are spread last and replace whole properties: a case that brings its own `navigator`
 * has to repeat the user agent.
 */
function pageOn({ agent, size = [1440, 900], isTouched = false, extras }: Device): Window {
  return {
    navigator: { userAgent: agent },
    innerWidth: size[0],
    innerHeight: size[1],
    // Any other query gets false, also the one for standalone display, so `platform-pwa` can come
    // only from `navigator.standalone`.
    matchMedia: (query: string) => ({ matches: isTouched && query === '(any-pointer:coarse)' }),
    document: document.implementation.createHTMLDocument(),
    ...extras,
  } as unknown as Window;
}

// The limits of the sizes are exclusive: 800 by 1280 lies within 460 to 820 and 780 to 1400 and
// counts as a tablet, 820 by 1280 does not. Likewise a phone 390 wide is no phablet, while one of
// 400 by 700 is.
test.each<[string, Device, classes: string]>([
  ['a desktop browser', { agent: DESKTOP }, 'desktop'],
  [
    'an iPad that passes for a Macintosh',
    { agent: MACINTOSH, size: [1366, 1024], isTouched: true },
    'ipad ios tablet mobile mobileweb',
  ],
  ['a Macintosh', { agent: MACINTOSH }, 'desktop'],
  [
    'a native iPhone',
    { agent: IPHONE, size: [390, 844], isTouched: true, extras: { tarvexNative: bridge } },
    'iphone ios nativeapp mobile hybrid',
  ],
  [
    'an Android phone in an older shell',
    {
      agent: `${ANDROID} Mobile`,
      size: [400, 700],
      isTouched: true,
      extras: { tarvexBridge: bridge },
    },
    'android phablet nativeapp mobile hybrid',
  ],
  [
    'an Android tablet on its side',
    { agent: ANDROID, size: [1280, 800], isTouched: true },
    'android tablet mobile mobileweb',
  ],
  ['a small window', { agent: DESKTOP, size: [800, 1280] }, 'tablet desktop'],
  ['a window on the limit', { agent: DESKTOP, size: [820, 1280] }, 'desktop'],
  [
    'the newer container in a browser',
    { agent: DESKTOP, extras: { tarvexRuntime: { isNative: () => false } } },
    'desktop',
  ],
  [
    'the newer container on a phone',
    {
      agent: IPHONE,
      size: [390, 844],
      isTouched: true,
      extras: { tarvexRuntime: { isNative: () => true } },
    },
    'iphone ios nativeruntime mobile hybrid',
  ],
  ['the desktop shell', { agent: `${DESKTOP} Electron/30` }, 'electron desktop'],
  [
    'a home-screen application',
    {
      agent: IPHONE,
      size: [390, 844],
      isTouched: true,
      extras: { navigator: { userAgent: IPHONE, standalone: true } },
    },
    'iphone ios pwa mobile mobileweb',
  ],
  [
    'the browser of the automated tests',
    { agent: `${DESKTOP} TarvexTestBrowser` },
    'nativeapp desktop hybrid',
  ],
])('%s gets its body classes', (_, device, classes) => {
  const page = pageOn(device);
  detector.setupBodyClasses(page);
  // Compares the whole string, so the classes must also come in the order of the detector's table.
  // The class for pages without touch goes to the root element and doesn't show up here.
  expect(page.document.body.className).toBe(
    classes
      .split(' ')
      .map((name) => `platform-${name}`)
      .join(' '),
  );
});

// The desktop agent lacks "Mobile" too, which proves that the missing word alone is not enough.
test('only an Android device without "Mobile" is an Android tablet', () => {
  expect(detector.isAndroidTablet(pageOn({ agent: ANDROID }))).toBe(true);
  expect(detector.isAndroidTablet(pageOn({ agent: `${ANDROID} Mobile` }))).toBe(false);
  expect(detector.isAndroidTablet(pageOn({ agent: DESKTOP }))).toBe(false);
});

test('separately loaded modules find the detector beside what the page has published already', () => {
  const page = pageOn({ agent: IPHONE, extras: { tarvex: { version: 5 } } });
  detector.publishPlatform(page);
  expect(page.tarvex).toMatchObject({ version: 5 });
  expect(page.tarvex?.platform?.isIphone(page)).toBe(true);
});
