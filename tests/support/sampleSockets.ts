import { vi } from 'vitest';
import type { SampleService } from '../../sample-service/service';

type Listener = (event: { data: unknown }) => void;

/** Lets websockets reach the sample service. Gives those that were opened, the latest last. */
export function connectSockets(service: SampleService) {
  const opened: SampleLine[] = [];

  class SampleLine {
    static readonly OPEN = 1;
    readyState = 0;
    onopen = () => {};
    onclose = () => {};
    onmessage = (_event: { data: string }) => {};
    private readonly listeners: { type: string; listener: Listener }[] = [];

    constructor(url: string) {
      opened.push(this);
      const end = {
        send: (data: string) => queueMicrotask(() => this.onmessage({ data })),
        close: () => this.close(),
        addEventListener: (type: string, listener: Listener) => {
          this.listeners.push({ type, listener });
        },
      };
      queueMicrotask(() => {
        if (!service.connect(new URL(url), end)) return this.close();
        this.readyState = SampleLine.OPEN;
        this.onopen();
      });
    }

    send(data: string) {
      this.tell('message', data);
    }

    close() {
      if (this.readyState === 3) return;
      this.readyState = 3;
      this.tell('close');
      this.onclose();
    }

    private tell(type: string, data?: string) {
      for (const one of this.listeners) if (one.type === type) one.listener({ data });
    }
  }

  vi.stubGlobal('WebSocket', SampleLine);
  return opened;
}
