/** The colours that callers name; each is a custom property of tokens.css. */
export const colorNames = [
  'light-blue',
  'dark-blue',
  'dark-night',
  'darkest-night',
  'online',
  'online-rgba-70',
  'offline',
  'offline-rgba-70',
  'offline-opaque-10',
  'favourites',
  'notice',
  'shell',
  'white',
  'full-white',
  'light',
  'very-light-gray',
  'light-gray',
  'sad-sky',
  'section-gray',
  'medium-gray',
  'dark-gray',
  'black',
  'full-black',
  'borders-gray',
  'column-gray',
  'light-silver',
  'light-blue-border',
  'favourites-border',
  'offline-border',
  'btn-action-grad-end',
  'btn-action-text-shadow',
  'btn-action-hover-grad-start',
  'btn-action-hover-grad-end',
  'btn-action-negative-grad-start',
  'btn-create-grad-end',
  'btn-create-hover-grad-start',
  'btn-create-hover-grad-end',
  'btn-control-full-bg-grad-start',
  'btn-control-full-bg-grad-end',
  'btn-control-full-bg-inner-shadow',
  'btn-control-grad-end',
] as const;

export type ColorName = (typeof colorNames)[number];

const aliases: Partial<Record<ColorName, string>> = { white: 'full-white', black: 'full-black' };

const inks: Partial<Record<ColorName, string>> = {
  'light-blue': 'accent-ink',
  'dark-blue': 'ink',
  'dark-night': 'ink',
  'darkest-night': 'ink',
  'dark-gray': 'ink-soft',
  'medium-gray': 'ink-soft',
  'section-gray': 'ink-off',
  'sad-sky': 'ink-off',
  online: 'online-ink',
  notice: 'issue-ink',
  favourites: 'issue-ink',
  offline: 'offline-ink',
  shell: 'shell-ink',
};

/**
 * The custom property that draws a text or an icon in a colour. Many colours of the palette are too
 * pale for that on white, so they stand for the role that is readable on the ground below.
 */
export function mapColors(name: ColorName): string {
  return inks[name] ?? aliases[name] ?? name;
}

export function inkColor(name: ColorName): string {
  return `rgb(var(--${mapColors(name)}))`;
}

/** The colour itself, for areas and borders. */
export function fillColor(name: ColorName, opacity?: number): string {
  const variable = `var(--${aliases[name] ?? name})`;
  return opacity === undefined ? `rgb(${variable})` : `rgba(${variable}, ${opacity})`;
}
