/*
 * Loads the alert options through oncePerSession and looks up the names of alert actions and
 * events in them.
 */
import { type AlertOptions, alertOptionHandler } from '@/requests/catalogues/metadataHandlers';
import { oncePerSession } from './oncePerSession';

declare module '@/platform/injector' {
  interface Services {
    alertOptionService: ReturnType<typeof createAlertOptionService>;
  }
}

/** The names of what an alert does and of what raises it. */
export function createAlertOptionService() {
  const data: { alert_options?: AlertOptions } = {};
  // The returned function reads data at each call, so it finds options that arrive after it was
  // made. Until then, and for an unknown key, it gives false.
  const nameOf = (kind: keyof AlertOptions) => (key: string | number) =>
    data.alert_options?.[kind]?.[key]?.name ?? false;
  return {
    data,
    getAlertOptions: oncePerSession(async () => {
      data.alert_options = await alertOptionHandler.getAlertOptions();
    }),
    getAlertActionName: nameOf('action'),
    getAlertEventName: nameOf('event'),
  };
}
