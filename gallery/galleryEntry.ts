import type { ComponentType } from 'react';

/**
 * How to add an entry: put `Button.gallery.tsx` beside `Button.tsx` and export `entry` from it.
 *
 *   export const entry: GalleryEntry = {
 *     name: 'Button',
 *     use: 'For what happens at once. To go elsewhere: a link.',
 *     examples: { Variants, 'While it works': Loading },
 *   };
 *
 * Each example is a component of its own. The gallery draws it on light and on dark ground, so it
 * sets no ground itself. Use names and texts from our field, and a name with markup in it where a
 * component takes a text. `<Show state="hover">` around a control shows it hovered, pressed or
 * focused. `/gallery/#Button` shows one entry alone.
 */
export interface GalleryEntry {
  name: string;
  /** In a line when to take it, and when something else. */
  use?: string;
  examples: Record<string, ComponentType>;
  /** For what covers the page, or brings its own ground: drawn once. */
  isDrawnOnce?: boolean;
}
