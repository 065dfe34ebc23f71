import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';
import { DAY } from '../core/time';
import { createAssets, createMatches } from './createAssets';
import {
  createFieldMappings,
  type FieldMapping,
  LOCATIONS,
  type SystemName,
} from './offeredDocumentationSystems';

/** What an account has in one documentation system. Each system counts on its own, so ids overlap. */
export interface DocumentationSystem {
  connection: Connection | null;
  organizations: Map<string, DocumentedOrganization>;
  /** By site. */
  links: Map<number, SiteLink>;
  /** The assets of a site's devices: by site, then by device. */
  matches: LazyMap<number, Map<number, string>>;
  fields: FieldMapping[];
}

export interface Connection {
  id: number;
  url?: string;
  public_key?: string;
  company_id?: string;
}

export interface DocumentedOrganization {
  uid: string;
  name: string;
  locations: { uid: string; name: string }[];
  readonly assets: Map<string, Asset>;
}

/** Its fields by the names that the system has for them. */
export interface Asset {
  uid: string;
  name: string;
  [field: string]: string | null;
}

export interface SiteLink {
  uid: string;
  location_uid: string | null;
  auto_sync: boolean;
  last_sync_time: number | null;
  hasFailed: boolean;
}

declare module '../core/records' {
  interface Records {
    /** By company, then by system. */
    documentation: LazyMap<number, LazyMap<SystemName, DocumentationSystem>>;
  }
}

export const records = {
  documentation: (world: World) =>
    new LazyMap(
      (companyId: number) =>
        new LazyMap((name: SystemName) => createSystem(world, name, companyId)),
    ),
};

function createSystem(world: World, name: SystemName, companyId: number): DocumentationSystem {
  const isUsed = companyId === world.main.ownerId && !world.main.isDemo;
  const connection = isUsed ? connectionOf(name) : null;
  const links = connection ? createLinks(world, name) : new Map<number, SiteLink>();
  const documented = new Map([...links].map(([siteId, { uid }]) => [siteId, uid]));
  return {
    connection,
    links,
    organizations: new Map(
      [...world.records.organizations.values()].map(({ id, name: customer }) => {
        const uid = String(id);
        let assets: Map<string, Asset> | undefined;
        return [
          uid,
          {
            uid,
            name: customer,
            locations: name === 'syncromsp-doc' ? [] : createLocations(uid),
            /** An organization has one for most devices of its sites, so they are made when asked for. */
            get assets() {
              assets ??= createAssets(world, uid, documented);
              return assets;
            },
          },
        ];
      }),
    ),
    matches: new LazyMap((siteId) =>
      documented.has(siteId) ? createMatches(world, siteId) : new Map<number, string>(),
    ),
    fields: createFieldMappings(),
  };
}

function connectionOf(name: SystemName): Connection | null {
  if (name === 'itglue') return { id: 1 };
  if (name !== 'connectwise-doc') return null;
  return { id: 2, url: 'https://cw.sample.test', public_key: 'Qb7xP2', company_id: 'brandt' };
}

const createLocations = (organization: string) =>
  LOCATIONS.map((name, index) => ({ uid: `${organization}${index + 1}`, name }));

/** Somebody has begun to link the sites of each customer, most of them in one system. */
function createLinks({ records, main, now }: World, system: SystemName): Map<number, SiteLink> {
  const random = (id: number) => (id * 7919) % 100;
  const own = [...records.sites.values()].filter(
    ({ id, organization_id, access_right }) =>
      access_right.status === 'OWNED' &&
      (id === main.siteId ||
        (organization_id !== null && (system === 'itglue' || random(id) < 10))),
  );
  return new Map(
    own.map(({ id, organization_id }) => {
      const uid = String(organization_id ?? 501);
      return [
        id,
        {
          uid,
          location_uid: random(id) % 4 === 3 ? null : `${uid}${(id % LOCATIONS.length) + 1}`,
          auto_sync: random(id) < 70,
          last_sync_time: now() - (random(id) / 30) * DAY,
          hasFailed: random(id) % 11 === 5,
        },
      ];
    }),
  );
}
