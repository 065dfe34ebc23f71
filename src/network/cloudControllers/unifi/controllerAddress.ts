import { isHost } from '@/platform/networkAddress';
import { settings } from '@/platform/settings';

const ADDRESS = /^(?:https?:\/\/)?([^:/]*)(?::\d{0,5})?$/;

/** The host of a controller's address, which may come with a scheme and a port. */
export const hostOfController = (address: string): string | undefined => {
  const host = ADDRESS.exec(address.trim())?.[1];
  return host && isHost(host) ? host : undefined;
};

/** The console in the vendor's cloud only leads to controllers: the collector can't ask it. */
export function isControllerAddress(address: string): boolean {
  const host = hostOfController(address);
  return host !== undefined && !host.toLowerCase().startsWith(settings.UNIFI_CLOUD_CONSOLE);
}
