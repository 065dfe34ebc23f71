/*
 * Checks how a profile file is named and by which properties a search finds a device.
 */
import { expect, it } from 'vitest';
import type { Device } from '@/domain/devices/Device';
import { profileName } from './tunnelProfile';
import { matching } from './vpnDevices';

it.each([
  ['Main Office #2', 'Main_Office_2_2024-03-03_02-05-09.ovpn'],
  ['#?*', '_2024-03-03_02-05-09.ovpn'],
])('the profile of the site "%s" is called %s', (name, file) => {
  // Months count from 0, so this is 3 March, and 14 o'clock becomes 02 on the twelve-hour clock.
  expect(profileName(name, new Date(2024, 2, 3, 14, 5, 9).getTime())).toBe(file);
});

const device = (known: object) => known as Device;
const till = device({
  name: 'bar till',
  ip_addresses: ['10.0.4.7', '192.168.7.20'],
  enriched_vendor: { name: 'Epson', partner: 'Brightwire' },
});
const phone = device({ name: 'Phone', mac: 'F4:92', customer_name: null });

// The partner of a vendor is not searched, so "brightwire" finds nothing, and a customer name of
// null doesn't match the text "null".
it.each([
  ['', []],
  ['BAR', [till]],
  ['192.168', [till]],
  ['epson', [till]],
  ['brightwire', []],
  ['f4:9', [phone]],
  ['null', []],
])('a search for "%s" finds what is known by it', (text, found) => {
  expect(matching([till, phone], text)).toEqual(found);
});
