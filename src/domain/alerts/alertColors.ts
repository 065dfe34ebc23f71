/** The colour that stands for each tag of a shared alert. */
export const ALERT_COLORS = {
  RED: 'offline',
  GREEN: 'online',
  YELLOW: 'favourites',
  BLUE: 'light-blue',
} as const;

type Tag = keyof typeof ALERT_COLORS;

/** Its owner chose it; a tag that we don't know is blue. */
export function knownTag(tag: string | null | undefined): Tag {
  const known = tag?.toUpperCase() ?? '';
  return Object.hasOwn(ALERT_COLORS, known) ? (known as Tag) : 'BLUE';
}
