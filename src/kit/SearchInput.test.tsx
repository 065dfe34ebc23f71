/*
 * Drives the search field through typing, pasting and keys on a fake clock, and checks what it
 * reports, when, and to whom. The tests play the owner as well: they draw the field again with new
 * props to see which text wins. Most rely on the default pause of 300 milliseconds.
 */
import { act, cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { SearchInput } from './SearchInput';

// The fake clock also moves along with real time, so waits inside the libraries still end.
beforeEach(() => void vi.useFakeTimers({ shouldAdvanceTime: true }));
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

/**
 * Typing waits between keys by timers, which would stand still unless the fake clock is moved for
 * them.
 */
const user = userEvent.setup({ advanceTimers: (ms) => vi.advanceTimersByTime(ms) });
/**
 * As long as the field's default pause; `act` lets React draw the outcome before the next check.
 */
const pause = () => act(() => vi.advanceTimersByTime(300));

it('reports once typing pauses, to the latest caller, and from the shortest length on', async () => {
  const first = vi.fn();
  const latest = vi.fn();
  const { rerender } = render(
    <SearchInput placeholder="Search" minimumChars={3} onChange={first} />,
  );
  const input = screen.getByRole('searchbox', { name: 'Search' });

  // Two letters are fewer than the three asked for, so even a full pause reports nothing.
  await user.type(input, 'sw');
  pause();
  expect(first).not.toHaveBeenCalled();

  await user.type(input, 'itc');
  // Changes the handler while the pause is running: the timer began under `first` but must call
  // `latest`.
  rerender(<SearchInput placeholder="Search" minimumChars={3} onChange={latest} />);
  pause();
  expect(first).not.toHaveBeenCalled();
  expect(latest.mock.calls).toEqual([['switc']]);

  await user.click(screen.getByRole('button', { name: 'Clear the search' }));
  pause();
  // The empty text is reported although it is shorter than three letters.
  expect(latest.mock.calls).toEqual([['switc'], ['']]);
});

it('reports at once on Enter, and nothing more once it is gone', async () => {
  const onChange = vi.fn();
  const onEnterKeyPress = vi.fn();
  const { unmount } = render(<SearchInput onChange={onChange} onEnterKeyPress={onEnterKeyPress} />);
  await user.type(screen.getByRole('searchbox'), 'nas{Enter}');
  expect(onEnterKeyPress).toHaveBeenCalledWith('nas');
  // Goes away before the pause has ended, so the waiting report must be dropped.
  unmount();
  pause();
  expect(onChange).not.toHaveBeenCalled();
});

it('reports a pasted text as it looks, and leaves it alone in the field', async () => {
  const onChange = vi.fn();
  render(<SearchInput onChange={onChange} found={1} />);
  const input = screen.getByRole<HTMLInputElement>('searchbox');
  await user.click(input);
  // Holds a no-break space and a zero-width space: the report has a plain blank for the one and
  // nothing for the other.
  await user.paste('Alder\u00a0Street\u200b');
  pause();
  expect(onChange.mock.calls).toEqual([['Alder Street']]);
  expect(input.value).toBe('Alder\u00a0Street\u200b');
  expect(screen.getByRole('status').textContent).toBe('1 match');
});

it('tells screen readers how much was found, but never of the former text', async () => {
  const { rerender } = render(<SearchInput found={40} />);
  const told = () => screen.getByRole('status').textContent;
  await user.type(screen.getByRole('searchbox'), 'nas');
  // The 40 belongs to the text before "nas", which is not reported yet, so nothing is said.
  expect(told()).toBe('');
  rerender(<SearchInput found={1} />);
  pause();
  expect(told()).toBe('1 match');
  rerender(<SearchInput found={10_000} />);
  expect(told()).toBe('10,000 matches');
});

it('Escape empties it first, and only then closes what it stands in', async () => {
  const close = vi.fn();
  // Plays a surrounding dialog that closes on an Escape nobody has handled. It listens on the
  // document, so the field's own handler runs first.
  const onKeyDown = ({ key, defaultPrevented }: KeyboardEvent) =>
    key === 'Escape' && !defaultPrevented && close();
  document.addEventListener('keydown', onKeyDown);
  const onChange = vi.fn();
  render(<SearchInput onChange={onChange} />);
  await user.type(screen.getByRole('searchbox'), 'nas{Escape}');
  pause();
  expect(onChange.mock.lastCall).toEqual(['']);
  expect(close).not.toHaveBeenCalled();
  await user.keyboard('{Escape}');
  expect(close).toHaveBeenCalledOnce();
  document.removeEventListener('keydown', onKeyDown);
});

it('keeps what is typed while its last report is still on its way back', async () => {
  const { rerender } = render(<SearchInput value="" onChange={() => {}} />);
  const input = screen.getByRole<HTMLInputElement>('searchbox');
  await user.type(input, 'k');
  pause();
  await user.type(input, 'e');
  // The owner returns the reported "k" after "ke" was typed; being the field's own report, it must
  // not replace the text.
  rerender(<SearchInput value="k" onChange={() => {}} />);
  expect(input.value).toBe('ke');

  // An empty value was not reported by the field, so it counts as the owner's wish and replaces
  // the text.
  rerender(<SearchInput value="" onChange={() => {}} />);
  expect(input.value).toBe('');
});

it('does not report what its owner has replaced meanwhile', async () => {
  const onChange = vi.fn();
  const { rerender } = render(<SearchInput value="nas" onChange={onChange} />);
  await user.type(screen.getByRole('searchbox'), '-2');
  // The waiting report is for "nas-2", but the field is now empty, so the two differ and nothing
  // is sent.
  rerender(<SearchInput value="" onChange={onChange} />);
  pause();
  expect(onChange).not.toHaveBeenCalled();
});
