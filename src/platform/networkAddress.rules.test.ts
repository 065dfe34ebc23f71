/*
 * Runs each checker over two space-separated lists, one of texts it must accept and one of texts
 * it must refuse.
 */
import { expect, it } from 'vitest';
import { isHost, isIpAddress, isPort, isSubnetMask } from './networkAddress';

it.each([
  [
    'an address',
    isIpAddress,
    '0.0.0.0 10.0.0.1 255.249.199.99',
    '010.0.0.1 256.1.1.1 1.2.3 1.2.3.4.5',
  ],
  [
    'a host',
    isHost,
    '10.0.0.1 printer nas_2 files-01.office.example 3com.test xn--a.xn--p1ai',
    'http://printer printer:80 256.1.1.1 2nd -a .test a..b a.abcdefghijklmn',
  ],
  ['a port', isPort, '1 80 65535', '0 080 65536 -1 8e1 1.5'],
  [
    'a subnet mask',
    isSubnetMask,
    '255.255.255.255 255.255.255.0 255.255.128.0 0.0.0.0',
    '255.0.255.0 255.255.255.1 255x255x255x0',
  ],
])('knows %s', (_, isRight, right, wrong) => {
  // Comparing the misjudged texts with an empty list, rather than booleans, makes a failure show
  // which texts were judged wrongly.
  expect(right.split(' ').filter((text) => !isRight(text))).toEqual([]);
  expect(wrong.split(' ').filter(isRight)).toEqual([]);
});
