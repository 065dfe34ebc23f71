/*
 * Tries the tab strip by keyboard together with its panels. `Tabs` doesn't remember which tab is
 * chosen, so a small component keeps the index and hands it to the strip and the panels.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, expect, it } from 'vitest';
import { Tab, Tabs } from './Tabs';

afterEach(cleanup);

/**
 * The `false` takes up position 1, so "Backups" answers to index 2; "Scripts" would have 3 but is
 * given 7.
 */
function Example() {
  const [chosen, choose] = useState(0);
  return (
    <>
      <Tabs value={chosen} onChange={choose}>
        <Tab label="Devices" />
        {false}
        <Tab label="Backups" />
        <Tab label="Scripts" index={7} />
      </Tabs>
      <Tabs.Panel value={chosen} index={2}>
        3 backups
      </Tabs.Panel>
      <Tabs.Panel value={chosen} index={7}>
        No scripts
      </Tabs.Panel>
    </>
  );
}

it('leads through its tabs by the arrow keys and opens the focused one', async () => {
  const user = userEvent.setup();
  render(<Example />);
  await user.tab();
  await user.keyboard('{ArrowRight}{Enter}');
  expect(screen.getByRole('tab', { selected: true }).textContent).toBe('Backups');
  expect(screen.getByText('3 backups')).toBeTruthy();

  // From "Backups" the first arrow reaches "Devices", the second goes round to "Scripts", and the
  // space presses it.
  await user.keyboard('{ArrowLeft}{ArrowLeft} ');
  expect(screen.getByText('No scripts')).toBeTruthy();
  expect(screen.queryByText('3 backups')).toBeNull();
});
