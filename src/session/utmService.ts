import { inject, injectOptional } from '@/platform/injector';
import { isAndroid, isIOS } from '@/platform/platformDetector';
import { addressParameter } from './addressParameter';

/** What brought somebody here: kept for the visits after, told to analytics and with a new account. */
interface UtmParams {
  utmSource?: string | undefined;
  utmMedium?: string | undefined;
  utmCampaign?: string | undefined;
  utmTerm?: string | undefined;
}

const STORED = 'utmParams';
/** The names of the parameters in links, and what analytics calls them. */
const NAMES = {
  utm_source: 'utmSource',
  utm_medium: 'utmMedium',
  utm_campaign: 'utmCampaign',
  utm_term: 'utmTerm',
} as const satisfies Record<string, keyof UtmParams>;

function defaultsFor(source: string | undefined, campaign: string | undefined): UtmParams {
  const usual = { utmSource: 'tarvex' };
  switch (source?.toUpperCase()) {
    case 'MOBILE_APP': {
      const platform = isIOS() ? 'ios' : isAndroid() ? 'android' : 'web';
      return { ...usual, utmMedium: 'app', utmCampaign: platform };
    }
    case 'AGENT': {
      const platform = inject('agentIFrameService').getAgentStatus()?.package?.full_platform;
      return { ...usual, utmMedium: 'agent', utmCampaign: campaign ?? platform };
    }
    default:
      return { ...usual, utmMedium: 'app', utmCampaign: 'signup' };
  }
}

export const utmService = {
  data: { utmParams: {} as UtmParams },

  /** The link wins over what an earlier visit has stored, and that over the defaults. */
  init(source?: string, campaign?: string): void {
    const fromLink = Object.entries(NAMES).flatMap(([name, field]) => {
      const value = addressParameter(name);
      return value ? [[field, value]] : [];
    });
    utmService.register({
      ...defaultsFor(source, campaign),
      ...inject('$localStorage').getObject<UtmParams>(STORED),
      ...Object.fromEntries(fromLink),
    });
  },

  register(params: UtmParams): void {
    utmService.data.utmParams = params;
    inject('$localStorage').setObject(STORED, params);
    const told = Object.entries(NAMES).map(([name, field]) => [name, params[field]]);
    injectOptional('mixpanelService')?.register(Object.fromEntries(told));
  },

  unregister(): void {
    utmService.data.utmParams = {};
    inject('$localStorage').remove(STORED);
    for (const name of Object.keys(NAMES)) injectOptional('mixpanelService')?.unregister(name);
  },
};
