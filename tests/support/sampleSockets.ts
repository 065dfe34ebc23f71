import { vi } from 'vitest';
import { lineTo } from '@/demo/lineTo';
import type { SampleService } from '../../sample-service/service';

/** Lets websockets reach the sample service. Gives those that were opened, the latest last. */
export function connectSockets(service: SampleService): WebSocket[] {
  const opened: WebSocket[] = [];
  vi.stubGlobal(
    'WebSocket',
    lineTo(service, (line) => opened.push(line)),
  );
  return opened;
}
