/*
 * Checks which keys a volume field takes and which input counts as the current one. typeInto plays
 * the part of the field: it offers the text with one more key to takesVolume and keeps the old
 * text if that is refused.
 */
import { expect, it } from 'vitest';
import { sonySettings, takesVolume } from './sonySettings';

const typeInto = (keys: string, bounds: { from?: number; to?: number }) =>
  [...keys].reduce((text, key) => {
    const next = text + key;
    return takesVolume(next, { from: bounds.from, to: bounds.to }) ? next : text;
  }, '');

// With 0 to 100, 1 and 15 pass but 150 is too high, so 15 stays. An x gives NaN, which is not
// below any bound. Without bounds even a 7 is refused.
it.each([
  ['150', { from: 0, to: 100 }, '15'],
  ['1x2', { from: 0, to: 100 }, '12'],
  ['100', { from: 0, to: 100 }, '100'],
  ['45', { from: 10, to: 60 }, '45'],
  ['7', {}, ''],
])('of the keys %s with the bounds %o the field takes %s', (keys, bounds, text) => {
  expect(typeInto(keys, bounds)).toBe(text);
});

it('tells two inputs of the same name apart, and knows when none is chosen', () => {
  const possible_inputs = [
    { id: '1', name: 'HDMI' },
    { id: '2', name: 'HDMI' },
  ];
  const inputsWith = (input_id: string) =>
    sonySettings({
      outlet: { 1: { id: '1', type: 'AV_ZONE', details: { possible_inputs, input_id } } },
    }).av;
  // The names are equal, so toBe asks for the very object with that id.
  expect(inputsWith('2')?.current).toBe(possible_inputs[1]);
  expect(inputsWith('9')?.current).toBeUndefined();
});
