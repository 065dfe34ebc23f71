import { inject } from '@/platform/injector';

/** The open site's devices could not be read yet: an empty list doesn't mean that there are none. */
export function areDevicesUnread(): boolean {
  const { error, devices } = inject('deviceService').data;
  return error && devices.length === 0;
}
