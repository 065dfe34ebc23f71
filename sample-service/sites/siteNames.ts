const FIRST = [
  'Harbour',
  'Riverside',
  'Kestrel',
  'Old Mill',
  'Northgate',
  'Linden',
  'Meridian',
  'Orchard',
  'Lighthouse',
  'Station Road',
  'Alder',
  'Bellevue',
  'Cathedral Square',
  'Dockside',
  'Elm Park',
  'Fairview',
  'Granary',
  'Hillcrest',
  'Ivy House',
  'Juniper',
  'Kingfisher',
  'Lakeside',
  'Market Hall',
  'Nordlicht',
  'Oakfield',
  'Parkway',
  'Quayside',
  'Rosewood',
  'Southbank',
  'Tannery',
  'Upland',
  'Vineyard',
  'Westwood',
  'Yew Tree',
  'Amber',
  'Birchwood',
  'Copper Beech',
  'Dovecote',
  'Eastfield',
] as const;

const SECOND = [
  'Clinic',
  'Office',
  'Hotel',
  'Bakery',
  'Dental Practice',
  'School',
  'Warehouse',
  'Pharmacy',
  'Gallery',
  'Law Firm',
  'Care Home',
  'Residence',
  'Library',
  'Studio',
  'Workshop',
  'Cinema',
  'Restaurant',
  'Veterinary Centre',
  'Architects',
  'Bookshop',
  'Fitness Club',
  'Nursery',
] as const;

const LONG_NAME =
  'Regional Centre for Adult Education, Continuing Training and Community Learning, Annexe of the Former Municipal Waterworks, Second Floor, Rooms 201 to 219 with the Shared Laboratory and Print Workshop';

/** Names that people really give, and that layouts and escaping have to survive. */
const UNUSUAL = new Map([
  [14, 'Workshop <img src=x onerror=alert(1)>'],
  [17, 'Gasthaus „Zum Löwen“ Süd'],
  [23, 'みなと診療所'],
  [29, LONG_NAME],
  [34, 'Ξενοδοχείο Αιγαίο'],
  [38, 'عيادة المرفأ'],
  [42, 'Przychodnia Źródło & Syn'],
  [47, 'Café Noël — L’Été'],
  [53, '"Quotes" \\ and / slashes'],
]);

/** A name of its own for every site; once the pairs are used up, the city tells them apart. */
export function siteName(index: number, city: string): string {
  const unusual = UNUSUAL.get(index);
  if (unusual) return unusual;
  const pairs = FIRST.length * SECOND.length;
  // The two lists have no common divisor, so walking both at once meets every pair.
  const name = `${FIRST[index % FIRST.length]} ${SECOND[index % SECOND.length]}`;
  const round = Math.floor(index / pairs);
  return round === 0 ? name : `${name} ${city} ${round + 1}`;
}
