export interface DeviceOfOverlay {
  id: number;
  mib_overlay?: readonly { id: number | string; is_linked?: boolean }[] | null;
}

interface Options {
  devices: readonly DeviceOfOverlay[];
  overlayId: number | string;
}

/** The devices that aren't watched with the set yet, each once however many rows it has. */
export function getDeviceNotLinkedToOverlay({ devices, overlayId }: Options): number[] {
  const isLinked = ({ mib_overlay }: DeviceOfOverlay) =>
    mib_overlay?.some(({ id, is_linked }) => is_linked && Number(id) === Number(overlayId));
  return [...new Set(devices.filter((device) => !isLinked(device)).map(({ id }) => id))];
}
