/** What a deployment sets in `public/config_variables.js`, as global constants of these names. */
export interface Settings {
  /** The edition: it decides storage prefixes, access rules and some names. */
  APPLICATION_IDENTIFIER: 'tarvex' | 'saffron' | 'cobalt' | 'norbek';
  TARVEX_ENGINE_PROTOCOL: string;
  TARVEX_ENGINE_HOST: string;
  TARVEX_ENGINE_PORT: string;
  TARVEX_ENGINE_BASE_URL: string;
  /** Further hosts that get session headers and may be a user's cell; '.example.com' includes subdomains. */
  TRUSTED_HOSTS: string[];
  /**
   * Further hosts of the service, for the environment selector of the sign-in. They are asked with the
   * protocol and port of the engine.
   */
  SERVICE_HOSTS: string[];
  /** Who signs in with an address of this mail domain may use every edition. */
  STAFF_MAIL_DOMAIN: string;
  /** The service's web site; empty: nothing leads there. */
  WEB_SITE_URL: string;
  /** Off: every state opens, without sign-in or rights. Only for development of a single screen. */
  ROUTE_CONTROL: boolean;
  ERROR_REPORTING_ENABLED: boolean;
  ERROR_REPORTING_ENDPOINT: string;
  ERROR_REPORTING_ENV: string;
  /** The service's web portal: its scripts are what error reports refer to. */
  WEB_PORTAL_URL: string;
  /** The portal that a page on this very machine leads to. */
  DEVELOPMENT_PORTAL_URL: string;
  /** Further hosts from which a link may have features loaded that are deployed apart, such as 'https://next.example'. */
  MODULE_HOSTS: string[];
  /** Empty: no tag manager. Its host also belongs into the page's content policy. */
  TAG_MANAGER_URL: string;
  TAG_MANAGER_ID: string;
  /** The library of the analytics service; empty: none. Its host also belongs into the content policy. */
  MIXPANEL_URL: string;
  /** Names the project; without it nothing is told. */
  MIXPANEL_TOKEN: string;
  /** Where the library sends what it is told, if not to its own service. */
  MIXPANEL_PROXY_ENDPOINT: string;
  /** Names of events by their keys, for those that the application does not name itself. */
  MIXPANEL: Record<string, string>;
  /** The project of the push provider whose notifications reach Android phones: 12 digits. */
  PUSH_SENDER_ID: string;
  /** The widget of the support-chat service; empty: none. Its host also belongs into the content policy. */
  SUPPORT_CHAT_URL: string;
  SUPPORT_CHAT_KEY: string;
  /** Name and password of the demo account, one word; the demo's answers are made for it. */
  DEMO_ACCOUNT: string;
  /**
   * Pictures of a tile server for the sites map, such as 'https://tiles.example/{z}/{x}/{y}.png'; empty:
   * the map shows the outlines of countries.
   */
  MAP_TILES_URL: string;
  /** What the tile server's owner wants to be named as. */
  MAP_TILES_ATTRIBUTION: string;
  /** The script of the maps and places service, which finds addresses; empty: they are typed by hand. */
  PLACES_URL: string;
  PLACES_KEY: string;
  /** Tells the time zone of a position; empty: a new address leaves the zone of its site as it is. */
  PLACE_ZONE_URL: string;
  PLACE_ZONE_KEY: string;
  /** Where the out-of-date-browser notice leads. */
  BROWSER_DOWNLOAD_URL: string;
  /** The host of the help centre, such as 'https://help.example'; empty: nothing leads to the user guide. */
  HELP_CENTER_URL: string;
  /** Where people write to when they need somebody. */
  SUPPORT_MAIL: string;
  /** The web portal as people read it, where accounts are made. */
  PORTAL_URL: string;
  /** The shop that sells the maker's own box, with '{country}' for where it is sent; empty: it isn't offered. */
  BOX_SHOP_URL: string;
  /** Answer with the caller's public address, as text or as `{ ip }`; asked one after the other. */
  PUBLIC_IP_SERVICES: string[];
  /** The project API of the integrators' planning service. */
  DTOOLS_API: string;
  /** Further services that the integrations page leads to, such as those of the provider's own shop. */
  OTHER_SERVICES: { name: string; words: string; address: string }[];
  /** Whoever knows it can lift the protection of an exported device list in a spreadsheet program. */
  WORKBOOK_PASSWORD: string;
  /** The vendor's console on the internet, which is no controller that a collector could ask. */
  UNIFI_CLOUD_CONSOLE: string;
  /** Public hosts to which people analyse the route from a site; the first one is proposed. */
  ROUTE_TARGETS: { name: string; host: string }[];
  /** The target when nobody types one. */
  ROUTE_DEFAULT_HOST: string;
  /** Milliseconds between two looks whether a user's first site is there. */
  NEW_AGENT_CHECK: number;
  CONFIGURATIONS: {
    /** Milliseconds between two refreshes of the user's sites. */
    USER_AGENTS_DYNAMIC_DATA_POLLING: number;
    /** The most sites that one request asks for. */
    USER_AGENTS_MAX_SIZE: number;
    /** Devices that know their neighbours have a tab with them. */
    ENABLE_LLDP_TAB: boolean;
    /** Until this day, such as '2027-03-31', services that came lately are marked as new; empty: none is. */
    NEW_SERVICES_EXPIRATION: string;
  };
}

const defaults: Settings = {
  APPLICATION_IDENTIFIER: 'tarvex',
  TARVEX_ENGINE_PROTOCOL: '',
  TARVEX_ENGINE_HOST: '',
  TARVEX_ENGINE_PORT: '',
  TARVEX_ENGINE_BASE_URL: '/portal-api/v1/',
  TRUSTED_HOSTS: [],
  SERVICE_HOSTS: [],
  STAFF_MAIL_DOMAIN: '',
  WEB_SITE_URL: '',
  ROUTE_CONTROL: true,
  ERROR_REPORTING_ENABLED: false,
  ERROR_REPORTING_ENDPOINT: '',
  ERROR_REPORTING_ENV: '',
  WEB_PORTAL_URL: '',
  DEVELOPMENT_PORTAL_URL: '',
  MODULE_HOSTS: [],
  TAG_MANAGER_URL: '',
  TAG_MANAGER_ID: '',
  MIXPANEL_URL: '',
  MIXPANEL_TOKEN: '',
  MIXPANEL_PROXY_ENDPOINT: '',
  MIXPANEL: {},
  PUSH_SENDER_ID: '',
  SUPPORT_CHAT_URL: '',
  SUPPORT_CHAT_KEY: '',
  DEMO_ACCOUNT: 'qvxj',
  MAP_TILES_URL: '',
  MAP_TILES_ATTRIBUTION: '',
  PLACES_URL: '',
  PLACES_KEY: '',
  PLACE_ZONE_URL: '',
  PLACE_ZONE_KEY: '',
  BROWSER_DOWNLOAD_URL: '',
  HELP_CENTER_URL: '',
  SUPPORT_MAIL: 'support@tarvex.example',
  PORTAL_URL: 'portal.tarvex.example',
  BOX_SHOP_URL: '',
  PUBLIC_IP_SERVICES: ['/public-ip'],
  DTOOLS_API: '/dtools/',
  OTHER_SERVICES: [],
  WORKBOOK_PASSWORD: 'qelbin',
  UNIFI_CLOUD_CONSOLE: 'unifi.ui.com',
  ROUTE_TARGETS: [
    { name: 'Tarvex service', host: 'service.tarvex.example' },
    { name: 'Tarvex web site', host: 'www.tarvex.example' },
  ],
  ROUTE_DEFAULT_HOST: 'www.tarvex.example',
  NEW_AGENT_CHECK: 10_000,
  CONFIGURATIONS: {
    USER_AGENTS_DYNAMIC_DATA_POLLING: 60_000,
    USER_AGENTS_MAX_SIZE: 10_000,
    ENABLE_LLDP_TAB: true,
    NEW_SERVICES_EXPIRATION: '',
  },
};

const deployed = globalThis as Partial<Settings>;

/** Empty, these tell something: there is no such service, and no password. */
const mayBeEmpty = ['DTOOLS_API', 'WORKBOOK_PASSWORD'];

/** Nothing works without the others: an empty text, or 0 as a time or size, counts as not set. */
const withDefaults = <Values extends object>(known: Values, given: Partial<Values> = {}): Values =>
  Object.fromEntries(
    Object.entries(known).map(([name, value]) => {
      const set = given[name as keyof Values];
      const mayBeOff = typeof value === 'boolean' || mayBeEmpty.includes(name);
      return [name, mayBeOff ? (set ?? value) : set || value];
    }),
  ) as Values;

export const settings: Settings = {
  ...withDefaults(defaults, deployed),
  CONFIGURATIONS: withDefaults(defaults.CONFIGURATIONS, deployed.CONFIGURATIONS),
};

/** What the application calls itself: only the main edition is "Pro". */
export const productName = (): string =>
  settings.APPLICATION_IDENTIFIER === 'tarvex' ? 'Tarvex Pro' : 'Tarvex';

/** As if nothing but the page were deployed: no other service is asked. Name and links stay what they are. */
export function forgetDeployment(): void {
  const { APPLICATION_IDENTIFIER, SUPPORT_MAIL, PORTAL_URL } = settings;
  const { HELP_CENTER_URL, WEB_SITE_URL, BOX_SHOP_URL } = settings;
  const names = { APPLICATION_IDENTIFIER, SUPPORT_MAIL, PORTAL_URL };
  Object.assign(settings, defaults, names, { HELP_CENTER_URL, WEB_SITE_URL, BOX_SHOP_URL });
}
