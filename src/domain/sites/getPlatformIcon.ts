const PLATFORM_ICONS: Record<string, string> = {
  syno: 'synology-logo',
  raspberry: 'raspberry',
  debian: 'debian-logo',
  qnap: 'qnap-logo',
  ubuntu_core_public: 'ubuntu-logo',
  ubuntu_core_private: 'tarvex-box',
  ubuntu_core_virtualbox: 'virtual-machine',
  luxul: 'luxul',
  netgear: 'readynas-logo',
  docker: 'docker',
  win: 'windows-logo',
};

interface Platform {
  platform?: string | null | undefined;
  /** The maker's own box runs on a Raspberry. */
  isTarvexBox?: boolean | undefined;
}

/** Names the icon of what a site's collector runs on. */
export function getPlatformIcon({ platform, isTarvexBox }: Platform): string {
  if (platform === 'raspberry' && isTarvexBox) return 'tarvex-box';
  return PLATFORM_ICONS[platform ?? ''] ?? 'generic';
}
