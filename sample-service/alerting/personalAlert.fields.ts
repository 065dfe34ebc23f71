import type { Device } from '../devices/devices.records';

declare module '../devices/devices.records' {
  interface Device {
    /** The alert profile that watches the device for this user. */
    personal_alert: { id: number } | null;
  }
}

const STANDARD = 1;

/** The owner is told about what matters. */
export const deviceFields = ({ importance }: Device) => ({
  personal_alert: importance === 'VITAL' ? { id: STANDARD } : null,
});
