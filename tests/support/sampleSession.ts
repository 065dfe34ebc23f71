import { afterAll, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import './allServices';
import { admitUser } from '@/shell/admitUser';
import {
  createSampleService,
  type SampleOptions,
  type SampleService,
} from '../../sample-service/service';

// Its timers would go on when there is no page any more.
afterAll(() => sessionLifetime.end());

/**
 * Puts the sample service behind `fetch`: what a test sends goes the whole way. Nothing happens on
 * its networks but what the test causes.
 */
export function serveSample(options: SampleOptions = { sites: 12 }): SampleService {
  const service = createSampleService({ isCalm: true, sandbox: createSandbox, ...options });
  vi.stubGlobal('fetch', (input: string | URL, init?: RequestInit) =>
    service.fetch(new Request(new URL(input, location.href), init)),
  );
  return service;
}

/** Few tests run scripts: the others don't load what runs them. */
const createSandbox = async () => (await import('../../tools/scriptSandbox')).createScriptSandbox();

/** Signs in as one of the sample accounts and gets ready what the first screen does. */
export async function signInAs(account: string, options?: SampleOptions): Promise<SampleService> {
  const service = serveSample(options);
  await inject('userService').login(`${account}@sample.test`, 'sample');
  await admitUser();
  return service;
}
