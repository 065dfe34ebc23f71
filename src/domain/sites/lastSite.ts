import type { Agent } from '@/domain/sites/Agent';
import { inject } from '@/platform/injector';

/** Leaves word of the site that a person opened last, for whoever looks after the account. */
export function createLastSite() {
  let userId: number | undefined;
  return {
    /** Only what names the site: agents also hold what opens devices. */
    keep({ id, display_name, access_right }: Agent): void {
      const storage = inject('$localStorage');
      const person = inject('userService').getUserId();
      // A site may still be loading when another tab signs out.
      if (person === undefined) return;
      userId = person;
      storage.setObject(`tarvex.last_agent.${userId}`, { id, display_name, access_right });
      storage.set(`tarvex.last_agent_id.${userId}`, id);
    },
    /** By the time of a sign-out nobody is signed in. The site may be from before a reload. */
    forget(): void {
      const storage = inject('$localStorage');
      const owner = userId ?? storage.get('tarvex.lastPersonId');
      if (owner !== undefined) storage.remove(`tarvex.last_agent.${owner}`);
    },
  };
}
