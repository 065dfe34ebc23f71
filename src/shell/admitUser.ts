import { logFailure } from '@/api/failure';
import { ContainerRegistry, ContainerToken, TarvexHostToken } from '@/api/host/containerRegistry';
import { HttpClientService } from '@/api/host/httpClientService';
import type { SessionDescriptor } from '@/api/host/sessionDescriptor';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';

let underWay: { session: AbortSignal; admission: Promise<unknown> } | undefined;

/**
 * Gets ready what the screens of a signed-in user take for granted. It never fails: a screen that
 * misses something says so itself, and the next navigation tries again.
 */
export function admitUser(): Promise<unknown> {
  const session = sessionLifetime.signal;
  if (underWay?.session !== session) {
    const admission = Promise.all([
      registerHttpClient(session).catch((error) =>
        logFailure('The request client could not sign in', error),
      ),
      inject('userService')
        .getUser()
        .fetchEventProfiles()
        .catch((error) => logFailure('Could not load the shared alerts', error)),
    ]).finally(() => {
      if (underWay?.session === session) underWay = undefined;
    });
    underWay = { session, admission };
  }
  return underWay.admission;
}

async function registerHttpClient(session: AbortSignal): Promise<void> {
  if (HttpClientService.isRegistered()) return;
  const host = ContainerRegistry.get(ContainerToken.TarvexHost);
  const descriptor = host.get<SessionDescriptor>(TarvexHostToken.authDescriptor);
  await HttpClientService.createAndRegister(descriptor, session);
}
