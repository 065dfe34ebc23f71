import { inject } from '@/platform/injector';
import { track } from '@/platform/track';

/** Tells, once somebody has signed in, which notification or e-mail brought them here. */
export function trackLinkOrigin(query: Record<string, unknown>): void {
  const { notify, email_link_source, email_link_section, email_version } = query;
  const afterSignIn = inject('userService').registerAfterLoginAction;
  if (notify) afterSignIn(() => track('NOTIFICATION_LINK_OPEN', { type: notify }));
  if (email_link_source) {
    const properties = {
      type: email_link_source,
      section: email_link_section,
      version: email_version,
    };
    afterSignIn(() => track('EMAIL_LINK_OPEN', properties));
  }
}
