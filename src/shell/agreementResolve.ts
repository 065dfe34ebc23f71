import { inject, injectOptional } from '@/platform/injector';

/** Holds the application until the user has accepted the terms in force, or signs them out. */
export async function agreementResolve(): Promise<void> {
  try {
    await injectOptional('agreementManagementService')?.checkAgreement();
  } catch (error) {
    await inject('userService').logout();
    inject('globalLoaderService').hideLoader();
    throw error;
  }
}
