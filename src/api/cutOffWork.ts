import { sessionLifetime } from '@/platform/lifetime';
import { liveChanged } from '@/platform/live';

let next = sessionLifetime.signal;
let cutOff: readonly string[] = [];

/** What work on many things did not reach any more when the last session ended, in words. */
export const cutOffWork = (): readonly string[] => (next === sessionLifetime.signal ? cutOff : []);

/** Without names: somebody else may sit there by now. */
export function noteCutOff(what: string): void {
  cutOff = [...cutOffWork(), what];
  next = sessionLifetime.signal;
  liveChanged();
}
