import type { Records } from '../core/records';

/** The cloud services that a site is connected to, by their names in the catalogue of integrations. */
export function cloudServicesOf(
  { merakiConnections, unifiConnections }: Records,
  siteId: number,
): string[] {
  const services = {
    MERAKI_CLOUD: merakiConnections.get(siteId),
    UBIQUITI_UNIFI_CONTROLLER: unifiConnections.get(siteId),
  };
  return Object.entries(services)
    .filter(([, connections]) =>
      [...connections.values()].some(({ status }) => status !== 'INCOMPLETE'),
    )
    .map(([name]) => name);
}
