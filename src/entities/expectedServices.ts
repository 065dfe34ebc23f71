import type { Outlet } from './device/outlets';

/**
 * Services that devices call and that nobody has built yet. Whoever builds one moves its line
 * beside the service.
 */
declare module '@/platform/injector' {
  interface Services {
    unlockDeviceService: { showUnlockNotice(deviceId: number, purpose?: string): void };
    alertService: {
      refreshSharedAlertsCounter(): unknown;
      getDeviceCurrentAlert(deviceId: number): number | undefined;
      /** The device has left the site: no profile counts it any more. */
      forgetDevice(deviceId: number): void;
    };
    /** Knows the phone that the application runs on. */
    classificationService: { getMyDeviceIpAndMac(): Promise<{ ip: string; mac: string }> };
    interfacesService: { data: { interfaces: Record<number, SwitchPort[]> } };
  }
}

/** A port of a switch with what hangs on it. */
export interface SwitchPort {
  outlet?: Outlet;
  connected_devices?: { attached_device_id: number }[];
}
