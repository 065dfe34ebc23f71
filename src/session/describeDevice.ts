/*
 * Names browser and system from the user agent, as in 'Firefox on Linux'.
 */
import { isAndroid, isIOS } from '@/platform/platformDetector';

/**
 * The first match wins, so order matters: Edge also calls itself Chrome and Safari, and Chrome
 * also Safari.
 */
const BROWSERS: [RegExp, string][] = [
  [/edg/i, 'Edge'],
  [/firefox/i, 'Firefox'],
  [/chrom/i, 'Chrome'],
  [/safari/i, 'Safari'],
];

/** What the list of signed-in devices calls this one. */
export function describeDevice({ userAgent } = navigator): string {
  const browser = BROWSERS.find(([pattern]) => pattern.test(userAgent))?.[1] ?? 'Web view';
  const system = isAndroid()
    ? 'Android'
    : isIOS()
      ? 'iOS'
      : (/Windows|Mac OS X|Linux|CrOS/.exec(userAgent)?.[0] ?? 'an unknown system');
  return `${browser} on ${system}`;
}
