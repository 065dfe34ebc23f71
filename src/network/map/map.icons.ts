/**
 * Gives the map's icon names their drawings and merges the names into the interface of SvgIcon.
 */
type MapIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends MapIcons {}
}

export const icons = {
  'device-group': 'layers',
  internet: 'globe',
  'map-drawing': 'pen-tool',
  'map-picture': 'image',
  'map-sheet': 'table-2',
  'node-locked': 'lock',
  'node-power': 'zap',
} as const;
