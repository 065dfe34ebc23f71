const labels: Readonly<Record<string, string>> = {
  syno: 'synology',
  qnap: 'QNAP',
  ubuntu_core_public: 'ubuntu',
  ubuntu_core_private: 'tarvex',
  ubuntu_core_virtualbox: 'virtualBox',
  netgear: 'ReadyNAS',
  docker: 'Docker',
  win: 'Windows',
};

/** What the collector of a site runs on, as people call it. */
export function platformLabel(platform: string | null | undefined, isTarvexBox: boolean): string {
  if (platform === 'raspberry' && isTarvexBox) return 'tarvex';
  return (platform && Object.hasOwn(labels, platform) && labels[platform]) || platform || '-';
}
