import { type AddressHalves, halvesOf } from '@/platform/addressHalves';

/** A dotted address in the parts that lists show and sort by. */
export interface IpBlocks extends AddressHalves {
  first: string;
  second: string;
  third: string;
  last: string;
}

export function ipBlocksOf(address: string | null | undefined): IpBlocks | undefined {
  const [first, second, third, last] = address?.split('.') ?? [];
  if (!address || !first || !second || !third || !last) return undefined;
  return { first, second, third, last, ...halvesOf(address) };
}
