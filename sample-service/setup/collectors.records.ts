import type { Account } from '../accounts/accounts.records';
import type { World } from '../core/records';
import { nextId } from '../core/resources';
import { hardwareAddress } from '../devices/hardwareAddress';

/** Where a collector's own page is reached, on the network that it stands in. */
interface CollectorPlace {
  private_ip: string;
  port: number;
}

/** A collector that is installed, and belongs to no site yet. */
interface WaitingCollector extends CollectorPlace {
  id: number;
  mac_address: string;
  platform: string;
  /** It is heard of from then on. */
  installation_date: string;
  /** Whose installer it came from, where that is known. */
  installed_by?: number | undefined;
}

declare module '../core/records' {
  interface Records {
    /** The computer that the sample set installs collectors on. */
    collectorPlace: CollectorPlace;
    /** By id. */
    waitingCollectors: Map<number, WaitingCollector>;
  }
}

export const records = {
  collectorPlace: () => ({ private_ip: '10.0.4.57', port: 3000 }),
  waitingCollectors: () => new Map(),
};

interface Installation {
  by?: Account | undefined;
  /** Milliseconds until it is heard of. */
  takes?: number;
}

/** Somebody installs one; on the same computer it takes the place of the one before. */
export function installCollector(
  world: World,
  platform: string,
  { by, takes = 0 }: Installation = {},
): void {
  const { waitingCollectors, collectorPlace, sites } = world.records;
  const former = [...waitingCollectors.values()].find(standsAt(collectorPlace));
  const id = former?.id ?? nextId(waitingCollectors);
  waitingCollectors.set(id, {
    id,
    ...collectorPlace,
    mac_address: hardwareAddress(sites.size + id, '3C:7C:3F'),
    platform,
    // The one before answers until then, and nobody can tell them apart.
    installation_date: former?.installation_date ?? new Date(world.now() + takes).toISOString(),
    installed_by: by?.id,
  });
}

const standsAt = (place: CollectorPlace) => (collector: CollectorPlace) =>
  collector.private_ip === place.private_ip && collector.port === place.port;

/** All here are on one network, so everybody hears of the same ones. */
export const heardCollectors = ({ records, now }: World): WaitingCollector[] =>
  [...records.waitingCollectors.values()].filter(
    ({ installation_date }) => Date.parse(installation_date) <= now(),
  );

/** The one whose own page is asked for. */
export const collectorHere = (world: World): WaitingCollector | undefined =>
  heardCollectors(world).find(standsAt(world.records.collectorPlace));
