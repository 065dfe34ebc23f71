import { expect, it } from 'vitest';
import { nextActionName, procedure } from './editor/defaultCode';
import { valueText } from './editor/result/DriverValueLabel';
import { soundRun } from './editor/result/soundRun';
import { generateLabel } from './generateLabel';
import { readingsEstimate } from './templates/templateFacts';

it.each([
  [['validate', 'get_status', 'custom_1', 'custom_3'], 'custom_4'],
  [['validate', 'get_status', 'custom_2'], 'custom_3'],
  [['validate', 'custom_1'], 'custom_2'],
  [[], 'custom_1'],
])('after %j the next action is %s, so that none is hidden', (names, next) => {
  expect(nextActionName(names.map((name) => ({ name })))).toBe(next);
});

it('what people write about an action never ends its comment', () => {
  const words = { label: 'Go */ alert(1) /*', documentation: 'One\n@label two' };
  const text = procedure({ name: 'custom_1', ...words });
  expect(text.match(/\*\//g)).toHaveLength(1);
  expect(text.match(/@label/g)).toHaveLength(1);
});

it.each([
  [{ independent: "['5', '10']", table: '[2]' }, '7+'],
  [{ independent: '[5]' }, '5+'],
  [{ independent: '[many]' }, 'Unknown'],
  [null, 'Unknown'],
])('of %j it estimates %s readings', (expected_variables, estimate) => {
  expect(readingsEstimate({ expected_variables })).toBe(estimate);
});

it.each([
  [{ label: 'Free bytes', unit: 'bytes', value: '1536' }, '1.50 KiB'],
  [{ label: 'Free bytes', unit: 'B', value: '1536' }, '1536 B'],
  [{ label: 'Time left', unit: 'second', value: '90' }, '1 Minute'],
  [{ label: 'IN_RATE', unit: null, value: '7' }, '7'],
  [{ label: 'Load', unit: '%', value: 'n/a' }, 'n/a'],
  [{ unit: 'second', value: '90' }, '90 second'],
  [{ label: 'LAST_RUN DATETIME', value: 'never' }, 'never'],
])('%j reads %s', (shown, text) => {
  expect(valueText(shown)).toBe(text);
});

it.each([
  [{ name: 'warn_above', label: 'Warn above' }, 'warn_above (Warn above)'],
  [{ name: 'warn_above', label: '' }, 'warn_above'],
  [undefined, undefined],
])('%j is called %s', (item, text) => {
  expect(generateLabel(item)).toBe(text);
});

it('whatever a script shows can be drawn', () => {
  const shown = {
    outcome: 'success',
    log: [7, null, 'I: fine'],
    variables: [{ uid: 'a', label: null, value: 4 }],
    tables: [
      { label: 3, columnHeaders: [{ id: 'no', label: null }], rows: [{ no: 4, none: null }, null] },
    ],
  };
  expect(soundRun(shown as never)).toMatchObject({
    log: ['7', 'I: fine'],
    variables: [{ label: '', value: '4' }],
    tables: [{ label: '3', columnHeaders: [{ label: 'no' }], rows: [{ no: '4' }] }],
  });
});
