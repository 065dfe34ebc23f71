import { inject } from '@/platform/injector';
import { translate } from './signUp.texts';

/** Covers the form until the account is there; the sign-in that follows takes the loader away. */
export async function whileCreating(create: () => Promise<unknown>): Promise<void> {
  const loader = inject('globalLoaderService');
  loader.showLoader(translate('SIGNUP.CREATING_ACCOUNT_LOADER_MESSAGE'));
  try {
    await create();
  } catch (error) {
    loader.hideLoader();
    throw error;
  }
}
