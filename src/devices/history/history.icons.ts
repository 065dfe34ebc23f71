type HistoryIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends HistoryIcons {}
}

export const icons = {
  'config-change': 'file-cog',
  misalignment: 'file-diff',
  'ip-change': 'arrow-up-down',
  'ip-conflict-detected': 'split',
  'ip-conflict-resolved': 'merge',
  unknown: 'info',
} as const;
