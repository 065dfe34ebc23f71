import type { User } from '@/domain/people/User';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';

declare module '@/platform/injector' {
  interface Services {
    aclService: typeof aclService;
  }
}

/** Which users each partner edition admits: the customers of its partner. */
const PARTNER_EDITIONS: Record<string, (user: User) => boolean> = {
  norbek: (user) => user.isNorbek(),
  cobalt: (user) => user.isCustomer() && !user.isSaffron(),
  saffron: (user) => user.isCustomer() && user.isSaffron(),
};

/** The application that runs in this page; its root element may name it. */
function shellName(): string {
  const named = document.documentElement.getAttribute('application');
  return named ?? (settings.APPLICATION_IDENTIFIER === 'tarvex' ? 'tarvex' : 'yarp');
}

function isStaff(user: User): boolean {
  const domain = settings.STAFF_MAIL_DOMAIN.toLowerCase();
  return domain !== '' && Boolean(user.getUsername()?.toLowerCase().endsWith(`@${domain}`));
}

export const aclService = {
  /** Whether the signed-in user may use this application. */
  canAccess(edition?: string): boolean {
    const user = inject('userService').getUser();
    if (isStaff(user)) return true;
    switch (shellName()) {
      case 'tarvex':
      case 'portal':
        return !user.isNorbek() && !user.isCustomer();
      case 'yarp':
        return PARTNER_EDITIONS[edition ?? '']?.(user) ?? false;
      default:
        return false;
    }
  },
};
