import type { World } from './records';

/** The part of a websocket that the service needs; both ends of a real one have it. */
export interface SampleSocket {
  send(text: string): void;
  close(code?: number, reason?: string): void;
  addEventListener(type: 'message', listener: (event: { data: unknown }) => void): void;
  addEventListener(type: 'close', listener: () => void): void;
}

/**
 * What a `*.sockets.ts` file exports as `openSocket`: takes the socket and answers true when the
 * address is one of its own.
 */
export type OpenSocket = (world: World, url: URL, socket: SampleSocket) => boolean;
