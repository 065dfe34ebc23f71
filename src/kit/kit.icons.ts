type KitIcons = typeof icons;
declare module './SvgIcon' {
  interface Icons extends KitIcons {}
}

export const icons = {
  'site-explorer': 'map-pin',
  sort: 'arrow-down-a-z',
  search: 'search',
  warning: 'triangle-alert',
  tick: 'check',
  cross: 'x',
  'arrow-back': 'arrow-left',
  'chevron-right': 'chevron-right',
} as const;
