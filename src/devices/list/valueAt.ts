import type { Device } from '@/entities/Device';

/** The value that a dotted path such as "details.room" leads to. */
export function valueAt(device: Device, path: string): unknown {
  let value: unknown = device;
  for (const step of path.split('.')) {
    if (value === undefined || value === null) return undefined;
    value = Reflect.get(Object(value), step);
  }
  return value;
}
