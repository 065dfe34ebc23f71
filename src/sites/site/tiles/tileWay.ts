import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import { track } from '@/platform/track';

/** What the screen behind a tile gets, or another way that the tile leads instead. */
export interface TileParams extends Record<string, unknown> {
  /** An address outside the application. */
  externalLink?: string;
  redirectFn?: () => void;
}

export const leadsElsewhere = ({ externalLink, redirectFn }: TileParams = {}): boolean =>
  Boolean(externalLink) || typeof redirectFn === 'function';

/** Deployments may have names of their own for the events of tiles. */
export function trackTile(title: string, isPartner: boolean, params?: TileParams): void {
  const names = settings.MIXPANEL;
  const prefix = isPartner
    ? (names.DASHBOARD_PARTNERS_INTEGRATION_TILE_CLICK_PREFIX ??
      'Dashboard - Partner Integration - ')
    : (names.DASHBOARD_TILE_CLICK_PREFIX ?? 'Dashboard - ');
  const suffix = names.DASHBOARD_TILE_CLICK_SUFFIX ?? ' Click';
  track(`${prefix}${title.replace('<br/>', ' ')}${suffix}`, params && { params });
}

export function goToNavigationState(
  state: string | undefined,
  params: TileParams | undefined,
  title: string,
  isPartner = false,
): void {
  if (!state) return;
  trackTile(title, isPartner, params);
  if (params?.externalLink) inject('externalBrowser').openUrl(params.externalLink);
  else if (typeof params?.redirectFn === 'function') params.redirectFn();
  else void inject('router').stateService.go(state, params);
}
