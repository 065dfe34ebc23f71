/**
 * Gives the icons of the layers their names and merges them into the `Icons` of `SvgIcon`; `as
 * const` keeps each value a literal type.
 */
type LayerIcons = typeof icons;
declare module '../SvgIcon' {
  interface Icons extends LayerIcons {}
}

export const icons = {
  'arrow-up': 'chevron-up',
  notice2: 'triangle-alert',
  tick2: 'check',
  'tick-stroke': 'circle-check',
  'alert-stroke': 'circle-alert',
} as const;
