import { ContainerRegistry, ContainerToken, TarvexHostToken } from '@/api/host/containerRegistry';
import { AuthService } from '@/api/host/sessionDescriptor';
import type { User } from '@/domain/people/User';
import { inject } from '@/platform/injector';

/** Leaves the session where separately loaded modules and the host client find it. */
export function publishSession(user: User): void {
  const config = inject('configService');
  const auth = inject('authService');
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
}

/** It holds the auth key. */
export function withdrawSession(): void {
  ContainerRegistry.get(ContainerToken.TarvexHost).delete(TarvexHostToken.authDescriptor);
}
