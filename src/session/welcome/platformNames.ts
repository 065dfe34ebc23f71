/** What a collector runs on, by the name of its logo. */
export const platformNames: Record<string, string> = {
  'tarvex-box': 'Tarvex Box',
  'raspberry-pi': 'Raspberry Pi',
  synology: 'Synology',
  qnap: 'QNAP',
  netgear: 'NETGEAR',
  luxul: 'Luxul',
  windows: 'Windows',
  ubuntu: 'Ubuntu',
  debian: 'Debian',
  docker: 'Docker',
  virtualbox: 'VirtualBox',
};
