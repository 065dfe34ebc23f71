import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';

/** Where a ticket system keeps the tickets of a customer, and the sites whose alerts open them there. */
export interface Board {
  uid: string;
  name: string | null;
  /** Nothing is chosen for it yet; sites can be connected; it is gone in the ticket system. */
  status: 'incomplete' | 'active' | 'deleted';
  /** Ids of sites. */
  agents: number[];
  details?: Record<string, unknown> | null;
}

declare module '../core/records' {
  interface Records {
    /** By company, then by ticket system. */
    boards: LazyMap<number, LazyMap<string, Board[]>>;
  }
}

const CUSTOMERS = [
  ...['Harbour Group', 'Kestrel Hotels', 'Lakeview School', 'Northgate Dental', 'Alder & Sons'],
  ...['Meridian Freight', 'Old Mill Bakery', 'Quay Offices', 'Cathedral Trust', 'Dockside Media'],
  ...['Silverbirch Farms', 'Pine Court', 'Brightwater Pools', 'Fenwick Motors', 'Granary Foods'],
  ...[
    'Ivy Lane Clinic',
    'Juniper Press',
    'Kingfisher Boats',
    'Larkspur Homes',
    'Maple Street Vets',
  ],
  ...['Nettle & Co', 'Orchard Primary', 'Pebble Beach Café', '<i>Quince</i> Interiors'],
];

/** Their companies have to be told more before a ticket can be opened. */
const DETAILED = ['connectwise', 'kaseya', 'halopsa'];
const WITHOUT_BOARDS = ['repairshopr', 'q360'];

export const locationsOf = (uid: string) =>
  uid.endsWith('2')
    ? [{ location_id: 4, location_name: 'Head office' }]
    : [
        { location_id: 3, location_name: 'Main building' },
        { location_id: 4, location_name: 'Annex' },
      ];

export const records = {
  boards: ({ main }: World) =>
    new LazyMap(
      (companyId: number) =>
        new LazyMap((system: string) =>
          companyId === main.ownerId && !WITHOUT_BOARDS.includes(system) ? boardsOf(system) : [],
        ),
    ),
};

function boardsOf(system: string): Board[] {
  const isDetailed = DETAILED.includes(system);
  const boards = CUSTOMERS.map((name, index): Board => {
    const uid = String(501 + index);
    return {
      uid,
      name,
      status: isDetailed ? 'incomplete' : 'active',
      agents: [],
      ...(system === 'halopsa' && { details: { locations: locationsOf(uid) } }),
    };
  });
  if (system !== 'connectwise') return boards;
  const site = {
    site: 'Head office',
    agreement: 'Care 24',
    closed_status: { id: 33, name: 'Closed' },
  };
  boards.splice(
    1,
    0,
    {
      uid: '501_7_9',
      name: 'Harbour Group',
      status: 'active',
      agents: [107_001, 107_002],
      details: site,
    },
    // It was connected before boards had names of their own.
    { uid: '502_7', name: null, status: 'active', agents: [107_003], details: { site: 'Lobby' } },
    { uid: '499', name: 'Former customer', status: 'deleted', agents: [107_004] },
  );
  return boards;
}
