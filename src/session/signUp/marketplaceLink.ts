import { tabStorage } from '@/platform/tabStorage';

/** What the link of a marketplace says: for whom an account is prepared, and the token that opens it. */
export interface MarketplaceLink {
  u: string;
  t: string;
}

/** A reload goes on with the form. */
const KEPT = 'tarvex.marketplaceLink';
const ROUTE = '#/marketplace';

let link: MarketplaceLink | undefined;

export function keepMarketplaceLink(opened: MarketplaceLink): void {
  link = opened;
  tabStorage.set(KEPT, opened);
}

export function readMarketplaceLink(): MarketplaceLink | undefined {
  link ??= tabStorage.get<MarketplaceLink>(KEPT);
  return link;
}

/** The account is complete, or the link was good for nothing. */
export function forgetMarketplaceLink(): void {
  link = undefined;
  tabStorage.remove(KEPT);
}

/** The token leaves the address at once, where scripts of others could read it. */
export function hideMarketplaceLink(): void {
  const [route, query] = location.hash.split(/\?(.*)/s);
  const params = new URLSearchParams(query);
  if (route !== ROUTE || !(params.has('u') || params.has('t'))) return;
  keepMarketplaceLink({ u: params.get('u') ?? '', t: params.get('t') ?? '' });
  params.delete('u');
  params.delete('t');
  history.replaceState(history.state, '', params.size ? `${ROUTE}?${params}` : ROUTE);
}
