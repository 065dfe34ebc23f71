import { inject } from '@/platform/injector';

/** The name that others see beside one's messages. */
export function ownName(): string {
  const user = inject('userService').getUser();
  return user.details?.display_name || (user.getUsername() ?? '');
}
