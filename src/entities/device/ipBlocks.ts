/** A dotted address in the parts that lists show and sort by. */
export interface IpBlocks {
  first: string;
  second: string;
  third: string;
  last: string;
  first_2: string;
  last_2: string;
}

export function ipBlocksOf(address: string | null | undefined): IpBlocks | undefined {
  const [first, second, third, last] = address?.split('.') ?? [];
  if (!first || !second || !third || !last) return undefined;
  return { first, second, third, last, first_2: `${first}.${second}`, last_2: `${third}.${last}` };
}
