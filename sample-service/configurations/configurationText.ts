import type { World } from '../core/records';
import { deviceAt } from '../devices/deviceIds';
import type { Device } from '../devices/devices.records';
import { HARBOUR_CLINIC } from '../sites/harbourClinic';

/** How often people have changed it: without the VLAN of the phones, with it, and with a new way out. */
export type Edition = 0 | 1 | 2;

const PORTS = 24;
const PHONE_PORT = 12;
const PORT_LABELS = ['Reception phones', 'Printer 2nd floor', 'Camera <b>yard</b>', 'Spare'];
const POE_SWITCH = 4;
/** One gateway keeps everybody out who ever knocked: a configuration of 20,000 lines. */
const UNWELCOME = 19_900;

/** What a device would show of its configuration; also what somebody must not take for markup. */
export function configurationText(world: World, device: Device, edition: Edition): string {
  const network = (device.ip_addresses?.[0] ?? '192.0.2.1').replace(/\.\d+$/, '');
  const secrets = world.random(`secrets of ${device.id}`);
  const hasPhones = edition > 0;
  return [
    `! ${device.vendor} ${device.model}`,
    `hostname ${device.names.host.replaceAll(' ', '-')}`,
    `username admin privilege 15 secret ${secrets.text(22)}`,
    `snmp-server community ${secrets.text(12)} read-only`,
    'banner login \u0003',
    '<b>Authorised staff only</b> <img src="x" onerror="alert(1)">',
    '\u0003',
    '!',
    ...vlan(10, 'Office'),
    ...vlan(30, 'Cameras'),
    ...vlan(35, 'Doors'),
    ...(hasPhones ? vlan(40, 'Phones') : []),
    ...vlan(90, 'Guests'),
    '!',
    ...Array.from({ length: PORTS }, (_, index) => port(device, index + 1, hasPhones)).flat(),
    '!',
    'interface vlan 10',
    `    ip address ${network}.2/24`,
    '    no ip dhcp',
    `ip route 0.0.0.0/0 ${network}.${edition === 2 ? 254 : 1}`,
    ...(device.id === deviceAt(HARBOUR_CLINIC, 0) ? accessList(edition) : []),
    `ntp server ${network}.1`,
    'ntp enable',
    '!',
    '',
  ].join('\n');
}

const vlan = (id: number, name: string): string[] => [`vlan ${id}`, `    name ${name}`];

const port = ({ user_type }: Device, place: number, hasPhones: boolean): string[] => [
  `interface 1/1/${place}`,
  `    description ${PORT_LABELS[place % PORT_LABELS.length]}`,
  '    no shutdown',
  ...(place === PHONE_PORT && hasPhones
    ? ['    vlan trunk native 10', '    vlan trunk allowed 10,40']
    : ['    vlan access 10']),
  ...(user_type === POE_SWITCH ? ['    power-over-ethernet priority high'] : []),
];

function accessList(edition: Edition): string[] {
  const entry = (_: unknown, index: number) =>
    `    deny ip host 198.${18 + (index % 2)}.${(index >> 9) % 256}.${(index >> 1) % 256} any`;
  // Each edition knows some more, and has forgotten others.
  return [
    'access-list unwelcome',
    ...Array.from({ length: UNWELCOME }, entry).filter((_, index) => index % 97 !== edition),
  ];
}
