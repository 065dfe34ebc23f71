import type { Spacing, SpacingAttribute } from './spacing';

/** The classes behind the layout attributes, by value. */
export const layoutClasses = {
  center: {
    both: 'tvx-display-flex tvx-justify-content-center tvx-align-items-center',
    vertically: 'tvx-display-flex tvx-align-items-center',
    horizontally: 'tvx-display-flex tvx-justify-content-center',
  },
  display: {
    flex: 'tvx-display-flex',
    'inline-flex': 'tvx-display-inline-flex',
    block: 'tvx-display-block',
    'inline-block': 'tvx-display-inline-block',
    inline: 'tvx-display-inline',
    grid: 'tvx-display-grid',
  },
  flexDirection: {
    row: 'tvx-flex-direction-row',
    'row-reverse': 'tvx-flex-direction-row-reverse',
    column: 'tvx-flex-direction-column',
    'column-reverse': 'tvx-flex-direction-column-reverse',
  },
  justifyContent: {
    'flex-start': 'tvx-justify-content-flex-start',
    'flex-end': 'tvx-justify-content-flex-end',
    center: 'tvx-justify-content-center',
    'space-between': 'tvx-justify-content-space-between',
    'space-around': 'tvx-justify-content-space-around',
  },
  alignItems: {
    'flex-start': 'tvx-align-items-flex-start',
    'flex-end': 'tvx-align-items-flex-end',
    center: 'tvx-align-items-center',
  },
  alignContent: {
    'flex-start': 'align-content-flex-start',
    'flex-end': 'align-content-flex-end',
    center: 'align-content-center',
    'space-between': 'align-content-space-between',
    'space-around': 'align-content-space-around',
  },
  flexWrap: {
    nowrap: 'tvx-flex-nowrap',
    wrap: 'tvx-flex-wrap',
    'wrap-reverse': 'tvx-flex-wrap-reverse',
  },
  flexGrow: { true: 'tvx-flex-grow', none: 'tvx-flex-nogrow' },
  flexResize: { true: 'tvx-flex-resize', none: 'tvx-flex-noresize' },
  flexShrink: { true: 'tvx-flex-shrink', none: 'tvx-flex-noshrink' },
  width: { '100%': 'tvx-full-width', grow: 'tvx-grow-width' },
  height: { '100%': 'tvx-full-height' },
  size: {
    small: 'tvx-font-size-small',
    light: 'tvx-font-size-light',
    normal: 'tvx-font-size-normal',
    big: 'tvx-font-size-big',
    huge: 'tvx-font-size-huge',
  },
  fontStyle: {
    bold: 'tvx-font-bold',
    italic: 'tvx-font-italic',
    light: 'tvx-font-light',
    'bold italic': 'tvx-font-bold tvx-font-italic',
    'light italic': 'tvx-font-light tvx-font-italic',
  },
  transform: { uppercase: 'tvx-uppercase' },
  ellipsis: { true: 'tvx-text-ellipsis' },
  isLink: { true: 'tvx-is-link' },
  noSelect: { true: 'tvx-no-select' },
  wordBreak: { breakAll: 'tvx-break-all', breakWord: 'tvx-break-word' },
} as const;

type Flag<Value> = Value extends 'true' ? boolean : Value;
type LayoutValues = {
  [Name in keyof typeof layoutClasses]?:
    | Flag<keyof (typeof layoutClasses)[Name]>
    | null
    | undefined;
};
type SpacingValues = { [Name in SpacingAttribute]?: Spacing | null | undefined };

/** What `Box`, `Label`, `Button` and the other drawing components take to lay themselves out. */
export interface LayoutAttributes extends LayoutValues, SpacingValues {}
