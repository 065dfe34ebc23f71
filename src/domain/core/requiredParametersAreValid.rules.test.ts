/*
 * Checks both the verdict and the words in the console for a table of records. Where a case gives
 * no missing names, the console must have stayed silent, even if the verdict is false, as for an
 * empty record.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { requiredParametersAreValid } from './requiredParametersAreValid';

const log = vi.spyOn(console, 'error').mockReturnValue();
// The cases share one spy, and each compares its whole list of calls.
afterEach(() => log.mockClear());

test.each<[string, Record<string, unknown>, isValid: boolean, missing?: string]>([
  ['all there', { name: 'Load', operands: [] }, true],
  ['only an optional one empty', { name: 'Load', operands: {}, unit: null }, true],
  ['no parameters', {}, false],
  ['an empty text', { unit: null, name: '', operands: [] }, false, 'unit, name'],
  ['not a number', { name: 'Load', operands: Number.NaN }, false, 'operands'],
  ['one left out', { name: 'Load' }, true],
])('%s', (_, parameters, isValid, missing) => {
  // For the empty text, unit is listed too: once a required name lacks a value, the message gives
  // all names without one.
  expect(requiredParametersAreValid(['name', 'operands'], 'createSensor', parameters)).toBe(
    isValid,
  );
  expect(log.mock.calls.flat()).toEqual(
    missing
      ? [
          `Error - All the parameters for function createSensor are required - ${missing} not defined`,
        ]
      : [],
  );
});
