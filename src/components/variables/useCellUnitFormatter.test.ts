/*
 * Renders the hook once for each row below and compares what it returns. Names that end in
 * DATETIME give a time on the clock of Rome, others a value with its unit.
 */
import { renderHook } from '@testing-library/react';
import { expect, it } from 'vitest';
import { useCellUnitFormatter } from './useCellUnitFormatter';

const AFTERNOON = '2024-03-05T13:07:00Z';

// 13:07 UTC is 14:07 in Rome in March, so all four spellings of that moment give one text.
it.each([
  ['boot DATETIME', null, AFTERNOON, '2024 Mar 05 02:07 PM (CET)'],
  ['boot DATETIME', null, '1709644020', '2024 Mar 05 02:07 PM (CET)'],
  ['boot DATETIME', null, '1709644020000', '2024 Mar 05 02:07 PM (CET)'],
  ['boot DATETIME', null, '2024-03-05 14:07', '2024 Mar 05 02:07 PM (CET)'],
  ['boot DATETIME', null, 'never', 'never'],
  ['boot DATETIME', null, '12', '12'],
  ['boot', null, AFTERNOON, AFTERNOON],
  ['memory', 'B', 2048, '2.00 KiB'],
])('the variable "%s" with the unit %s reads %s', (name, unit, value, text) => {
  const { result } = renderHook(() => useCellUnitFormatter('Europe/Rome', name, unit, value));
  expect(result.current).toBe(text);
});
