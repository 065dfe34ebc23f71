type PlatformIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends PlatformIcons {}
}

/** What the collectors of sites run on; they stand for the platforms' own pictures. */
export const icons = {
  'debian-logo': 'server',
  docker: 'container',
  luxul: 'router',
  'qnap-logo': 'hard-drive',
  raspberry: 'circuit-board',
  'readynas-logo': 'hard-drive',
  'synology-logo': 'columns-4',
  'ubuntu-logo': 'server',
  'windows-logo': 'grid-2x2',
} as const;
