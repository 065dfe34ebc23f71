const OPENABLE = ['http:', 'https:', 'mailto:', 'tel:'];

/** Addresses come from the service and from devices too: a script address must never run. */
export function openableAddress(address: string): string | undefined {
  if (!URL.canParse(address, document.baseURI)) return undefined;
  const { protocol, href } = new URL(address, document.baseURI);
  return OPENABLE.includes(protocol) ? href : undefined;
}
