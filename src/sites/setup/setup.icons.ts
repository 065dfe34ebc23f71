/**
 * Maps the icon names of the platforms to general pictures, and merges these names into the kit's
 * Icons interface, so that its types know them.
 */
type SetupIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends SetupIcons {}
}

/** Used in place of the platforms' logos. */
export const icons = {
  'platform-windows': 'grid-2x2',
  'platform-linux': 'server',
  'platform-docker': 'container',
  'platform-virtualbox': 'box',
  'platform-vmware': 'layers',
  'platform-proxmox': 'server-cog',
  'platform-box': 'router',
  'platform-raspberry': 'circuit-board',
  'platform-synology': 'columns-4',
  'platform-nas': 'hard-drive',
  'platform-protectli': 'pc-case',
} as const;
