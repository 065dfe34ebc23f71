import type { TextKey } from './texts';

/** What somebody may do: `true`, or the text that tells them why not. */
export type Right = true | TextKey;
