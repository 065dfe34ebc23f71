import type { Agent } from '@/domain/sites/Agent';

/** Everything that is known of the user's sites. Screens bind to it. */
export interface SitesData {
  agents: Record<number, Agent>;
  current: CurrentSite;
  healthyCount: number;
  issueCount: number;
  downCount: number;
  /** A site or its status is being read. */
  loading: boolean;
  /** The phone or the browser has no network. */
  networkOffline: boolean;
}

interface CurrentSite {
  id?: number | undefined;
  /** The collector answers on this network; absent where that can't be known. */
  lan?: boolean | undefined;
  mine?: boolean;
}

const noSites = () => ({ agents: {}, current: {}, healthyCount: 0, issueCount: 0, downCount: 0 });

export const createSitesData = (): SitesData => ({
  ...noSites(),
  loading: false,
  networkOffline: false,
});

export function clearSitesData(data: SitesData): void {
  Object.assign(data, noSites(), { loading: false });
}
