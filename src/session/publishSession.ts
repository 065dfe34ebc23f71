/*
 * Builds one descriptor from the key, the person and the endpoints, puts it into the host
 * container and then registers an HTTP client made from it. The client also gets the signal of the
 * session's lifetime. Withdrawing takes both away again, the client first.
 */
import { ContainerRegistry, ContainerToken, TarvexHostToken } from '@/api/host/containerRegistry';
import { HttpClientService } from '@/api/host/httpClientService';
import { AuthService } from '@/api/host/sessionDescriptor';
import type { User } from '@/domain/people/User';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';

/** Leaves the session where separately loaded modules and request functions find it. */
export async function publishSession(user: User): Promise<void> {
  const config = inject('configService');
  const auth = inject('authService');
  // If person 7 acts as user 8, userId becomes '7' and impersonatedUserId '8'; without an
  // impersonator both names mean the same object and impersonatedUserId is null.
  const person = user.getImpersonator() ?? user;
  const descriptor = AuthService.createDescriptor({
    authKey: auth.getAuthKey() ?? '',
    authKeyId: String(auth.getAuthKeyId() ?? ''),
    userId: String(person.id),
    requestId: String(inject('userService').getRequestId()),
    cellApiEndpoint: new URL(config.getUrl(), location.href).origin,
    wssApiEndpoint: config.getWssEndpoint(),
    impersonatedUserId: user === person ? null : String(user.id),
  });
  ContainerRegistry.get(ContainerToken.TarvexHost).upsert(
    TarvexHostToken.authDescriptor,
    descriptor,
  );
  await HttpClientService.createAndRegister(descriptor, sessionLifetime.signal);
}

/** It holds the auth key. */
export function withdrawSession(): void {
  HttpClientService.unregister();
  ContainerRegistry.get(ContainerToken.TarvexHost).delete(TarvexHostToken.authDescriptor);
}
