/*
 * Checks which option the select shows while its value goes from one outside the list to a listed
 * one, and then to none.
 */
import { cleanup, render, screen } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { MobileSelect } from './MobileSelect';

afterEach(cleanup);

const groups = [{ items: [{ title: 'TV' }, { title: 'Printer' }] }];
const shown = () => {
  const { selectedOptions } = screen.getByRole<HTMLSelectElement>('combobox');
  return selectedOptions[0]?.textContent;
};

it('tells a value that is none of its options, so that each of them can still be chosen', () => {
  const { rerender } = render(
    <MobileSelect groups={groups} value={{ value: 'none', title: 'Several types' }} />,
  );
  expect(shown()).toBe('Several types');
  rerender(<MobileSelect groups={groups} value={{ title: 'Printer' }} />);
  expect(shown()).toBe('Printer');
  // The hidden option is back, now with an empty text; otherwise TV would look chosen.
  rerender(<MobileSelect groups={groups} />);
  expect(shown()).toBe('');
});
