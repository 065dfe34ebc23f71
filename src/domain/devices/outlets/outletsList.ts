import type { Outlet } from '@/domain/devices/outlets/outlets';

/** Outlet id to the ids of the devices that are plugged in. */
export type OutletAssociation = Record<string, number[]>;

/** Tells each outlet of a device what hangs on it. */
export function buildOutletsList(
  outlets: Record<string, Outlet>,
  association: OutletAssociation = {},
): void {
  for (const outlet of Object.values(outlets)) {
    const plugged = association[outlet.id];
    outlet.devices = plugged?.length ? plugged : undefined;
  }
}
