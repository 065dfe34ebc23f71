/**
 * Services that the session calls where they are registered and that nobody has built yet. Whoever
 * builds one moves its line beside the service.
 */
declare module '@/platform/injector' {
  interface Services {
    campaignService: { cleanData(): void };
  }
}

export {};
