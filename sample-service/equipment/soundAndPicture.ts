/*
 * Describes audio and video devices as roles, looked up by a numeric type in soundAndPictureRoles.
 * Small builders make the outlets (zones, sound, network ports, endpoints), and the table puts
 * them together with details. The builders return new objects on each call, but the constants are
 * shared between the roles that name them.
 */
import type { Outlet } from './createOutlet';
import type { Role } from './roles';

/**
 * Spread into roles 61 to 64. The spread is shallow, so they all hold the same keys and ports
 * objects.
 */
const unlocked = { keys: { DEVICE_MANAGEMENT: 'HTTP' }, ports: [80] };

/**
 * The order matters: inputs numbers these names by place, and the zones below refer to those
 * numbers.
 */
const INPUTS = ['HDMI 1', 'HDMI 2', 'HDMI 3', 'TV', 'Bluetooth', 'Radio'];
/**
 * Ids are texts that count from 1, so inputs('HDMI 1', 'HDMI 2') gives the ids '1' and '2'.
 */
const inputs = (...names: string[]) =>
  names.map((name, index) => ({ id: String(index + 1), name }));

/**
 * The input_id has to be one of the ids made from INPUTS: '5' is Bluetooth, '1' is HDMI 1. Nothing
 * here tests it.
 */
const zone = (id: string, name: string, input_id: string): Outlet => ({
  id,
  type: 'AV_ZONE',
  name,
  power: 'ON',
  capabilities: ['TOGGLE'],
  details: { possible_inputs: inputs(...INPUTS), input_id },
});

/**
 * The id is fixed, so a role can hold only one such outlet without a duplicate id.
 */
const sound = (volume: number): Outlet => ({
  id: 'sound',
  type: 'SOUND',
  name: 'Sound',
  details: { volume, min_volume: 0, max_volume: 100, mute: false },
});

/** How a controller of audio and video is reached itself, apart from what it controls. */
const networkPort = (id: string, name: string, network: string): Outlet => ({
  id,
  type: 'NETWORK_PORT',
  name,
  capabilities: ['CONFIGURE_NETWORK'],
  details: {
    network: {
      ip_mode: 'static',
      address: `${network}.250`,
      subnet_mask: '255.255.255.0',
      gateway: `${network}.1`,
    },
  },
});

/** Each transmitter and receiver hangs on an outlet of its own. */
const endpoint = (id: number, name: string): Outlet => ({
  id: String(id),
  type: 'AV_CONTROLLER',
  name,
  capabilities: ['CYCLE', 'CONFIGURE_NETWORK'],
  details: {
    network: {
      ip_mode: 'autoip',
      address: `169.254.6.${id + 10}`,
      subnet_mask: '255.255.0.0',
      gateway: '169.254.0.1',
    },
  },
});

const CONTROLLER: Role = {
  outlets: [
    endpoint(1, 'Input 1'),
    endpoint(2, 'Output 1'),
    endpoint(3, 'Output 2'),
    endpoint(4, 'Output 3'),
    networkPort('control', 'Control port', '192.168.1'),
    networkPort('av', 'AV port', '192.168.50'),
  ],
  details: {
    firmware_version: '6.7.1',
    system_info: { cpuinfo: { idle: 91.5 }, meminfo: { used: 409, total: 1024 } },
  },
};

/**
 * Shared by roles 74 and 75.
 */
const streaming_info = {
  resolution: '3840x2160',
  frame_rate: '60 Hz',
  video_codec: 'H.264',
  audio_format: 'PCM 2.0',
  bit_rate: '28 Mbps',
};

/** By what a device is to the service. */
export const soundAndPictureRoles: Record<number, Role> = {
  // Receivers
  61: {
    ...unlocked,
    outlets: [
      zone('2', 'Zone 2', '5'),
      zone('1', 'Main Zone', '1'),
      // This one follows the main zone.
      { ...zone('3', 'Zone 3', '1'), capabilities: [] },
    ],
    details: { firmware_update: 'AVAILABLE' },
  },
  62: {
    ...unlocked,
    outlets: [zone('1', 'Main Zone', '3'), sound(38)],
    details: {
      firmware_update: 'AVAILABLE',
      system_info: { temperature: { celsius: '41' } },
    },
  },
  // A display and a soundbar
  63: {
    ...unlocked,
    outlets: [
      { id: '1', type: 'AV_ZONE', name: 'Screen', power: 'ON' },
      {
        id: 'video',
        type: 'VIDEO',
        name: 'Picture',
        details: {
          hdmi: { available: inputs('HDMI 1', 'HDMI 2', 'HDMI 3', 'HDMI 4') },
          input_id: '2',
        },
      },
      sound(22),
    ],
  },
  64: { ...unlocked, outlets: [{ id: '1', type: 'AV_ZONE', name: 'Soundbar', power: 'ON' }] },

  70: CONTROLLER,
  73: CONTROLLER,
  74: { details: { streaming_info } },
  75: { details: { streaming_info } },
};
