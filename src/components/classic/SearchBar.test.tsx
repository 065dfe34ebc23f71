/*
 * Drives the search bar through a small stateful parent and fake timers, in one long scenario:
 * unfolding, typing, clearing and the back button of a phone. The spy lives through all of it, so
 * the later lists of calls include the earlier ones.
 */
import { act, cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { rootScope } from '@/platform/rootScope';
import { SearchBar } from './SearchBar';

// The fake clock also moves along with real time, so that asynchronous waits do not hang on it.
beforeEach(() => void vi.useFakeTimers({ shouldAdvanceTime: true }));
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

/**
 * Holds the two values that the search bar leaves to its parent, and passes each reported text on
 * to the spy.
 */
function Screen({ onSearch }: { onSearch: (text: string) => void }) {
  const [isVisible, setVisible] = useState(false);
  const [searchText, setSearchText] = useState('');
  return (
    <SearchBar
      isVisible={isVisible}
      onVisibleChange={setVisible}
      searchText={searchText}
      placeHolder="Search devices"
      addBodyClass
      searchTextChanged={(text) => {
        setSearchText(text);
        onSearch(text);
      }}
    />
  );
}

it('unfolds, asks once typing pauses, and forgets the text when it folds', async () => {
  const user = userEvent.setup({ advanceTimers: (time) => vi.advanceTimersByTime(time) });
  const onSearch = vi.fn();
  const clearSelection = vi.fn();
  const stop = rootScope.$on('clearSelectedDevicesEvent', clearSelection);
  render(<Screen onSearch={onSearch} />);
  await user.click(screen.getByRole('button', { name: 'Search devices' }));
  await user.tab();
  // Tab took the focus out of the field, so this press has to bring it back. It does not reach the
  // box around the icon, which is why the selection is cleared only once.
  await user.click(screen.getByRole('button', { name: 'Search devices' }));
  expect(document.activeElement).toBe(screen.getByRole('searchbox'));
  expect(clearSelection).toHaveBeenCalledOnce();
  stop();

  await user.keyboard('cam');
  // The field waits 600 ms after the last key, so three keystrokes arrive as one text.
  act(() => vi.advanceTimersByTime(600));
  expect(onSearch.mock.calls).toEqual([['cam']]);

  await user.click(screen.getByRole('button', { name: 'Clear the search' }));
  act(() => vi.advanceTimersByTime(1000));
  expect(onSearch.mock.calls).toEqual([['cam'], ['']]);

  await user.keyboard('era');
  expect(document.body.className).toBe('tvx-search-bar-active');
  // The new text is still waiting out its pause when the field folds. It must never be reported:
  // the last call stays the empty one from the clearing.
  act(() => void document.dispatchEvent(new Event('backbutton')));
  expect(document.body.className).toBe('');
  act(() => vi.advanceTimersByTime(1000));
  expect(onSearch).toHaveBeenLastCalledWith('');
  expect(screen.queryByRole('searchbox')).toBeNull();
});
