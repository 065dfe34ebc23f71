import { logFailure } from '@/api/failure';
import { now } from '@/platform/dates';
import { switchDemoOn } from '@/platform/demo';
import { rootScope } from '@/platform/rootScope';
import { forgetDeployment } from '@/platform/settings';
import { createSampleService } from '../../sample-service/service';
import { keepDownloads } from './keepDownloads';
import { keepFiles } from './keepFiles';
import { lineTo } from './lineTo';
import { PassingStorage } from './PassingStorage';
import { openWith } from './pageWindows';
import { shippedAnswer } from './shippedAnswer';

/**
 * Puts the service itself onto the page, for as long as that lives: no request leaves it, and nothing of
 * what people do stays behind.
 */
export function openDemo(): void {
  switchDemoOn();
  forgetDeployment();
  const files = keepFiles();
  // Not before: the first screen would wait for all the others.
  rootScope.$on('UserLoggedInEvent', () => {
    files.fetchAhead().catch((error) => logFailure('The demo still needs the network', error));
  });

  const service = createSampleService({ isDemo: true, now });
  const { private_ip, port } = service.records.collectorPlace;
  const collector = `http://${private_ip}:${port}`;
  const replace = (name: keyof typeof globalThis, value: unknown) =>
    Object.defineProperty(globalThis, name, { value });

  replace('localStorage', new PassingStorage());
  // It tells as whom this tab's person acts, who comes back after the demo.
  replace('sessionStorage', new PassingStorage());
  replace('WebSocket', lineTo(service));
  replace('Worker', workerFrom(files.addressOf));
  replace('fetch', async (...asked: Parameters<typeof fetch>) => {
    const request = new Request(...asked);
    const answer = (await files.answer(request)) ?? shippedAnswer(request);
    if (answer) return answer;
    const { origin, pathname } = new URL(request.url);
    return service.fetch(
      origin === collector
        ? new Request(new URL(`/sample/collector${pathname}`, location.href), request)
        : request,
    );
  });
  keepDownloads();
  const isAnswered = ({ origin, pathname }: URL) =>
    origin === collector || (origin === location.origin && pathname !== location.pathname);
  replace('open', openWith(window.open.bind(window), isAnswered));
}

const workerFrom = (addressOf: (url: string) => string) =>
  class extends Worker {
    constructor(url: string | URL, options?: WorkerOptions) {
      super(addressOf(String(url)), options);
    }
  };
