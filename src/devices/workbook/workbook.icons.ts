/**
 * Gives the workbook feature its icons and makes their names known to the icon kit's types.
 */
type WorkbookIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends WorkbookIcons {}
}

export const icons = {
  'double-arrow-up': 'chevrons-up',
  becomes: 'arrow-right',
} as const;
