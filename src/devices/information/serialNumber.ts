/*
 * Decides which serial number counts: the typed one, then the two discovered fields in turn, then
 * an empty text. Empty texts are passed over just like missing ones.
 */
import type { Device } from '@/domain/devices/Device';

type Numbered = Pick<Device, 'user_serial' | 'details'>;

/** What the device tells by itself. */
export const discoveredSerial = ({ details }: Pick<Numbered, 'details'>): string =>
  details?.serial || details?.serial_number || '';

export const shownSerial = (device: Numbered): string =>
  device.user_serial || discoveredSerial(device);
