import { logFailure } from '@/api/failure';
import { SIGN_IN_TIMEOUT } from '@/api/transport';
import type { User } from '@/domain/people/User';
import { pause, sessionLifetime } from '@/platform/lifetime';
import { userCustomizationHandler } from '@/requests/account/userCustomizationHandler';

/**
 * What decides which parts of the application this account sees. Without an answer the defaults stand: whoever
 * signs in waits for it for a while only.
 */
export async function loadPresentation(user: User): Promise<void> {
  const loads = {
    'presentation rules': user.getPresentationRules(),
    customisations: userCustomizationHandler.getGuiCustomization().then((gui) => {
      user.customizations = { gui };
    }),
  };
  const all = Promise.all(
    Object.entries(loads).map(([what, load]) =>
      load.catch((error) => logFailure(`Could not load the ${what}`, error)),
    ),
  );
  await Promise.race([all, pause(SIGN_IN_TIMEOUT, sessionLifetime.signal)]);
}
