type ActivityIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends ActivityIcons {}
}

export const icons = {
  'log-rdp': 'screen-share',
  'log-restored': 'history',
  'log-script': 'braces',
  'log-snapshot': 'camera',
  'log-video': 'video',
  'log-vpn': 'key-round',
  'log-web': 'globe',
  note: 'sticky-note',
} as const;
