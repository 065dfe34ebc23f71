import { logFailure } from '@/api/failure';
import { announceMoment } from '@/domain/core/moments';
import type { User } from '@/domain/people/User';
import { sessionLifetime } from '@/platform/lifetime';
import { loadServices } from '@/platform/serviceManifest';
import { userProfileHandler } from '@/requests/account/userHandlers';
import { settingsService } from './settingsService';

/** Who follows it may have come with the services, which are on their way since somebody began to type. */
export function announceSignIn(user: Promise<User>, session: AbortSignal): void {
  loadServices().then(
    () => announceMoment('signingIn', user, session),
    // Told by the sign-in, which waits for them too.
    () => {},
  );
}

/** What every screen needs of the account; none of it may hold up or fail the sign-in. */
export function loadAfterSignIn(user: User): Promise<unknown>[] {
  announceMoment('signedIn', user, sessionLifetime.signal);
  const loads: [what: string, load: () => unknown][] = [
    ['profile', async () => user.update({ profile: await userProfileHandler.getUserProfile() })],
    ['settings', async () => user.update({ settings: await settingsService.getSettings() })],
    [
      'alert digest',
      async () => {
        const { enabled } = await settingsService.getAlertDigestSettings();
        user.update({ dailyDigestAlert: enabled });
      },
    ],
  ];
  return loads.map(([what, load]) =>
    Promise.resolve()
      .then(load)
      .catch((error) => logFailure(`Could not load the ${what}`, error)),
  );
}
