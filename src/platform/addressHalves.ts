/** A dotted address in two halves: lists show the second one stronger. */
export interface AddressHalves {
  first_2: string;
  last_2: string;
}

export function halvesOf(address: string): AddressHalves {
  const parts = address.split('.');
  return { first_2: parts.slice(0, 2).join('.'), last_2: parts.slice(2, 4).join('.') };
}

/** For rows that show a dash where there is no address. */
export const computeIPBlocksProp = (address: string | null | undefined): AddressHalves | '-' =>
  address ? halvesOf(address) : '-';
