/*
 * Checks how names become fit for every system.
 */
import { expect, it } from 'vitest';
import { cleanFileName } from './files';

// In the last row 118 letters of 2 bytes and the 4 of ".png" make exactly 240.
it.each([
  ['Port 1/2: "Uplink"_ports_2026_12_24.csv', 'Port 1_2_ _Uplink__ports_2026_12_24.csv'],
  ['../../etc/passwd', '_.._etc_passwd'],
  ['bill\u202Efdp.exe', 'bill_fdp.exe'],
  ['Café Zürich 東京.png', 'Café Zürich 東京.png'],
  ['Trailing. ', 'Trailing'],
  ['', 'file'],
  [`${'é'.repeat(400)}.png`, `${'é'.repeat(118)}.png`],
])('a file called %j is kept as %j', (name, expected) => {
  expect(cleanFileName(name)).toBe(expected);
});
