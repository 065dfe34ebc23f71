/** By the numbers that other parts of the application know them by; 0 is none. */
export const AUTHENTICATION_PROTOCOL = [
  undefined,
  'MD5',
  'SHA',
  'SHA224',
  'SHA256',
  'SHA384',
  'SHA512',
] as const;

/** The same, as the service spells them in the default of a site. */
export const AUTHENTICATION_PROTOCOL_REST = [
  undefined,
  'MD5',
  'SHA',
  'SHA-224',
  'SHA-256',
  'SHA-384',
  'SHA-512',
] as const;

export const ENCRYPTION_METHOD = [undefined, 'DES', 'AES', 'AES256B', 'AES256R'] as const;

/** All that older collectors can do. */
export const BASIC_PROTOCOLS: readonly unknown[] = ['MD5', 'SHA', 'DES', 'AES'];

/** Null for a name that isn't among them. */
export function protocolId(
  protocols: readonly (string | undefined)[],
  name: string | null | undefined,
): number | null {
  const index = protocols.indexOf(name ?? undefined);
  return index < 0 ? null : index;
}
