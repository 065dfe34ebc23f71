/*
 * Finds the icon for a category in a fixed table and falls back to 'generic'.
 */
import type { IconName } from '@/kit/SvgIcon';

/**
 * Keys match exactly, case included: `CPU` gives 'computer-chip', but `cpu` gives 'generic', as do
 * null and undefined.
 */
const ICONS: Record<string, IconName> = {
  CUSTOM_DRIVER: 'braces',
  NETWORK: 'ethernet-port',
  STORAGE: 'storage',
  COOLING: 'fan',
  POWER: 'ups',
  PRINTER: 'printer-fax',
  OS_INFO: 'pc-desktop',
  RAM: 'computer-ram',
  VIRTUAL_MACHINE: 'virtual-machine',
  GENERIC_HARDWARE: 'custom-device',
  DEVICE_NETWORK_PERFORMANCE: 'domain-server',
  HW_CONTROLLER: 'hw-controller',
  FIREWALL: 'firewall-2',
  SERVER: 'server-2',
  CPU: 'computer-chip',
  DEVICE_INFO: 'info-2',
  NETWORK_TROUBLESHOOTING: 'network-warning',
};

/** The picture of what a set of values is about. */
export const getIconByCategory = (category: string | null | undefined): IconName =>
  ICONS[category ?? ''] ?? 'generic';
