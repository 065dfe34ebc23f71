import { injectOptional } from './injector';

/** Tells the analytics service what a person did; without that service nothing happens. */
export function track(event: string, properties?: Record<string, unknown>): void {
  injectOptional('mixpanelService')?.track(event, properties);
}
