import { isGivenUp, isSilence, logFailure } from '@/api/failure';

declare module '@/platform/injector' {
  interface Services {
    errorService: ReturnType<typeof createErrorService>;
  }
}

/** Knows whether the service can be reached; the status bar of a site says so when it can't. */
export function createErrorService() {
  const data = { serverError: false };
  return {
    data,
    /** An answer came. */
    clear(): void {
      data.serverError = false;
    },
    report(what: string, error: unknown): void {
      if (isGivenUp(error)) return;
      data.serverError = isSilence(error);
      logFailure(what, error);
    },
  };
}
