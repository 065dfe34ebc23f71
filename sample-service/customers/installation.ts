/** What the owner of a site has noted about the customer there. Its position is the site's own. */
export interface InstallationInfo {
  /**
   * A field without a value is null and not left out: `emptied` goes by the keys that are present,
   * so it would miss an absent one.
   */
  email: string | null;
  customer_id: string | null;
  contract_id: string | null;
  name: string | null;
  last_name: string | null;
  phone: string | null;
  mobile_phone: string | null;
  street_address: string | null;
  post_code: string | null;
  city: string | null;
  state: string | null;
  /** Its ISO code. */
  country: string | null;
  note: string | null;
}

const PEOPLE = [
  ['Ida', 'Brandt'],
  ['Marc', 'Delaunay'],
  ['Giulia', 'Ferri'],
  ['Tomasz', 'Wrona'],
  ['Aoife', 'Kearney'],
  ['Nuno', 'Tavares'],
  ['Yuki', 'Hoshino'],
] as const;

const STREETS = ['Market Street', 'Station Road', 'Harbour Lane', 'Mill Way', 'Park Avenue'];
/**
 * Picked by the remainder of 4, though there are two: remainders 2 and 3 find nothing and give
 * null, so about half the customers have no note.
 */
const NOTES = [
  'Keys at the reception. No work between 12 and 2 PM.',
  'The rack is behind the kitchen, ask for the caretaker.',
];

/**
 * Everything follows from the arguments, so the same customer looks the same each time. Customer 8
 * is Marc Delaunay (8 % 7 = 1) at 8 Mill Way (8 % 5 = 3), with post code 10008, a mobile phone and
 * the first note.
 */
export function createInstallation(
  customer: number,
  since: string,
  { city, country }: { city: string; country: string },
): InstallationInfo {
  // The second choice applies when the remainder is no index, as with a negative number.
  const [name, last_name] = PEOPLE[customer % PEOPLE.length] ?? PEOPLE[0];
  return {
    email: `contact${customer}@customer.test`,
    customer_id: `C-${customer}`,
    contract_id: `${new Date(since).getFullYear()}/${customer}`,
    name,
    last_name,
    phone: `+49 40 555 ${customer}`,
    mobile_phone: customer % 3 === 0 ? null : `+49 170 555 ${customer}`,
    street_address: `${customer % 140} ${STREETS[customer % STREETS.length]}`,
    post_code: String(10_000 + customer),
    city,
    state: null,
    country,
    note: NOTES[customer % 4] ?? null,
  };
}

/** Where nobody has noted anything yet. */
export const emptied = (info: InstallationInfo): InstallationInfo =>
  Object.fromEntries(Object.keys(info).map((name) => [name, null])) as unknown as InstallationInfo;
