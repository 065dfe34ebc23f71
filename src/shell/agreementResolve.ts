import { AgreementRefused } from '@/components/agreements/agreementRefused';
import { inject } from '@/platform/injector';

/** Holds the application until the user has accepted the terms in force, or signs them out. */
export async function agreementResolve(): Promise<void> {
  try {
    await inject('agreementManagementService').checkAgreement();
  } catch (error) {
    const isRefused = error instanceof AgreementRefused;
    // Another address asks again.
    if (!isRefused && inject('userService').getUser().isLogged()) throw error;
    await inject('userService').logout();
    inject('globalLoaderService').hideLoader();
    inject('router').stateService.go('welcome');
    throw error;
  }
}
