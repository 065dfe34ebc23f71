/*
 * Renders lists of check boxes with a "Select All" and checks the state on screen and the items
 * reported. Reports come only after a pause of 100 ms without changes, so the tests use a fake
 * clock and advance it before they look at a report.
 */
import { act, cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { SelectAll } from './SelectAll';
import { SelectableList } from './SelectableList';
import { SelectCheckboxItem } from './SelectCheckboxItem';
import type { ListedItem } from './selection';

// The fake clock also moves along with real time, so that code waiting on a timer does not hang.
beforeEach(() => void vi.useFakeTimers({ shouldAdvanceTime: true }));
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const user = userEvent.setup({ advanceTimers: (time) => vi.advanceTimersByTime(time) });
/**
 * Matches both "Select All" and "Deselect All", as the label changes with the state.
 */
const all = () => screen.getByRole<HTMLInputElement>('checkbox', { name: /elect All/ });
const stateOfAll = () => (all().indeterminate ? 'some' : all().checked);

/**
 * Starts with gateway and camera checked and switch not. The camera is disabled, so "Select All"
 * can't change it.
 */
function Devices({ gone, onChange }: { gone?: boolean; onChange?: (items: string[]) => void }) {
  const names = ({ id, checked }: ListedItem) => (checked ? [String(id)] : []);
  return (
    <SelectableList onChange={(items) => onChange?.(items.flatMap(names))}>
      <SelectAll />
      <SelectCheckboxItem id="gateway" aria-label="gateway" checked />
      <SelectCheckboxItem id="switch" aria-label="switch" />
      {!gone && <SelectCheckboxItem id="camera" aria-label="camera" checked disabled />}
    </SelectableList>
  );
}

it('checks all that can be checked, and shows what is left as some', async () => {
  const onChange = vi.fn();
  render(<Devices onChange={onChange} />, { reactStrictMode: true });
  expect(stateOfAll()).toBe('some');
  await user.click(all());
  expect(stateOfAll()).toBe(true);
  await user.click(screen.getByText('Deselect All'));
  // Gateway and switch are cleared but the disabled camera stays checked, which makes the state
  // mixed and brings the label back to "Select All".
  expect(stateOfAll()).toBe('some');
  expect(screen.getByText('Select All')).toBeTruthy();
  await user.click(screen.getByLabelText('switch'));
  act(() => vi.advanceTimersByTime(100));
  expect(onChange).toHaveBeenLastCalledWith(['switch', 'camera']);
});

it('follows a press on "Select All" that happens elsewhere', () => {
  const draw = (checked: boolean) => (
    <SelectableList>
      <SelectAll checked={checked} />
      <SelectCheckboxItem aria-label="switch" />
    </SelectableList>
  );
  const { rerender } = render(draw(true));
  expect(screen.getByLabelText('switch')).toHaveProperty('checked', true);
  rerender(draw(false));
  expect(screen.getByLabelText('switch')).toHaveProperty('checked', false);
});

it('reports whatever else a check box was given', () => {
  const onChange = vi.fn();
  render(
    <SelectableList onChange={onChange}>
      <SelectAll indeterminate />
      <SelectCheckboxItem id={7} title="Core switch" />
    </SelectableList>,
  );
  // No item is checked; the mixed state comes from the prop alone and would last until an item
  // changes.
  expect(stateOfAll()).toBe('some');
  act(() => vi.advanceTimersByTime(100));
  // The id is reported as the number it was given, although the check box element gets it as a
  // string.
  expect(onChange).toHaveBeenCalledExactlyOnceWith([
    { id: 7, checked: false, disabled: false, title: 'Core switch' },
  ]);
});

it('forgets an item that is gone', async () => {
  const onChange = vi.fn();
  const { rerender } = render(<Devices onChange={onChange} />);
  await user.click(screen.getByLabelText('switch'));
  await user.click(screen.getByLabelText('gateway'));
  rerender(<Devices gone onChange={onChange} />);
  act(() => vi.advanceTimersByTime(100));
  // After the clicks switch and camera are checked and gateway is not. The camera leaves before
  // the pause ends, so the report has only switch.
  expect(onChange).toHaveBeenLastCalledWith(['switch']);
  expect(stateOfAll()).toBe('some');
});

it('refuses two items of one name', () => {
  // Keeps the error that React logs for the failed render out of the test output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const item = <SelectCheckboxItem id="gateway" />;
  expect(() =>
    render(
      <SelectableList>
        {item}
        {item}
      </SelectableList>,
    ),
  ).toThrow('Duplicate ID in selectableList');
});
