type ToolsIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends ToolsIcons {}
}

export const icons = {
  internet: 'globe',
  'network-stroke': 'network',
  'speed-test': 'gauge',
} as const;
