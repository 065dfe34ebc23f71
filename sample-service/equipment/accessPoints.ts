/*
 * Describes an access point and a network controller as roles, with the outlets, keys, ports and
 * details that such a device has. The small functions build outlets, and the type they set decides
 * how the device is treated elsewhere: its counters follow RADIO outlets one by one, while
 * RADIO_PROPERTY only marks a controller.
 */
import type { Outlet } from './createOutlet';
import type { Role } from './roles';

/**
 * The prefix keeps Wi-Fi 1, `ssid-1`, apart from radio 1, whose id is plain `1`.
 */
const ssid = (id: number, name: string, band: string, channel: number): Outlet => ({
  id: `ssid-${id}`,
  type: 'WIFI',
  name,
  details: { band, channel },
});

/**
 * The id also ends up in the names of counters, as in `radio-0-rx_B`. Details come last, so they
 * can switch a radio off.
 */
const radio = (id: number, details: Outlet['details']): Outlet => ({
  id: String(id),
  type: 'RADIO',
  name: `Radio ${id}`,
  details: { enabled: true, ...details },
});

/**
 * Staff shares channel 36 with radio 0, and Guests channel 6 with radio 1, so a new channel
 * belongs in both places. Radio 0 has signal 34 dB above the noise and air to spare, radio 1 only
 * 6 dB and hardly any air time left.
 */
export const ACCESS_POINT: Role = {
  internal_type: 13,
  outlets: [
    ssid(1, 'Staff', '5 GHz', 36),
    radio(0, {
      channel: 36,
      channels: '36,40,44,48',
      air_time: '31%',
      air_time_busy: '23%',
      rssi_avg: -61,
      noise_floor: -95,
    }),
    ssid(2, 'Guests', '2.4 GHz', 6),
    radio(1, {
      channel: 6,
      channels: '1,6,11',
      air_time: '92%',
      air_time_busy: '86%',
      rssi_avg: -78,
      noise_floor: -84,
    }),
  ],
  keys: { DEVICE_MANAGEMENT: 'SSH' },
  ports: [22, 443],
  details: {
    reboot: {
      last_reboot_reason: 'Power cycle',
      powercycle_count: 2,
      user_count: 3,
      watchdog_count: 0,
      application_count: 1,
    },
  },
};

/**
 * Carries no details; the type alone tells which kind of equipment is managed.
 */
const controls = (id: string, type: string, name: string): Outlet => ({ id, type, name });

/**
 * The band serves as id and name. Channels are text here, since one entry may hold several or
 * 'Automatic'.
 */
const radioSettings = (id: string, channel: string, transmission_power: string): Outlet => ({
  id,
  type: 'RADIO_PROPERTY',
  name: id,
  details: { channel, transmission_power, antenna: 'Internal', max_clients: '256', max_vaps: '8' },
});

/** Manages whatever else is on the network; its own Wi-Fi is for setting it up. */
export const NETWORK_CONTROLLER: Role = {
  outlets: [
    controls('aps', 'WIFI_CONTROLLER', 'Access points'),
    controls('switches', 'SWITCH_CONTROLLER', 'Switches'),
    controls('firewalls', 'FIREWALL_CONTROLLER', 'Firewalls'),
    controls('others', 'GENERIC_CONTROLLER', 'Other devices'),
    controls('gateways', 'GATEWAY_CONTROLLER', 'Gateways'),
    radioSettings('2.4 GHz', '1, 6, 11', '17 dBm'),
    radioSettings('5 GHz', 'Automatic', '20 dBm'),
  ],
  keys: { DEVICE_MANAGEMENT: 'SSH' },
  ports: [22, 443],
  details: {
    network: {
      ip: '192.168.4.20',
      ip_type: 'Manual',
      netmask: '255.255.252.0',
      gateway: '192.168.4.1',
      dns1: '192.168.4.1',
      dns2: '9.9.9.9',
    },
    mesh: { enabled: 'Yes', max_hops: '3', max_fanout: '5', gateway_timeout: '' },
    radio_properties: { country: 'DE', environment: 'Indoor', beacon_interval: '100 ms' },
    reboot: { last_reboot_reason: 'Upgrade', user_count: 4, powercycle_count: 1 },
  },
};
