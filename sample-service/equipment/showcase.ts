import type { BaseDevice } from '../devices/devices.records';
import type { AuthenticationStatus } from './createAccessKey';

export interface NetworkInterface {
  id: number;
  hw_address: string;
  ip_addresses: string[];
  is_online: boolean;
  is_preferred: boolean;
}

type Special = Partial<Omit<BaseDevice, 'details'>> & {
  details?: object;
  main_id?: number;
  interfaces?: NetworkInterface[];
  user_model?: string;
  is_jammed?: boolean;
  customer_name?: string;
  /** Whether its passwords are known. */
  access?: AuthenticationStatus;
  /** Who the collector is there, unless it is "admin". */
  user?: string;
  /** The kind of outlet through which the controller of the network manages it. */
  managed_through?: string;
};

const FIRST_PLACE = 100;

/** Large sites have one of each from here on, whatever the application treats in its own way. */
const SHOWCASE: ((id: number) => Special)[] = [
  // Power
  () => named('Rack Power Strip', 'APC', 'AP7920B', 52, 10),
  () => named('Coffee Bar Plug', 'TP-Link', 'HS110', 52, 10),
  () => named('Fibre Modem', 'Zyxel', 'AX7501', 7),

  // Controllers and what they control
  () => named('Guest Wi-Fi Director', 'Ruckus', 'ZD1200', 5, 83),
  () => named('Ballroom Access Point', 'Ruckus', 'R550', 5, 84),
  () => named('Terrace Access Point', 'Ruckus', 'T350', 5, 82),
  () => ({
    ...named('Video Matrix', 'WyreStorm', 'NHD-CTL-PRO', 41, 73),
    details: { port_detection_failed: true, last_error: 'NO_CONTROLLED_DEVICES' },
  }),
  () => named('Stage Encoder', 'WyreStorm', 'NHD-500-TX', 41, 74),
  () => named('Foyer Decoder', 'WyreStorm', 'NHD-500-RX', 41, 75),
  () => named('Conference Matrix', 'Liberty AV', 'IPEX5000', 41, 70),
  () => named('Conference Screen', 'Liberty AV', 'IPEX5002', 41, 72),
  () => named('Room Sensors Gateway', 'Philips', 'Bridge 2.1', 51, 30),
  () => named('Lighting Processor', 'Crestron', 'CP4', 60, 31),
  () => named('Cloud Switches', 'Cisco Meraki', 'Dashboard', 8, 20),
  () => named('Security Gateway', 'Cisco Meraki', 'MX68', 6, 21),

  // Makers with a way of their own
  () => named('Bar Amplifier', 'Denon', 'AVR-X2800H', 41, 60),
  () => named('Dining Room Player', 'Sonos', 'Port', 42, 65),
  () => named('Apartment Hub', 'SmartThings', 'Hub v3', 51, 40),
  () => named('Back Door Bell', 'Ring', 'Pro 2', 56, 41),
  () => named('Penthouse Thermostat', 'Honeywell', 'T10 Pro', 55, 42),
  () => ownBox('Site Monitor', 'Box 3'),
  () => ownBox('Branch Monitor', 'Norbek N2'),

  // Merged from two addresses: the second one is a part of the first
  (id) => ({
    ...named('Dual Homed Server', 'HP', 'ProLiant ML30', 10),
    protocol: 'CLUSTER',
    interfaces: [
      {
        id,
        hw_address: '80:5E:C0:AA:9C:2B',
        ip_addresses: ['192.168.1.20'],
        is_online: true,
        is_preferred: true,
      },
      {
        id: id + 1,
        hw_address: '80:5E:C0:AA:9C:2C',
        ip_addresses: ['192.168.1.21'],
        is_online: false,
        is_preferred: false,
      },
    ],
  }),
  (id) => ({ ...named('Second Port of the Server', 'HP', 'ProLiant ML30', 10), main_id: id - 1 }),

  // Not found by the collector, but added by hand or in another network
  () => ({
    ...named('Old Fax', 'Brother', 'FAX-2840', 22),
    protocol: 'DUMMY',
    hw_address: 'DM:MY:AA:AA:AA',
  }),
  () => ({ ...named('Lift Telephone', '2N', 'Lift8', 23), protocol: 'PROXY' }),
  () => ({
    ...named('Booking Website', '', '', 10),
    hw_address: 'EX:TN:AA:AA:AA',
    ip_addresses: ['198.51.100.7'],
    details: { user_host: 'booking.harbour-clinic.example' },
  }),
  () => ({ ...named('Branch Printer', 'Brother', 'QL-820', 22), hw_address: 'CS:TM:00:00:01' }),

  // Kept off the network, off the lists, or without a name
  () => ({ ...named('Blocked Tablet', 'Apple', 'iPad', 31), is_jammed: true }),
  () => ({ ...named('Neighbour Phone', 'SAMSUNG', '', 30), details: { is_blacklisted: true } }),
  () => ({ ...named('Hidden Probe', 'Dell', '', 8), visibility: false }),
  () => ({
    hw_address: 'F4:5C:89:10:20:30',
    name: 'F4:5C:89:10:20:30',
    vendor: 'CISCO',
    user_type: 1,
  }),
  () => ({
    ...named('Till', 'Epson', 'TM-T88', 22),
    // Somebody chose an address that it has no more.
    main_ip_address: '192.168.9.99',
    user_model: 'Till 4',
    customer_name: 'Bar till',
  }),
  () => named('Library Player', 'Sonos', 'Five', 42, 65),
  () => named('Wi-Fi Controller', 'Ubiquiti', 'Cloud Key Gen2', 8, 20),

  // Sound and picture
  () => unlocked('Restaurant Receiver', 'Onkyo', 'TX-RZ50', 41, 61),
  () => unlocked('Lounge Receiver', 'Sony', 'STR-AN1000', 41, 62),
  () => unlocked('Lobby Screen', 'Sony', 'BRAVIA XR-55', 40, 63),
  () => unlocked('Suite Soundbar', 'Sony', 'HT-A7000', 42, 64),
  () => named('Terrace Decoder', 'WyreStorm', 'NHD-500-RX', 41, 75),
  () => named('Bar Decoder', 'WyreStorm', 'NHD-500-RX', 41, 75),

  // One controller for the network of the annex
  () => unlocked('Annex Controller', 'Zyxel', 'NXC2500', 8, 14),
  () => managed('WIFI_CONTROLLER', 'Annex Access Point', 'Zyxel', 'NWA210AX', 5, 80),
  () => managed('WIFI_CONTROLLER', 'Annex Yard', 'Zyxel', 'NWA55AXE', 5, 80),
  () => ({ ...managed('SWITCH_CONTROLLER', 'Annex Switch', 'Zyxel', 'GS1920', 3), user: 'reader' }),
  () => managed('FIREWALL_CONTROLLER', 'Annex Firewall', 'Zyxel', 'ATP200', 6),
  () => managed('GATEWAY_CONTROLLER', 'Annex Modem', 'Zyxel', 'VMG4005', 7),

  // Their configuration: nobody has backed it up yet; no way back by itself after a bad one
  () => ({ ...named('Workshop Router', 'Cisco', 'RV160', 2), access: 'REQUIRED' }),
  () => unlocked('Pool House Router', 'Luxul', 'XBR-4500', 2),
  () => unlocked('Pharmacy Router', 'WatchGuard Technologies, Inc.', 'T45', 2),
];

export function showcaseAt(id: number, place: number): Special {
  return SHOWCASE[place - FIRST_PLACE]?.(id) ?? {};
}

const named = (
  name: string,
  vendor: string,
  model: string,
  user_type: number,
  internal_type = 0,
): Special => ({
  name,
  names: { host: name },
  vendor,
  vendors: { discovered: vendor },
  model,
  models: { discovered: model },
  user_type,
  internal_type,
  has_custom_offline: false,
  grace_period: 30,
});

const unlocked = (...product: Parameters<typeof named>): Special => ({
  ...named(...product),
  access: 'AUTHENTICATED',
});

const managed = (managed_through: string, ...product: Parameters<typeof named>): Special => ({
  ...unlocked(...product),
  managed_through,
});

const ownBox = (name: string, model: string): Special => named(name, 'Tarvex', model, 0);
