/*
 * Holds three addresses in one closure: the origin of the pivot, the cell and the socket endpoint.
 * The setters replace them, and the getters build their result at each call, so a later change
 * shows at once. The pivot is set on creation; the cell and the endpoint stay empty until they are
 * set.
 */
import { isAndroid, isIOS } from '@/platform/platformDetector';
import { settings } from '@/platform/settings';

declare module '@/platform/injector' {
  interface Services {
    configService: ConfigService;
  }
}

type ConfigService = ReturnType<typeof createConfigService>;

/** Knows where the service is: the pivot from the start, the user's cell once sign-in has found it. */
export function createConfigService() {
  const {
    TARVEX_ENGINE_PROTOCOL: protocol,
    TARVEX_ENGINE_HOST: configuredHost,
    TARVEX_ENGINE_PORT: configuredPort,
    TARVEX_ENGINE_BASE_URL: basePath,
  } = settings;
  let pivotOrigin = '';
  let cellUrl = '';
  let wssEndpoint = '';

  const origin = (scheme: string, host: string, port: string) =>
    scheme && `${scheme}://${host}${port && `:${port}`}`;

  const service = {
    getPivotUrl: () => pivotOrigin + basePath,
    getPivotUrlNoBase: () => pivotOrigin,
    setPivotUrl(host = configuredHost) {
      pivotOrigin = origin(protocol, host, configuredPort);
    },
    // Unlike the default above, which steps in only for undefined, an empty host also falls back
    // to the configured one here.
    setPivotUrlAndPort(scheme: string, host: string | undefined, port: string) {
      pivotOrigin = origin(scheme, host || configuredHost, port);
    },
    getPortalUrl: () => `${pivotOrigin}/portal-api/v1/`,
    getRegistryApiUrl: () => `${pivotOrigin}/registry-api/v1/`,

    getUrl: () => cellUrl,
    /** Both are stored with the key that belongs to them, once the sign-in has succeeded. */
    setCellUrl(url: string) {
      cellUrl = url;
    },
    getWssEndpoint: () => wssEndpoint,
    setWssCellUrl(endpoint: string) {
      wssEndpoint = endpoint;
    },

    // The name can stand in both host and path, so each occurrence is replaced. Before the cell is
    // known the result is empty.
    getKeyApiUrl: () => cellUrl.replaceAll('user-api', 'key-api'),
    getTokenApiUrl: () => cellUrl.replaceAll('user-api', 'token-api'),
    getSAMLUrl: () => cellUrl.replaceAll('user-api', 'saml-api'),
    getHubApiUrl: () => cellUrl.replace('user-api', 'hub-api'),
    getPublicUrl: () => cellUrl.replace('user-api', 'public-api'),
    getBillingHost: () => cellUrl.replace('user-api', 'billing-api'),
    getVariableApiUrl: () => cellUrl.replace('user-api', 'variable-api'),

    getFullUrl: () =>
      configuredHost
        ? `${origin(protocol, configuredHost, configuredPort)}/`
        : `${location.protocol}//${location.hostname}/`,
    getHost: () => configuredHost,
    getPlatform: () => (isAndroid() ? 'ANDROID' : isIOS() ? 'IOS' : 'WEB'),
    getVersion: () => '5.04.0b001',
  };
  service.setPivotUrl();
  return service;
}
