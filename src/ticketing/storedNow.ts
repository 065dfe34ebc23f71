import { translate } from '@/kit/kit.texts';

/** Stands below a field that a colleague has changed as well, until both are the same. */
export const storedNow = (theirs: unknown, shown: string): string | undefined =>
  theirs === shown ? undefined : translate('KIT.STORED_NOW', { text: String(theirs ?? '') });
