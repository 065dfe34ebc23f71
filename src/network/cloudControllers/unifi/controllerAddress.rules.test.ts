/*
 * Checks which typed addresses pass for a controller: a scheme and a port are optional, while
 * paths, malformed numbers and hosts that begin with the vendor's console are refused.
 */
import { expect, it } from 'vitest';
import { isControllerAddress } from './controllerAddress';

it.each([
  ['192.168.1.5', true],
  ['https://192.168.1.5:8443', true],
  ['192.168.1.5:65535', true],
  ['192.168.1.5:123456', false],
  ['192.168.1.256', false],
  ['192.168.01.5', false],
  ['controller', true],
  ['http://wifi.office.example:8443', true],
  ['ftp://wifi.office.example', false],
  ['wifi.office.example/manage', false],
  ['unifi.ui.com', false],
  ['https://UNIFI.ui.com:443', false],
  ['unifi.ui.com.office.example', false],
])('a controller at %s: %s', (address, isRight) => {
  expect(isControllerAddress(address)).toBe(isRight);
});
