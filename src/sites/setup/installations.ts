/*
 * Lists the platforms of a collector and the tiles shown for some of them, in two groups. The list
 * of keys is also the source of the type for a tile's platform, so a tile with a key outside it
 * does not compile.
 */
import type { IconName } from '@/kit/SvgIcon';

/**
 * Without "as const" the elements would widen to string and any platform name would pass. Not
 * every key has a tile below: aws, microsoft, openwrt and windows have none.
 */
export const PLATFORMS = [
  'aws',
  'debian',
  'docker',
  'microsoft',
  'netgear',
  'openwrt',
  'proxmox',
  'qnap',
  'raspberry',
  'synology',
  'ubuntu',
  'virtualbox',
  'vmware',
  'windows',
  'tarvex-box',
  'protectli',
] as const;

export interface Installation {
  platform: (typeof PLATFORMS)[number];
  name: string;
  iconName: IconName;
}

/** What a collector runs on, as tiles. Windows has a section of its own. */
export const installations: Record<'software' | 'hardware', Installation[]> = {
  software: [
    { platform: 'ubuntu', name: 'Ubuntu', iconName: 'platform-linux' },
    { platform: 'debian', name: 'Debian', iconName: 'platform-linux' },
    { platform: 'docker', name: 'Docker', iconName: 'platform-docker' },
    { platform: 'virtualbox', name: 'VirtualBox', iconName: 'platform-virtualbox' },
    { platform: 'vmware', name: 'VMware', iconName: 'platform-vmware' },
    { platform: 'proxmox', name: 'Proxmox', iconName: 'platform-proxmox' },
  ],
  hardware: [
    { platform: 'tarvex-box', name: 'Tarvex Box', iconName: 'platform-box' },
    { platform: 'raspberry', name: 'RaspberryPi', iconName: 'platform-raspberry' },
    { platform: 'synology', name: 'Synology', iconName: 'platform-synology' },
    { platform: 'qnap', name: 'QNAP', iconName: 'platform-nas' },
    { platform: 'netgear', name: 'ReadyNAS', iconName: 'platform-nas' },
    { platform: 'protectli', name: 'Protectli', iconName: 'platform-protectli' },
  ],
};
