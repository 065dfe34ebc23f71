import { addressParameter } from '../addressParameter';

/** Where the visit comes from, by the link that began it: the sign-up tells the service. */
export const campaignOfVisit = (): Record<string, string | undefined> =>
  Object.fromEntries(
    ['utm_source', 'utm_medium', 'utm_campaign'].map((name) => [name, addressParameter(name)]),
  );
