/**
 * Names the table's icons and adds those names to the `Icons` that SvgIcon knows.
 */
type TableIcons = typeof icons;
declare module '../SvgIcon' {
  interface Icons extends TableIcons {}
}

export const icons = {
  'edit-column': 'ellipsis-vertical',
  'no-sorting': 'arrow-up-down',
  pinned: 'pin',
  'sorted-down': 'arrow-down',
  'sorted-up': 'arrow-up',
} as const;
