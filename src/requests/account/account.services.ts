/*
 * Registers the account's services and declares their types for `inject`. Two are at hand at once;
 * the other two load their module when asked for, so their callers receive a promise and must
 * await it.
 */
import { fetchScript } from '@/kit/fetchScript';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { agreementService } from './agreementService';
import { withOverriddenRules } from './overriddenRules';

declare module '@/platform/injector' {
  interface Services {
    agreementService: typeof agreementService;
    interceptorPresentationRules: typeof interceptorPresentationRules;
    signupService: Promise<typeof import('./signupByName').signupByName>;
    twoFactorAuthService: Promise<typeof import('./twoFactorAuthService').twoFactorAuthService>;
  }
}

interface Answer {
  config: { url: string };
  data: object;
}

/** What requests for the rules of an account go through, for clients of another kind than ours. */
const interceptorPresentationRules = {
  // Goes by the end of the address and returns a copy with the new data; other answers pass
  // through unchanged.
  response: <Given extends Answer>(answer: Given): Given =>
    answer.config.url.endsWith('rules/presentation')
      ? { ...answer, data: withOverriddenRules(answer.data) }
      : answer,
  // Rejects again, as returning the failure would turn it into a success.
  responseError: (failure: unknown) => Promise.reject(failure),
};

export const manifest: ServiceManifest = {
  services: {
    agreementService: () => agreementService,
    interceptorPresentationRules: () => interceptorPresentationRules,
    signupService: async () => (await fetchScript(() => import('./signupByName'))).signupByName,
    twoFactorAuthService: async () =>
      (await fetchScript(() => import('./twoFactorAuthService'))).twoFactorAuthService,
  },
};
