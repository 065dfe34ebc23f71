/*
 * Checks that HaloFields keeps the type of a choice's value, although the select works with text.
 * A stored number has to show its label, and picking another has to hand back a number.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { signInAs } from '../../tests/support/sampleSession';
import { HaloFields } from './HaloFields';
import { ticketSystems } from './ticketSystems';

afterEach(cleanup);

it('shows a choice that is stored as a number, and sends the next one as it came', async () => {
  const { records } = await signInAs('owner', { sites: 1, devices: 1 });
  const choices = [
    { value: 1, label: 'Low' },
    { value: 2, label: 'High' },
  ];
  // The second field has null for its choices, so it also has to render without any.
  const options = [
    { id: 171, label: 'Impact', choices },
    { id: 172, label: 'Contract', choices: null },
  ];
  const body = { custom_field_options: options };
  // With status 200 this is no failure but the answer that the fields read.
  records.failures.push({ path: '/halopsa/setup-parameters', status: 200, body });
  const onChange = vi.fn();
  render(
    <HaloFields
      system={ticketSystems.halopsa}
      connection={{ custom_fields: { 171: 1 } }}
      onChange={onChange}
    />,
  );
  const field = await screen.findByLabelText('Impact');
  expect(field.textContent).toBe('Low');
  await userEvent.click(field);
  await userEvent.click(await screen.findByLabelText('High'));
  // The number 2, not the text '2'.
  expect(onChange).toHaveBeenCalledWith({ custom_fields: { 171: 2 } });
});
