/*
 * Checks the classic check boxes by what a person sees and presses: a partly ticked box, a text
 * that follows the state, and the error of a required box.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, expect, it, vi } from 'vitest';
import { Checkbox3 } from './Checkbox3';
import { CheckboxText, TvxCheckbox } from './TvxCheckbox';

afterEach(cleanup);

// Both values are tried because `isIndeterminate` must win over `value`: whichever way the browser
// flips the box, `ClassicTick` reports false.
it.each([true, false])(
  'a press on "some" takes it away with one change, over %s',
  async (value) => {
    const onChange = vi.fn();
    const onClick = vi.fn();
    const tick = { value, onChange, onClick };
    render(<Checkbox3 title="Devices" isIndeterminate {...tick} />);
    // Presses the text, not the box: the label around both passes the click on to the input.
    await userEvent.click(screen.getByText('Devices'));
    expect(onChange.mock.calls).toEqual([[false]]);
    expect(onClick).toHaveBeenCalledOnce();
  },
);

/**
 * Holds the state for `CheckboxText`, whose unticked text falls back to `defaultLabel`.
 */
function Monitoring() {
  const [isOn, setOn] = useState(false);
  return (
    <CheckboxText value={isOn} onChange={setOn} defaultLabel="Device" checkedLabel="Monitored" />
  );
}

it('tells its state in its text', async () => {
  render(<Monitoring />);
  await userEvent.click(screen.getByLabelText('Device'));
  await userEvent.click(screen.getByLabelText('Monitored'));
  expect(screen.getByLabelText('Device')).toBeTruthy();
});

it('says that it must be ticked as soon as its screen wants it', () => {
  const tick = { value: false, onChange() {}, fieldLabel: 'We agree', fieldRequired: true };
  const draw = (isForced: boolean) => (
    <TvxCheckbox {...tick} fieldErrorLabel="Agree to go on" forceShowError={isForced} />
  );
  const { rerender } = render(draw(false));
  expect(screen.queryByText('Agree to go on')).toBeNull();
  rerender(draw(true));
  expect(screen.getByText('Agree to go on')).toBeTruthy();
});
