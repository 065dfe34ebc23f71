/*
 * Makes a class that stands in for WebSocket and connects to a service object in the same page.
 * Two event targets carry the traffic: what the application sends is dispatched on the far one,
 * what the service sends is told on the near one. A line connects one microtask after it is made,
 * and closing from either end informs both.
 */
import type { SampleService } from '../../sample-service/service';

const CLOSED = 3;

type Handler = ((event: Event) => void) | null;

/** A `WebSocket` whose other end is a service on this very page. */
export function lineTo(service: SampleService, onOpened: (line: WebSocket) => void = () => {}) {
  class Line {
    static readonly CONNECTING = 0;
    static readonly OPEN = 1;
    static readonly CLOSING = 2;
    static readonly CLOSED = CLOSED;
    readyState = Line.CONNECTING;
    onopen: Handler = null;
    onmessage: Handler = null;
    onclose: Handler = null;
    onerror: Handler = null;
    /** What the application listens to, and what the service does. */
    private readonly near = new EventTarget();
    private readonly far = new EventTarget();
    /**
     * Fields are set in order, so the near target must stand above this line. Binding is needed
     * because the line itself is no EventTarget.
     */
    readonly addEventListener = this.near.addEventListener.bind(this.near);
    readonly removeEventListener = this.near.removeEventListener.bind(this.near);

    constructor(readonly url: string) {
      onOpened(this as unknown as WebSocket);
      // Whoever makes the socket can only listen to it afterwards.
      queueMicrotask(() => this.connect());
    }

    send(data: string): void {
      this.far.dispatchEvent(new MessageEvent('message', { data }));
    }

    close(): void {
      // The state changes before anybody is told, so a listener that closes the line again ends
      // here instead of looping.
      if (this.readyState === CLOSED) return;
      this.readyState = CLOSED;
      this.far.dispatchEvent(new Event('close'));
      this.tell('close', new Event('close'));
    }

    private connect(): void {
      const isTaken = service.connect(new URL(this.url, location.href), {
        // Delayed by a microtask: what the service sends while it is still accepting the line
        // arrives after the open event.
        send: (data) =>
          queueMicrotask(() => this.tell('message', new MessageEvent('message', { data }))),
        close: () => this.close(),
        addEventListener: (type: string, listener: (event: never) => void) =>
          this.far.addEventListener(type, listener as (event: Event) => void),
      });
      // A refused line goes straight to closed and never tells of an opening.
      if (!isTaken) {
        this.close();
        return;
      }
      this.readyState = Line.OPEN;
      this.tell('open', new Event('open'));
    }

    private tell(type: 'open' | 'message' | 'close', event: Event): void {
      this[`on${type}`]?.(event);
      this.near.dispatchEvent(event);
    }
  }
  return Line as unknown as typeof WebSocket;
}
