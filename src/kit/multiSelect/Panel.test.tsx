/*
 * Checks the panel together with its groups and rows, by clicking and typing as a user would. The
 * tests cover what is reported when the panel keeps the selection, what happens when the caller
 * keeps it, and how a search hides rows and is dropped when the panel is hidden.
 */
import { act, cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { Group } from './Group';
import { CheckboxItem, RadioItem } from './OptionRow';
import { Panel, type PanelProps } from './Panel';
import type { Selection } from './panelState';

afterEach(() => {
  cleanup();
  // Runs even after a failed test, so the fake clock of the search test does not reach the next
  // one.
  vi.useRealTimers();
});

/**
 * Returns an element rather than being a component, so a rerender with other props updates the
 * same Panel and keeps its state. "Status" is not filterable and should survive each search.
 */
const draw = (props: PanelProps) => (
  <Panel {...props}>
    <Group id="type" title="Type">
      <CheckboxItem label="Switch" value={true} />
      <CheckboxItem label="Gateway" value={true} />
    </Group>
    <Group id="by" title="Sort by">
      <RadioItem name="order" label="Name" value="name" />
      <RadioItem name="order" label="Status" value="status" filterable={false} />
    </Group>
  </Panel>
);

function Caller() {
  const [selected, setSelected] = useState<Selection>({});
  return draw({ selectedItems: selected, onChange: setSelected });
}

it('reports the whole selection after each change', async () => {
  const user = userEvent.setup();
  const onChange = vi.fn();
  render(draw({ onChange }));
  // The second click on "Switch" unticks it, and the last expected selection shows that the
  // emptied group leaves no key behind.
  for (const label of ['Switch', 'Name', 'Status', 'Switch'])
    await user.click(screen.getByLabelText(label));
  expect(onChange.mock.calls.map(([selected]) => selected)).toEqual([
    { type: { Switch: true } },
    { type: { Switch: true }, by: { order: 'name' } },
    { type: { Switch: true }, by: { order: 'status' } },
    { by: { order: 'status' } },
  ]);
  // Enter takes the first match, also right after the last letter.
  await user.type(screen.getByRole('searchbox'), 'gate{Enter}');
  expect(onChange.mock.lastCall?.[0]).toMatchObject({ type: { Gateway: true } });
});

it('only asks for changes when the caller keeps the selection', async () => {
  const user = userEvent.setup();
  // No onChange is given, so the request for a change reaches nobody and the box must stay empty.
  const { rerender } = render(draw({ selectedItems: {} }));
  const option = screen.getByLabelText<HTMLInputElement>('Gateway');
  await user.click(option);
  expect(option.checked).toBe(false);

  // A different component at the root mounts a new panel, which is why the option is looked up
  // again instead of reusing the old element.
  rerender(<Caller />);
  await user.click(screen.getByLabelText('Gateway'));
  expect(screen.getByLabelText<HTMLInputElement>('Gateway').checked).toBe(true);
});

it('hides what the search does not match, and forgets the search with its dropdown', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  // Passes the waits between keystrokes to the fake clock; otherwise typing could hang on a timer
  // that nobody moves.
  const user = userEvent.setup({ advanceTimers: (ms) => vi.advanceTimersByTime(ms) });
  const search = async (text: string) => {
    await user.clear(screen.getByRole('searchbox'));
    if (text) await user.type(screen.getByRole('searchbox'), text);
    // Lets the pause after typing run out, with act applying the updates it causes.
    act(() => vi.advanceTimersByTime(300));
  };
  const options = () => screen.queryAllByTestId('optionRow').map((row) => row.textContent);
  const onFilter = vi.fn();
  const { rerender } = render(draw({ onFilter }));

  await search('SW');
  expect(options()).toEqual(['Switch', 'Status']);
  // The field keeps the capitals, although matching and onFilter use lower case.
  expect(screen.getByRole<HTMLInputElement>('searchbox').value).toBe('SW');
  await search('printer');
  expect(options()).toEqual(['Status']);
  expect(screen.queryByText('Type')).toBeNull();
  expect(screen.getByText('Nothing matches')).toBeTruthy();

  rerender(draw({ onFilter, isVisible: false }));
  expect(onFilter).toHaveBeenLastCalledWith('');
  expect(options()).toHaveLength(4);

  // Typed and taken back within one pause: the same search as before.
  await user.type(screen.getByRole('searchbox'), 'x{Backspace}');
  act(() => vi.advanceTimersByTime(300));
  expect(screen.queryByText('Nothing matches')).toBeNull();

  rerender(draw({ onFilter }));
  // Hidden before the pause has run out: the unfinished "gate" must neither reach onFilter nor
  // filter the rows afterwards.
  await user.type(screen.getByRole('searchbox'), 'gate');
  rerender(draw({ onFilter, isVisible: false }));
  act(() => vi.advanceTimersByTime(300));
  expect(onFilter).toHaveBeenLastCalledWith('');
  expect(options()).toHaveLength(4);
});
