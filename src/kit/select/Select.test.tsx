/*
 * Drives Select as a person would, by keyboard and pointer, and finds things by their role, label
 * or text. Most tests open the dropdown and check three results: what onChange reports, which
 * element has the focus and what the button is called. The last two fake a narrow phone, so that
 * Select takes its other branch and draws a native list. Waits follow typing in the filter, whose
 * results need not be there at once.
 */
import { cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { ModalLayer } from '../layers/ModalLayer';
import type { SelectOption } from './option';
import { Select } from './Select';

/**
 * Only Gateway has a value of its own, so choosing it reports gw, while choosing Access point
 * reports its title.
 */
const groups = [
  { title: 'Network', items: [{ title: 'Access point' }, { title: 'Gateway', value: 'gw' }] },
  { title: 'Computers', items: [{ title: '<img src=x onerror=alert(1)>' }] },
];

// Without the second step the faked phone would leak into later tests, and they would get the
// native list instead of the dropdown.
afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

it('is filtered and answered by keyboard alone', async () => {
  const user = userEvent.setup();
  const onChange = vi.fn();
  render(
    <Select
      aria-label="Type"
      groups={groups}
      defaultOption={{ title: 'All' }}
      filterPlaceholder="Search types"
      onChange={({ target }) => onChange(target.value)}
    />,
    { reactStrictMode: true },
  );
  await user.tab();
  await user.keyboard('{Enter}');
  // The text two levels above the checked radio is exactly All: the default option is chosen at
  // the start and shares that block with no other option.
  expect(
    screen.getByRole('radio', { checked: true }).parentElement?.parentElement?.textContent,
  ).toBe('All');
  expect(screen.getByText('<img src=x onerror=alert(1)>')).toBeTruthy();

  await user.keyboard('A');
  await waitFor(() => expect(screen.queryByText('Network')).toBeTruthy());
  // The first match is taken by Enter already; the arrow leads on, and letters back to the search.
  await user.keyboard('{ArrowDown}');
  // All four titles contain an "a", so the default option All is still the first match, and the
  // arrow moves on from it to Access point.
  expect(document.activeElement).toBe(screen.getByLabelText('Access point'));
  // The letters join the A already in the field. The search becomes "ateway", in lower case, and
  // only Gateway contains that.
  await user.keyboard('TEWAY');
  await waitFor(() => expect(screen.getAllByRole('radio')).toHaveLength(1));
  expect(screen.queryByText('Computers')).toBeNull();

  await user.keyboard('{Enter}');
  expect(onChange.mock.calls).toEqual([['gw']]);
  expect(screen.queryByRole('radio')).toBeNull();
  // The select was given no value, so it remembers the choice itself and the new title appears in
  // the button's name.
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Type: Gateway' }));
});

it('finds and marks a name whatever blanks it has', async () => {
  const user = userEvent.setup();
  const items = [{ title: 'Alder\u00a0Clinic' }, { title: 'Elm Park' }];
  render(
    <Select aria-label="Site" groups={[{ title: 'Sites', items }]} filterPlaceholder="Search" />,
  );
  await user.click(screen.getByRole('button', { name: /^Site/ }));
  await user.keyboard('r c');
  await waitFor(() => expect(screen.getAllByRole('radio')).toHaveLength(1));
  // The default normalizer would turn the no-break space into a plain one, and this text would
  // then not be found. String leaves it as it is.
  expect(screen.getByText('r\u00a0C', { normalizer: String }).tagName).toBe('B');
});

it('begins at the chosen option, and letters lead to others', async () => {
  const user = userEvent.setup();
  const onChange = vi.fn();
  render(
    <Select
      aria-label="Type"
      groups={groups}
      defaultOption={{ title: 'Gateway', value: 'gw' }}
      onChange={({ target }) => onChange(target.value)}
    />,
  );
  await user.click(screen.getByRole('button', { name: 'Type: Gateway' }));
  // The default option has the same value as Gateway, so it is listed twice: alone at the top and
  // again under Network. The focus belongs on the upper one.
  expect(document.activeElement).toBe(screen.getAllByRole('radio', { checked: true })[0]);
  await user.keyboard('acc{Enter}');
  expect(onChange.mock.calls).toEqual([['Access point']]);
});

it('gets the focus back after a choice in a popup', async () => {
  render(
    <ModalLayer show>
      <input />
      <Select aria-label="Type" groups={groups} />
    </ModalLayer>,
  );
  await userEvent.click(screen.getByRole('button', { name: /Type/ }));
  await userEvent.click(screen.getByLabelText('Gateway'));
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Type: Gateway' }));
});

it("is the phone's own list on a phone", async () => {
  // Select asks for a mobile platform and also for a window narrower than the layout breakpoint,
  // so both the media query and the width are faked.
  vi.stubGlobal('matchMedia', () => ({ matches: true }));
  vi.stubGlobal('innerWidth', 390);
  const onChange = vi.fn();
  const draw = (value?: SelectOption) => (
    <Select
      aria-label="Type"
      groups={groups}
      value={value}
      defaultOption={{ title: 'All' }}
      onChange={({ target }) => onChange(target.value)}
    />
  );
  const { rerender } = render(draw());
  const list = screen.getByRole<HTMLSelectElement>('combobox', { name: 'Type' });
  expect(list.value).toBe('All');
  await userEvent.selectOptions(list, 'Gateway');
  expect(onChange.mock.calls).toEqual([['gw']]);
  rerender(draw({ title: 'Access point' }));
  expect(list.value).toBe('Access point');
});

it('stands on no option on a phone while nothing is chosen, so that each can be chosen', () => {
  vi.stubGlobal('matchMedia', () => ({ matches: true }));
  vi.stubGlobal('innerWidth', 390);
  render(<Select groups={groups} />);
  // A native list fires no change event when the option it already stands on is picked. Standing
  // on the first option would make that one impossible to choose.
  expect(screen.getByRole<HTMLSelectElement>('combobox').value).toBe('');
});
