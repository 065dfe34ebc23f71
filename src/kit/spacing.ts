/** The spacing attributes with the properties they set; one side comes after all sides. */
export const spacingProperties = {
  gap: ['gap'],
  p: ['padding'],
  px: ['padding-left', 'padding-right'],
  py: ['padding-top', 'padding-bottom'],
  pt: ['padding-top'],
  pr: ['padding-right'],
  pb: ['padding-bottom'],
  pl: ['padding-left'],
  m: ['margin'],
  mx: ['margin-left', 'margin-right'],
  my: ['margin-top', 'margin-bottom'],
  mt: ['margin-top'],
  mr: ['margin-right'],
  mb: ['margin-bottom'],
  ml: ['margin-left'],
} as const;

/**
 * Callers write the key; the word ends the class name, so `p` with `sm` gives `tvx-p-small`.
 */
export const spacingWords = {
  xxs: 'extra-extra-small',
  xs: 'extra-small',
  sm: 'small',
  md: 'medium',
  lg: 'large',
  xl: 'extra-large',
  none: 'none',
} as const;

/** Steps of the base unit. */
export const spacingSteps = [0, 0.5, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;

export type SpacingAttribute = keyof typeof spacingProperties;
/**
 * `Object.keys` is typed as plain strings, hence the cast. The order is that of the table.
 */
export const spacingAttributes = Object.keys(spacingProperties) as SpacingAttribute[];

export type Spacing = keyof typeof spacingWords | (typeof spacingSteps)[number];

/**
 * Both lookups compare strictly, so the string "2" is no step. Anything that is neither step nor
 * token, `undefined` included, gives an empty string.
 */
export function spacingClass(attribute: SpacingAttribute, spacing: unknown): string {
  const step = spacingSteps.find((known) => known === spacing);
  // Compared with `undefined` because 0 is a step too: `m` with 0 gives `tvx-m-0`. The dot of 0.5
  // becomes an underscore, as in `tvx-p-0_5`.
  if (step !== undefined) return `tvx-${attribute}-${String(step).replace('.', '_')}`;
  const word = Object.entries(spacingWords).find(([token]) => token === spacing)?.[1];
  return word ? `tvx-${attribute}-${word}` : '';
}
