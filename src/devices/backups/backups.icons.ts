/**
 * Adds the icon names of the backups to those that SvgIcon knows.
 */
type BackupIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends BackupIcons {}
}

export const icons = {
  'add-configuration': 'upload',
  backup: 'save',
  'backup-current': 'file-check',
  'backup-past': 'file-clock',
  restore: 'history',
} as const;
