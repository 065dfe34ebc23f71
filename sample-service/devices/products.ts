/** What stands in the sample networks: a type of the catalogue, its maker and where it is found. */
export interface Product {
  type: number;
  names: readonly string[];
  vendor: string;
  /** First half of the maker's hardware addresses. */
  maker: string;
  models: readonly string[];
  rooms: readonly string[];
}

const product = (
  type: number,
  names: readonly string[],
  vendor: string,
  maker: string,
  models: readonly string[],
  rooms: readonly string[],
): Product => ({ type, names, vendor, maker, models, rooms });

const RACK = ['Server Room', 'Comms Cabinet'];
const OFFICE = ['Reception', 'Open Office', 'Back Office', 'Meeting Room 1', 'Meeting Room 2'];
const PUBLIC = ['Lobby', 'Hallway', 'Entrance', 'Car Park', 'Terrace'];

/** Where the rooms are that are not on the ground floor. */
export const ZONES: Record<string, string> = {
  'Car Park': 'Outside',
  Terrace: 'Outside',
  'Comms Cabinet': 'First Floor',
  'Open Office': 'First Floor',
  'Back Office': 'First Floor',
  'Meeting Room 1': 'First Floor',
  'Meeting Room 2': 'First Floor',
};

/** The first of these is the site's gateway; important devices are taken from here. */
const BACKBONE: readonly Product[] = [
  product(2, ['Main Gateway', 'Backup Gateway'], 'Cisco', '00:1B:54', ['ISR 1121', 'RV340'], RACK),
  product(4, ['PoE Switch'], 'Netgear', '9C:3D:CF', ['GS728TPP', 'GS724TP'], RACK),
  product(5, ['Access Point'], 'Ubiquiti Networks', '24:5A:4C', ['U6-Pro', 'U6-Lite'], PUBLIC),
  product(10, ['File Server', 'Booking Server'], 'Dell', 'D0:94:66', ['PowerEdge T150'], RACK),
  product(3, ['Core Switch', 'Floor Switch'], 'HP', '3C:D9:2B', ['1820-24G', '2530-24G'], RACK),
  product(11, ['Backup NAS'], 'Synology', '00:11:32', ['DS923+', 'RS1221+'], RACK),
  product(24, ['UPS'], 'APC', '00:C0:B7', ['Smart-UPS 1500'], RACK),
];

const EVERYDAY: readonly Product[] = [
  product(50, ['Camera'], 'Axis', 'AC:CC:8E', ['P3245-V', 'M2036-LE'], PUBLIC),
  product(22, ['Printer', 'Label Printer'], 'Brother', '30:05:5C', ['MFC-L8690', 'QL-820'], OFFICE),
  product(23, ['Desk Phone'], 'Yealink', '80:5E:C0', ['T46U', 'T31P'], OFFICE),
  product(20, ['Workstation'], 'Lenovo', '6C:4B:90', ['ThinkCentre M70q'], OFFICE),
  product(21, ['Notebook'], 'Apple', 'F0:18:98', ['MacBook Air', 'MacBook Pro'], OFFICE),
  product(
    30,
    ['Phone of the Manager', 'Duty Phone'],
    'SAMSUNG',
    '5C:CB:99',
    ['Galaxy A54'],
    OFFICE,
  ),
  product(40, ['Info Screen'], 'LG', 'A8:23:FE', ['55UR78'], PUBLIC),
  product(42, ['Speaker'], 'Sonos', '54:2A:1B', ['Era 100', 'Amp'], PUBLIC),
  product(55, ['Thermostat'], 'Honeywell', 'B8:2C:A0', ['T6 Pro'], OFFICE),
  product(53, ['Light Controller'], 'Philips', '00:17:88', ['Bridge 2.1'], RACK),
];

const productsFor = (isImportant: boolean) => (isImportant ? BACKBONE : EVERYDAY);

/** What stands at a place of a site. */
export function productAt(place: number, isImportant: boolean): Product {
  const products = productsFor(isImportant);
  return products[place % products.length] as Product;
}

/** Things of a kind are numbered; some names take turns. */
export function nameAt(place: number, isImportant: boolean): string {
  const { names } = productAt(place, isImportant);
  const round = Math.floor(place / productsFor(isImportant).length);
  const name = names[round % names.length];
  return UNUSUAL[place] ?? (round === 0 ? `${name}` : `${name} ${round + 1}`);
}

/** Names that have to stay text wherever they are shown. */
const UNUSUAL: Record<number, string> = {
  45: 'Phone <img src=x onerror=alert(1)>',
  61: 'Printer <b onmouseover=alert(1)>upstairs</b>',
};
