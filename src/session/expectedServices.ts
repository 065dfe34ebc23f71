/**
 * Services that the session calls where they are registered and that nobody has built yet. Whoever
 * builds one moves its line beside the service.
 */
declare module '@/platform/injector' {
  interface Services {
    pushService: { register(): unknown };
    mixpanelService: { track(event: string, properties?: object): void; reset(): void };
    campaignService: { cleanData(): void };
    agreementService: {
      getUserRegion(): Promise<{ regions: unknown }>;
      setVersions(versions: unknown): void;
    };
    agreementManagementService: {
      /** Rejects when the user did not accept the terms in force. What it reads is asked in `signingIn`. */
      checkAgreement(): Promise<unknown>;
      getCurrentVersions(regions: unknown, region: string): unknown;
    };
  }
}

export {};
