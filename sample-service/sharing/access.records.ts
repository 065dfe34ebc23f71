/*
 * Keeps who was let in on each site, as a map of its own per site that is built when first asked
 * for. Only one site starts with entries; the others start empty. The routes change these entries
 * in place, so owner and guest work with the same record.
 */
import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';
import { ago } from '../core/time';
import { HARBOUR_CLINIC } from '../sites/harbourClinic';
import { makers, supportTeams } from './supporters';

/** That somebody of another account may work on a site, or has been asked to. */
export interface Access {
  user: { name: string; type: string };
  /**
   * A guest answers PROPOSED with GRANTED or REJECTED. TERMINATED follows when the guest leaves or
   * the time runs out, REVOKED when the owner takes it back.
   */
  status: 'PROPOSED' | 'GRANTED' | 'REJECTED' | 'TERMINATED' | 'REVOKED';
  update_time: string;
  /** Only of an access for some hours. */
  expiration_time: string | null;
}

declare module '../core/records' {
  interface Records {
    /** By site, then by the name of the user. */
    accesses: LazyMap<number, Map<string, Access>>;
  }
}

export const records = {
  accesses: ({ start }: World) =>
    new LazyMap((siteId: number) => {
      const known = siteId === HARBOUR_CLINIC ? accessesOfClinic(start) : [];
      return new Map(known.map((access) => [access.user.name, access]));
    }),
};

/**
 * Times count back from the start of the world, not from the moment of the first look.
 */
function accessesOfClinic(start: number): Access[] {
  // Taken by position, so the order of both lists matters here.
  const [cameras, switches] = makers;
  const [, nightDesk] = supportTeams;
  const access = (name: string, status: Access['status'], minutes: number): Access => ({
    user: { name, type: 'PARTNER' },
    status,
    update_time: ago(start, minutes, 'minutes'),
    expiration_time: null,
  });
  // Lasts 180 minutes: granted 46 minutes before the start, it ends 134 minutes after it.
  const ofMaker = (name: string, status: Access['status'], minutes: number): Access => ({
    user: { name, type: 'MANUFACTURER' },
    status,
    update_time: ago(start, minutes, 'minutes'),
    expiration_time: ago(start, minutes - 180, 'minutes'),
  });
  return [
    access('k.fischer@fischer-av.test', 'REJECTED', 9000),
    access('lena@doorworks.test', 'GRANTED', 7000),
    access('sam@brightwire.test', 'PROPOSED', 300),
    access(nightDesk.user.name, 'GRANTED', 20_000),
    ofMaker(switches.user.name, 'GRANTED', 46),
    ofMaker(cameras.user.name, 'REVOKED', 1400),
  ];
}
