import { injectOptional } from './injector';

/**
 * Tells the analytics service what a person did; without that service nothing happens. The names of some
 * events go without the prefix that tells where it was.
 */
export function track(
  event: string,
  properties?: Record<string, unknown>,
  ...hasPrefix: [boolean?]
): void {
  injectOptional('mixpanelService')?.track(event, properties, ...hasPrefix);
}
