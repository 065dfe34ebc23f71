import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, expect, it, vi } from 'vitest';
import { Checkbox3 } from './Checkbox3';
import { CheckboxText } from './TvxCheckbox';

afterEach(cleanup);

it.each([true, false])(
  'a press on "some" takes it away with one change, over %s',
  async (value) => {
    const onChange = vi.fn();
    render(<Checkbox3 title="Devices" isIndeterminate value={value} onChange={onChange} />);
    await userEvent.click(screen.getByLabelText('Devices'));
    expect(onChange.mock.calls).toEqual([[false]]);
  },
);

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
