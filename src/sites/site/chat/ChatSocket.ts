import { inject } from '@/platform/injector';
import { runAfter } from '@/platform/lifetime';
import { liveChanged } from '@/platform/live';
import { chatSocketOpener } from './chatSocketOpener';

interface Listener {
  type: string;
  // biome-ignore lint/suspicious/noExplicitAny: each type of message has data of its own
  hear: (data: any) => void;
}

const LONGEST_DELAY = 600;
/** A connection that ends sooner was refused: redialling at once would go on for ever. */
const LASTS = 10_000;

/** A websocket to support that stays open: it dials again, ever more patiently, until it is closed. */
export class ChatSocket {
  private readonly listeners: Listener[] = [];
  private readonly life = new AbortController();
  private socket: WebSocket | undefined;
  /** Seconds. */
  private delay = 0;
  /** The wait before the next attempt to connect. */
  private pause: AbortController | undefined;

  constructor() {
    this.open();
    addEventListener('online', () => this.dialNow(), { signal: this.life.signal });
  }

  get isOpen(): boolean {
    return this.socket?.readyState === WebSocket.OPEN;
  }

  onMessage(type: string, hear: Listener['hear']): void {
    this.listeners.push({ type, hear });
  }

  removeEventListener(hear: Listener['hear']): void {
    const index = this.listeners.findIndex((listener) => listener.hear === hear);
    if (index >= 0) this.listeners.splice(index, 1);
  }

  /** What is sent while there is no connection is lost. */
  send(type: string, data: object): void {
    if (this.isOpen) this.socket?.send(JSON.stringify({ type, data }));
  }

  /** After a long time without a network, or a refusal, the next attempt may be minutes away. */
  dialNow(): void {
    if (this.pause) this.open();
  }

  close(): void {
    this.life.abort();
    this.socket?.close();
  }

  private open(): void {
    this.pause?.abort();
    this.pause = undefined;
    this.delay = Math.min(this.delay + 1, LONGEST_DELAY);
    const ended = new AbortController();
    try {
      const socket = chatSocketOpener.open();
      this.socket = socket;
      socket.onopen = () => {
        runAfter(LASTS, () => (this.delay = 0), ended.signal);
        socket.send(JSON.stringify({ 'X-Session-Token': inject('authService').getSessionToken() }));
      };
      socket.onmessage = ({ data }) => {
        this.tell(String(data));
        liveChanged();
      };
      socket.onclose = () => {
        ended.abort();
        liveChanged();
        this.pause = new AbortController();
        const waiting = AbortSignal.any([this.life.signal, this.pause.signal]);
        runAfter(this.delay * 1000, () => this.open(), waiting);
      };
    } catch (error) {
      console.error('Websocket Error - ', error);
    }
  }

  private tell(frame: string): void {
    const { type, data } = parse(frame);
    for (const listener of [...this.listeners]) if (listener.type === type) listener.hear(data);
  }
}

function parse(frame: string): { type?: unknown; data?: unknown } {
  try {
    return JSON.parse(frame) ?? {};
  } catch {
    return {};
  }
}
