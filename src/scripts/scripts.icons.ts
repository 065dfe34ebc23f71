type ScriptIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends ScriptIcons {}
}

export const icons = {
  library: 'library',
  play: 'play',
  protocols: 'cable',
  setup: 'sliders-horizontal',
  variables: 'gauge',
} as const;
