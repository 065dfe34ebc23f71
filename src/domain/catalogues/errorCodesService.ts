/*
 * Fetches the error codes in the background and keeps them in data, which starts out empty, so
 * readers must cope with a code that is missing.
 */
import { logFailure } from '@/api/failure';
import { errorCodesHandler } from '@/requests/catalogues/metadataHandlers';

declare module '@/platform/injector' {
  interface Services {
    errorCodesService: ReturnType<typeof createErrorCodesService>;
  }
}

/** What the service knows about its error codes, as it sends it. */
export function createErrorCodesService() {
  const data = { error_code: {} as Record<string, { resolution?: string }> };
  return {
    data,
    // Returns at once and handles a rejection itself, so callers need no catch; a failure leaves
    // the codes as they were.
    getErrorCodes(): void {
      errorCodesHandler.getErrorCodes().then(
        (codes) => {
          data.error_code = codes;
        },
        (error) => logFailure('Could not load the error codes', error),
      );
    },
  };
}
