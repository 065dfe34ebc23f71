/*
 * Checks which address `addressesOf` puts first and that the others keep their order behind it.
 */
import { expect, it } from 'vitest';
import { addressesOf } from './deviceFacts';

/**
 * The primary address used below is the second one here, so moving it to the front makes a visible
 * difference.
 */
const ip_addresses = ['10.0.0.1', '10.0.0.2', '10.0.0.3'];

it.each([
  ['the one that people have chosen', '10.0.0.3', ['10.0.0.3', '10.0.0.1', '10.0.0.2']],
  ['its primary one where they chose none', null, ['10.0.0.2', '10.0.0.1', '10.0.0.3']],
  [
    'its primary one where it lost the chosen one',
    '10.9.9.9',
    ['10.0.0.2', '10.0.0.1', '10.0.0.3'],
  ],
])('a device is known by %s', (_, main_ip_address, addresses) => {
  const device = { main_ip_address, primary_ip_address: '10.0.0.2', ip_addresses };
  expect(addressesOf(device)).toEqual(addresses);
});
