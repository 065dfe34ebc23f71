/** What the owner of a site has noted about the customer there. */
export interface InstallationInfo {
  email: string;
  customer_id: string;
  contract_id: string;
  name: string;
  last_name: string;
  phone: string;
  mobile_phone: string | null;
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

/**
 * The number runs through all fields: customer 9 is Giulia Ferri (9 % 7 = 2), has contact9 in the
 * email and, as 9 divides by 3, no mobile phone.
 */
export function createInstallation(customer: number, since: string): InstallationInfo {
  // Whole numbers from 0 up stay within the list; the fallback catches a negative remainder.
  const [name, last_name] = PEOPLE[customer % PEOPLE.length] ?? PEOPLE[0];
  return {
    email: `contact${customer}@customer.test`,
    customer_id: `C-${customer}`,
    contract_id: `${new Date(since).getFullYear()}/${customer}`,
    name,
    last_name,
    phone: `+49 40 555 ${customer}`,
    mobile_phone: customer % 3 === 0 ? null : `+49 170 555 ${customer}`,
  };
}
