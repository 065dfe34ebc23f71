import { createServer, type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { networkInterfaces } from 'node:os';

/** Where collectors answer, and what the page's content policy lets the phone application ask. */
const PORT = 3000;
/** Where the sample service has the collector's own pages. */
const PAGES = '/sample/collector';
const PRIVATE = /^(10\.|192\.168\.|172\.(1[6-9]|2\d|3[01])\.)/;

/** The application only trusts addresses of private networks with who is signed in. */
export function ownAddress(): string {
  const addresses = Object.values(networkInterfaces()).flatMap((all) => all ?? []);
  return addresses.find(({ address }) => PRIVATE.test(address))?.address ?? '127.0.0.1';
}

/**
 * Plays a collector that waits on this machine's own network, as long as the page's server runs. Settles
 * with where it is: on another port where this one is taken.
 */
export async function serveCollector(
  page: Server,
  answer: RequestListener,
): Promise<{ private_ip: string; port: number }> {
  await new Promise((resolve) => page.once('listening', resolve));
  const server = createServer((request, response) => {
    // Resolved first: nothing else of the sample service is for this network.
    const { pathname } = new URL(request.url ?? '/', 'http://collector');
    request.url = PAGES + pathname;
    answer(request, response);
  }).unref();
  page.once('close', () => server.close());
  const private_ip = ownAddress();
  await new Promise<void>((resolve) => {
    server.once('listening', resolve);
    server.once('error', () => server.listen(0, private_ip));
    server.listen(PORT, private_ip);
  });
  return { private_ip, port: (server.address() as AddressInfo).port };
}
