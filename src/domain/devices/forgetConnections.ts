import { liveChanged } from '@/platform/live';
import { entryNames, removeEntry } from '@/platform/storedEntries';

/** Whether a link into a device is stored under this name. */
export const isConnection = (name: string): boolean => /tarvex\.agent\d+\.device.*\.c2e/.test(name);

/**
 * They lead into the devices without a password, and the next person here may be somebody else. The
 * sign-out asks for it, so this comes with the first script, and what else is done with them does not.
 */
export const forgetConnections = (): void => forgetWhere(isConnection);

/** Forgets the links whose entries have such a name. */
export function forgetWhere(isMeant: (name: string) => boolean): void {
  for (const name of entryNames()) if (isMeant(name)) removeEntry(name);
  liveChanged();
}
