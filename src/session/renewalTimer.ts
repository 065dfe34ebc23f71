import { runAfter } from '@/platform/lifetime';

const AHEAD = 120_000;
/** Browsers keep a delay in 32 bits; a longer one would fire at once. */
const LONGEST_DELAY = 2 ** 31 - 1;

/** A token is renewed two minutes before it expires; a short-lived one half-way through its life. */
function renewalDelay(expirationInSeconds: number): number {
  const lifetime = expirationInSeconds * 1000;
  return Math.min(Math.max(lifetime - AHEAD, lifetime / 2, 1000), LONGEST_DELAY);
}

export function scheduleRenewal(
  expirationInSeconds: number,
  renew: () => void,
  lifetime: AbortSignal,
): void {
  runAfter(renewalDelay(expirationInSeconds), renew, lifetime);
}
