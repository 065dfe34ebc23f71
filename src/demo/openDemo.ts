import { logFailure } from '@/api/failure';
import { now } from '@/platform/dates';
import { switchDemoOn } from '@/platform/demo';
import { rootScope } from '@/platform/rootScope';
import { forgetDeployment } from '@/platform/settings';
import { createSampleService } from '../../sample-service/service';
import { keepFiles } from './keepFiles';
import { lineTo } from './lineTo';
import { PassingStorage } from './PassingStorage';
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

  const put = (name: keyof typeof globalThis, value: unknown) =>
    Object.defineProperty(globalThis, name, { value });
  put('localStorage', new PassingStorage());
  put('WebSocket', lineTo(service));
  put('Worker', workerFrom(files.addressOf));
  put('fetch', async (...asked: Parameters<typeof fetch>) => {
    const request = new Request(...asked);
    return (await files.answer(request)) ?? shippedAnswer(request) ?? service.fetch(request);
  });
}

const workerFrom = (addressOf: (url: string) => string) =>
  class extends Worker {
    constructor(url: string | URL, options?: WorkerOptions) {
      super(addressOf(String(url)), options);
    }
  };
