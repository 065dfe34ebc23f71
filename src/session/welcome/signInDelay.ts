const AFTER_A_RETURN = 500;

interface Arrival {
  isNative: boolean;
  /** The start did not reach the service, and the stored session may still be good. */
  isRetry: boolean;
  /** The screen before. */
  from: string;
}

/**
 * Milliseconds until the sign-in opens by itself. A phone shows what the product is first, except to
 * people who come back; there it opens when asked.
 */
export function signInDelay({ isNative, isRetry, from }: Arrival): number | undefined {
  if (!isNative || isRetry) return 0;
  return from.startsWith('app.') ? AFTER_A_RETURN : undefined;
}
