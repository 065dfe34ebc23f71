import { logFailure } from '@/api/failure';
import type { User } from '@/domain/people/User';
import { userCustomizationHandler } from '@/requests/account/userCustomizationHandler';

/** What decides which parts of the application this account sees. Without an answer the defaults stand. */
export async function loadPresentation(user: User): Promise<void> {
  const loads = {
    'presentation rules': user.getPresentationRules(),
    customisations: userCustomizationHandler.getGuiCustomization().then((gui) => {
      user.customizations = { gui };
    }),
  };
  await Promise.all(
    Object.entries(loads).map(([what, load]) =>
      load.catch((error) => logFailure(`Could not load the ${what}`, error)),
    ),
  );
}
