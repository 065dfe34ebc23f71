/*
 * Pins the name shown for a device, both alone and among others. The device's own name comes
 * first, then the label of its type, then a phrase made from the vendor; the partner edition
 * tested here puts the customer's name before these.
 */
import { afterEach, expect, it } from 'vitest';
import { settings } from '@/platform/settings';
import { displayNameOf, nameAmongOthers } from './deviceNames';

const MAC = '2C:6E:85:00:00:01';
/**
 * A name that merely repeats the MAC counts as no name.
 */
const unnamed = { name: MAC, mac: MAC };
const printer = { id: 22, label: 'Printer', identifier: 'printer-fax' };
const generic = { id: 1, label: 'Generic', identifier: 'generic' };

afterEach(() => {
  // The settings are shared, so a changed edition would carry over into the next test.
  settings.APPLICATION_IDENTIFIER = 'tarvex';
});

it.each([
  ['Reception', { name: 'Reception', mac: MAC, type: printer, customer_name: 'Front desk' }, 'HP'],
  ['Printer', { ...unnamed, type: printer }, 'HP'],
  ['A Samsung device', { ...unnamed, type: generic }, 'SAMSUNG'],
  ['An ASUS device', { ...unnamed, type: generic }, 'ASUS'],
  ['An Apple device', unnamed, 'Apple'],
  ['A device', unnamed, ''],
])('shows %s', (name, device, vendor) => {
  expect(displayNameOf(device, vendor)).toBe(name);
});

it.each([
  ['10.0.0.7 · A device', { ...unnamed, ip: '10.0.0.7' }],
  [`${MAC} · A device`, unnamed],
  ['A device', { name: 'Reception', mac: MAC, ip: '10.0.0.7' }],
])('is %s among others', (name, device) => {
  // An address goes in front only where the device has no name: the IP if there is one, otherwise
  // the MAC.
  expect(nameAmongOthers({ ...device, enriched_name: 'A device' })).toBe(name);
});

it('shows the name that the customer gave, in the editions of partners', () => {
  settings.APPLICATION_IDENTIFIER = 'cobalt';
  const device = { ...unnamed, customer_name: 'Front desk' };
  expect(displayNameOf(device, 'HP')).toBe('Front desk');
  expect(nameAmongOthers({ ...device, enriched_name: 'Front desk' })).toBe('Front desk');
  expect(displayNameOf({ name: 'Reception', customer_name: '' }, 'HP')).toBe('Reception');
});
