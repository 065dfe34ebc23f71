/*
 * Checks the icon and the readable name of product codes, and the width of the battery gauge.
 */
import { expect, it } from 'vitest';
import { batteryWidth, simplifiedProductCode, zigbeeIcon } from './zigbeeNode';

// light_thermostat fits two parts, and thermostat stands earlier in the table. Light gets the
// generic icon because case matters, and light:c4:1 stays whole because the prefix is cut at the
// start alone.
it.each([
  ['NCZ-3011', 'sensor', 'NCZ-3011'],
  ['c4:control4_kp6', 'keypad', 'control4_kp6'],
  ['c4:C4-RE10', 'generic', 'C4-RE10'],
  ['C4-SR260', 'control', 'C4-SR260'],
  ['light_thermostat', 'therm', 'light_thermostat'],
  ['light:c4:1', 'light', 'light:c4:1'],
  ['Light', 'generic', 'Light'],
  [undefined, 'generic', ''],
])('the product code %s has the icon "%s" and reads "%s"', (code, icon, text) => {
  expect(zigbeeIcon(code)).toBe(icon);
  expect(simplifiedProductCode(code)).toBe(text);
});

// The full gauge is 15px, so 40 gives 15 * 40 / 100 = 6. 255 is first limited to 100.
it.each([
  [100, '15px'],
  [40, '6px'],
  [0, '0px'],
  [255, '15px'],
])('a battery of %i per cent fills %s', (level, width) => {
  expect(batteryWidth(level)).toBe(width);
});
