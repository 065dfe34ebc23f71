import { logFailure } from './failure';
import { type Kinds, soundFields } from './soundFields';

/**
 * One broken record among many must not take the others along: it is left out, and the log tells so.
 * `needs` names what a record can't be shown without, `kinds` what its fields hold (`soundFields`).
 */
export function soundRecords<Entry>(
  entries: readonly Entry[] | null | undefined,
  what: string,
  needs: readonly (keyof Entry & string)[] = [],
  kinds: Kinds<NoInfer<Entry>> = {},
): Entry[] {
  if (!Array.isArray(entries)) {
    if (entries) logFailure(`${what} goes without broken records:`, 'it is no list');
    return [];
  }
  const sound = entries
    .filter(isThere)
    .map((entry) => soundFields(entry, kinds))
    .filter((entry) => needs.every((name) => isThere(entry[name])));
  const broken = entries.length - sound.length;
  if (broken > 0)
    logFailure(`${what} goes without broken records:`, `${broken} of ${entries.length}`);
  return sound;
}

const isThere = (value: unknown): boolean => value !== undefined && value !== null;
