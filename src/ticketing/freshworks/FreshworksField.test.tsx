/*
 * Types into a decimal field as a user would and checks both the text that stays visible and the
 * figure that is reported.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, expect, it } from 'vitest';
import { FreshworksField } from './FreshworksField';
import type { FieldValues } from './fieldLevels';

afterEach(cleanup);

/**
 * Holds the values as a parent would. Each change replaces them all, which is enough for a single
 * field.
 */
function Effort() {
  const [values, setValues] = useState<FieldValues>({});
  return (
    <>
      <FreshworksField
        field={{ label: 'effort', type: 'custom_decimal' }}
        values={values}
        onChange={setValues}
      />
      <output>{JSON.stringify(values)}</output>
    </>
  );
}

it.each([
  ['1.05', 1.05],
  ['26,50', 26.5],
  ['-20', -20],
])('takes the figure %s as it is typed, and gives %d', async (typed, figure) => {
  render(<Effort />);
  const field = screen.getByLabelText('Effort');
  await userEvent.type(field, typed);
  // The text must survive each key: "1.0" on the way to "1.05" may not be rewritten as "1".
  expect(field).toHaveProperty('value', typed);
  // An output element has the role status, so the reported values can be read from it.
  expect(screen.getByRole('status').textContent).toBe(`{"effort":${figure}}`);
});

it('wants a figure where one was emptied: help desks refuse a text in its place', async () => {
  render(<Effort />);
  const field = screen.getByLabelText('Effort');
  await userEvent.type(field, '2{Backspace}{Tab}');
  screen.getByText('Required Field');
});
