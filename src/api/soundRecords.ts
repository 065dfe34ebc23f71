import { logFailure } from './failure';

/**
 * One broken record among many must not take the others along: it is left out, and the log tells so.
 * `needs` names what a record can't be shown without, `texts` what has to be words besides.
 */
export function soundRecords<Entry>(
  entries: readonly Entry[] | null | undefined,
  what: string,
  needs: readonly (keyof Entry & string)[] = [],
  texts: readonly (keyof Entry & string)[] = [],
): Entry[] {
  if (!Array.isArray(entries)) {
    if (entries) logFailure(`${what} goes without broken records:`, 'it is no list');
    return [];
  }
  const sound = entries.filter(
    (entry) =>
      isThere(entry) &&
      needs.every((name) => isThere(entry[name])) &&
      texts.every((name) => typeof entry[name] === 'string'),
  );
  const broken = entries.length - sound.length;
  if (broken > 0)
    logFailure(`${what} goes without broken records:`, `${broken} of ${entries.length}`);
  return sound;
}

const isThere = (value: unknown): boolean => value !== undefined && value !== null;
