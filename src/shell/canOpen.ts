import { inject } from '@/platform/injector';
import { isForbidden } from './checkTarget';
import { accessOf } from './router';

declare module '@/platform/injector' {
  interface Services {
    canOpen: typeof canOpen;
  }
}

/**
 * Whether a screen is there and the signed-in user may see it. What leads to any other stays out of
 * sight.
 */
export function canOpen(state: string): boolean {
  const access = accessOf(state);
  return access !== undefined && !isForbidden(access, inject('userService').getUser());
}
