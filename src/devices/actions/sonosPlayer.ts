/*
 * Finds the outlet of type SONOS on a device and reads the Wi-Fi state from it; a device without
 * one has no Wi-Fi to switch and counts as off.
 */
import type { Device } from '@/domain/devices/Device';
import type { Outlet } from '@/domain/devices/outlets/outlets';

export const playerOf = ({ outlet }: Device): Outlet | undefined =>
  Object.values(outlet).find(({ type }) => type === 'SONOS');

export const hasSonosWifi = (device: Device): boolean =>
  Boolean(device.typeCapabilities?.wifi_power_management && playerOf(device));

export const isSonosWifiOn = (device: Device): boolean => playerOf(device)?.wifi_status === 'ON';
