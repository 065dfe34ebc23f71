type Facts = Record<string, unknown>;

/** What the library of the analytics service puts into the page. */
export interface AnalyticsLibrary {
  init(token: string, options: { api_host?: string; loaded(): void }): void;
  track(event: string, properties: Facts): void;
  /** Told with every event from then on. */
  register(properties: Facts): void;
  register_once(properties: Facts): void;
  unregister(property: string): void;
  identify(person: string): void;
  alias(name: string, person?: string): void;
  /** Whoever comes next is somebody else. */
  reset(): void;
  set_group(kind: string, group: string): void;
  add_group(kind: string, group: string): void;
  get_group(kind: string, group: string): unknown;
  people: { set(properties: Facts): void; set_once(properties: Facts): void };
}

declare global {
  interface Window {
    mixpanel?: AnalyticsLibrary;
    /** Where the library is. */
    MIXPANEL_CUSTOM_LIB_URL?: string;
    /** The tag manager follows it. */
    dataLayer?: object[];
  }
}
