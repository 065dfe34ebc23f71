/** First and last address. */
export type AddressRange = readonly [first: string, last: string];

/** The network that an address is in, by its prefix length or dotted mask. */
export function addressRange(address: string, mask: number | string): AddressRange {
  const bits = typeof mask === 'number' ? prefixMask(mask) : octetsOf(mask);
  const octets = octetsOf(address);
  const first = octets.map((octet, index) => octet & (bits[index] ?? 255));
  const last = octets.map((octet, index) => octet | ((bits[index] ?? 255) ^ 255));
  return [first.join('.'), last.join('.')];
}

const octetsOf = (text: string): number[] => text.split('.').map(Number);

const prefixMask = (length: number): number[] =>
  [0, 8, 16, 24].map((start) => 256 - 2 ** (8 - Math.min(8, Math.max(0, length - start))));
