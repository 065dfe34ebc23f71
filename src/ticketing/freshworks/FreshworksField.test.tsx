import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, expect, it } from 'vitest';
import { FreshworksField } from './FreshworksField';
import type { FieldValues } from './fieldLevels';

afterEach(cleanup);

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

it.each(['1.05', '0.5', '20'])('takes the figure %s as it is typed', async (figure) => {
  render(<Effort />);
  await userEvent.type(screen.getByLabelText('Effort'), figure);
  expect(screen.getByRole('status').textContent).toBe(`{"effort":${figure}}`);
});
