const sizes = ['tiny', 'extra-small', 'very-small', 'small', 'normal', 'large', 'extra-large'];

/** A word, its place among the sizes, or a class of the screen's own. */
export type ClassicIconSize = string | number;

export function iconSizeClass(size: ClassicIconSize | undefined): string | undefined {
  const word = typeof size === 'number' ? sizes[Math.max(size, 0)] : size;
  return word && sizes.includes(word) ? `size-${word}` : word;
}
