import { inject } from '@/platform/injector';
import { getOrInsert } from './getOrInsert';

const known = { revision: -1, parts: {} as Record<number, number[]> };

/** The other parts of a merged device. A list asks for each of its devices, so all are gathered at once. */
export function partsOf(id: number): readonly number[] {
  const { devices, revision } = inject('deviceService').data;
  if (revision !== known.revision) {
    Object.assign(known, { revision, parts: {} });
    for (const device of devices) {
      const { main_id } = device;
      if (main_id && main_id !== device.id) getOrInsert(known.parts, main_id, []).push(device.id);
    }
  }
  return known.parts[id] ?? [];
}
