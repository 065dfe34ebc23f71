/*
 * Collects the devices that firewall ports can reach, sorted by name.
 */
import type { Outlet } from '@/domain/devices/outlets/outlets';

interface Named {
  id: number;
  name: string;
}

/** The devices behind the ports of a security gateway, by name. */
export function devicesBehindPorts<Found extends Named>(
  outlets: Record<string, Outlet>,
  find: (id: string) => Found | undefined,
): Found[] {
  const ids = Object.values(outlets)
    .filter(({ type }) => type?.includes('FIREWALL'))
    .flatMap(({ details }) => details?.reachable_devices ?? []);
  // A device reachable through two ports is listed once, and ids that find does not know are left
  // out.
  return [...new Set(ids)]
    .flatMap((id) => find(id) ?? [])
    .sort((a, b) => (a.name < b.name ? -1 : Number(a.name > b.name)));
}
