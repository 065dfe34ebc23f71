import { inject } from '@/platform/injector';

declare module '@/platform/injector' {
  interface Services {
    deviceDetailService: typeof deviceDetailService;
  }
}

let storedId: number | null = null;

/** Knows which device is looked at, for services that act on it. Screens ask `useDevice`. */
export const deviceDetailService = {
  setCurrentDeviceId(id: number | null): void {
    storedId = id;
  },
  getCurrentDeviceId(): number | undefined {
    const { device_id } = inject('router').globals.params;
    return device_id ? Number.parseInt(device_id, 10) : (storedId ?? undefined);
  },
};
