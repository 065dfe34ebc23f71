/*
 * Plays a separately deployed module that takes the host library from what `loadModule` shares,
 * and proves that its request runs in the signed-in session.
 */
import { expect, it } from 'vitest';
import type { tarvexFrontendHost } from '@/api/host/tarvexFrontendHost';
import { inject } from '@/platform/injector';
import { signInAs } from '../../tests/support/sampleSession';
import { loadModule } from './loadModule';

type Shared = Record<string, Record<string, { get(): Promise<() => unknown> }>>;

it('lets a module that is deployed apart ask the service as the person who is signed in', async () => {
  await signInAs('owner');
  let shared: Shared = {};
  async function askProfile() {
    // Reads `shared` only when called, by which time `init` has filled it.
    const library = await shared['tarvex-frontend-host']?.['3.6.0']?.get();
    const host = library?.() as typeof tarvexFrontendHost;
    const session = host.ContainerRegistry.get(host.ContainerToken.TarvexHost);
    const client = host.HttpClientService.create(session.get(host.TarvexHostToken.authDescriptor));
    await client.login();
    return client.get(`${inject('configService').getUrl()}user/71001/profile`);
  }
  const remote = {
    init(libraries: Shared) {
      shared = libraries;
    },
    // Two layers: `loadModule` calls the inner function once and gets `askProfile` itself, not its
    // result.
    get: async () => () => askProfile,
  };
  // With the container already on the window, no script is loaded.
  Object.assign(window, { Endpoint: remote });
  const ask = await loadModule<typeof askProfile>('endpoint', './Page');
  expect(await ask()).toMatchObject({ status: 200 });
});
