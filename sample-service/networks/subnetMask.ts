/**
 * Works on IPv4 addresses as texts of 32 binary digits.
 */
const ONES = /^1*0*$/;

/** Nothing where the text is no IPv4 address. */
export function bitsOf(address: unknown): string | undefined {
  const parts = String(address).split('.');
  const isAddress =
    parts.length === 4 && parts.every((part) => /^\d{1,3}$/.test(part) && Number(part) <= 255);
  if (!isAddress) return undefined;
  return parts.map((part) => Number(part).toString(2).padStart(8, '0')).join('');
}

/**
 * The word 'none' fails the pattern, so text that is no address is no mask.
 */
export const isMask = (mask: unknown): boolean => ONES.test(bitsOf(mask) ?? 'none');

export const prefixLength = (mask: string): number => bitsOf(mask)?.replaceAll('0', '').length ?? 0;
