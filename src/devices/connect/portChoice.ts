const USUAL_PORTS: Record<string, string | undefined> = { rdp: '3389', telnet: '23', ssh: '22' };
const LAST_PORT = 65_535;

/** The usual port of a protocol, unless somebody has typed another one. */
export function portFor(protocol: string, port: string): string {
  const isTyped = port !== '' && !Object.values(USUAL_PORTS).includes(port);
  return isTyped ? port : (USUAL_PORTS[protocol] ?? '');
}

export const isPossiblePort = (port: string): boolean => /^[1-9]\d{0,4}$/.test(port);

/** What was meant by a port that there is not. */
export const cappedPort = (port: string): string =>
  Number(port) > LAST_PORT ? String(LAST_PORT) : port;
