/**
 * Services that the session calls where they are registered and that nobody has built yet. Whoever
 * builds one moves its line beside the service.
 */
declare module '@/platform/injector' {
  interface Services {
    pushService: { register(): unknown };
    mixpanelService: {
      track(event: string, properties?: object): void;
      reset(): void;
      register(properties: object): void;
      unregister(property: string): void;
    };
    campaignService: { cleanData(): void };
  }
}

export {};
