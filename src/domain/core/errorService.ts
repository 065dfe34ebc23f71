import { isGivenUp, isSilence, logFailure } from '@/api/failure';
import { askFailedAgain } from '@/api/sessionAnswers';
import { rootScope } from '@/platform/rootScope';

declare module '@/platform/injector' {
  interface Services {
    errorService: ReturnType<typeof createErrorService>;
  }
}
declare module '@/platform/rootScope' {
  interface RootEvents {
    ServiceBackEvent: [];
  }
}

/** Knows whether the service can be reached; the status bar of a site says so when it can't. */
export function createErrorService() {
  const data = { serverError: false };
  return {
    data,
    /** An answer came. */
    clear(): void {
      if (!data.serverError) return;
      data.serverError = false;
      askFailedAgain();
      rootScope.$broadcast('ServiceBackEvent');
    },
    report(what: string, error: unknown): void {
      if (isGivenUp(error)) return;
      data.serverError = isSilence(error);
      logFailure(what, error);
    },
  };
}
