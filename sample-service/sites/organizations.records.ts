/*
 * Describes organizations and creates the sample ones with their contacts. createOrganization also
 * serves the routes for new ones; the details and counters it returns are getters over the site
 * records, so binding a site elsewhere needs no update here. The sample set is offered as a
 * factory in records, under the same key that the Records interface is extended with.
 */
import type { World } from '../core/records';
import { ago } from '../core/time';
import { PLACES } from './places';

/** A customer of the company; sites and contacts belong to it. */
export interface Organization {
  id: number;
  name: string;
  external_reference: string | null;
  creation_time: string;
  /**
   * Compared with the employer_id of a user to decide who gets to see the organization.
   */
  licence_owner_id: number;
  contacts: Contact[];
  readonly details: { agents: number[] };
  readonly counters: { agents: number; agents_offline: number; contacts: number };
}

export interface Contact {
  id: number;
  name: string;
  email: string;
  mobile_phone: string;
  phone: string;
}

declare module '../core/records' {
  interface Records {
    /** By id. */
    organizations: Map<number, Organization>;
  }
}

const NAMES = [
  'Hanse Health Group',
  'Kestrel Hotels',
  'Alpine Retail',
  'Bright Horizon Schools',
  'Delta Logistics',
  'Ferrante Bakeries',
  'Green Lane Dental',
  'Holm & Partners',
  'Iberia Sports Clubs',
  'Meridian Law',
  'Nordic Care Homes',
  'Old Town Galleries',
  'Pellerin Architects',
  'Quay Hospitality',
  'Rhine Cinemas',
  'Silver Birch Residences',
];

/** So many that lists of them have several pages. The company has only begun to look after these. */
const PROSPECTS = PLACES.flatMap(({ city }) =>
  ['Chamber of Commerce', 'Housing Association', 'Museum Trust', 'Youth Hostels'].map(
    (kind) => `${city} ${kind}`,
  ),
);

const PEOPLE = ['Clara Engel', 'Hugo Martin', 'Ilse de Vries', 'Marco Conti', 'Nadia Petrova'];

type NewOrganization = Pick<Organization, 'id' | 'name' | 'external_reference'> &
  Partial<Organization>;

/** Its sites and counters follow from the records, whenever somebody asks. */
export function createOrganization(world: World, given: NewOrganization): Organization {
  // A function and not a list, so that every read sees the sites as they are bound at that moment.
  const sites = () =>
    [...world.records.sites.values()].filter(({ organization_id }) => organization_id === given.id);
  // The defaults stand before the spread so that given can replace them, the getters after it so
  // that it can't.
  return {
    creation_time: new Date(world.now()).toISOString(),
    licence_owner_id: world.main.ownerId,
    contacts: [],
    ...given,
    get details() {
      return { agents: sites().map(({ id }) => id) };
    },
    get counters() {
      const agents = sites();
      const offline = agents.filter(({ status }) => status.value === 'OFFLINE');
      // The contacts are looked up through this on each read, so the count stays right when the
      // list is replaced by a new one.
      return {
        agents: agents.length,
        agents_offline: offline.length,
        contacts: this.contacts.length,
      };
    },
  };
}

/** Those that sites belong to from the start. */
export const CUSTOMERS = NAMES.length;

function createOrganizations(world: World): Map<number, Organization> {
  const random = world.random('organizations');
  const names = world.main.isDemo ? NAMES : [...NAMES, ...PROSPECTS];
  const organizations = names.map((name, index) => {
    // Ids follow the order of the names, so a name put in earlier shifts all later ones. Aarhus
    // Museum Trust has index 16 + 18 * 4 + 2 = 90 and therefore the id 591, which the routes count
    // on.
    const id = 501 + index;
    // The index gives zero to three contacts, which keeps id * 10 + place free of clashes:
    // organization 504, at index 3, has the contacts 5040 to 5042.
    return createOrganization(world, {
      id,
      name,
      external_reference: index % 3 === 0 ? `ORG-${id}` : null,
      creation_time: ago(world.now(), random.between(100, 1500), 'days'),
      contacts: PEOPLE.slice(0, index % 4).map((person, place) => ({
        id: id * 10 + place,
        name: person,
        email: `${person.split(' ')[0]?.toLowerCase()}@customer${id}.test`,
        mobile_phone: `+49 170 555 ${random.between(1000, 9999)}`,
        phone: `+49 40 555 ${random.between(1000, 9999)}`,
      })),
    });
  });
  return new Map(organizations.map((organization) => [organization.id, organization]));
}

export const records = { organizations: createOrganizations };
