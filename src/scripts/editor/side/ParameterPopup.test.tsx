/*
 * Plays out two people changing the same parameter. The popup is opened and edited, another change
 * is stored behind its back, and then it is saved twice. The first save has to stop and show the
 * other value, and the second has to replace it.
 */
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it } from 'vitest';
import { Layers } from '@/kit/layers/Layers';
import { openLayer } from '@/kit/layers/openLayer';
import { driverParametersApi } from '@/requests/scripts/driverRequests';
import { signInAs } from '../../../../tests/support/sampleSession';
import { changeParameter } from '../../scriptWrites';
import { ParameterPopup } from './ParameterPopup';

const SCRIPT = 1;

it('shows what a colleague has stored in the same field before it replaces that', async () => {
  await signInAs('owner');
  // Asks the API and not the screen, so the checks below concern what is really stored.
  const read = async () =>
    (await driverParametersApi.getDriverParameters(SCRIPT)).data.parameters[0];
  const parameter = await read();
  if (!parameter) throw new Error('The script has no parameters');
  render(<Layers />);
  openLayer(ParameterPopup, { driverId: SCRIPT, parameter });
  const label = await screen.findByLabelText('Name for people');
  await userEvent.clear(label);
  await userEvent.type(label, 'Mine');
  await userEvent.click(screen.getByRole('radio', { name: 'Number' }));

  // Touches type and value but not the label, so just one of the two edited fields is in conflict.
  const theirs = { value_type: 'STRING', value: 'theirs' } as const;
  await changeParameter(SCRIPT, parameter.id, theirs);
  const save = () => userEvent.click(screen.getByRole('button', { name: 'Save' }));
  await save();
  await screen.findByText('Stored now: theirs (Text)');
  // Nothing of the first save may have got through, not even the label 'Mine', which nobody else
  // had changed.
  expect(await read()).toEqual({ ...parameter, ...theirs });

  await save();
  // The click does not wait for the write to be stored, so the check is repeated until it holds.
  await waitFor(async () =>
    expect(await read()).toMatchObject({ label: 'Mine', value_type: 'NUMBER' }),
  );
});
