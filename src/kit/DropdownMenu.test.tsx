/*
 * Takes one menu through a whole round: open by pointer, act by keyboard, close by the title and
 * then by a press elsewhere. The reports gathered on the way are compared at the end, so the order
 * of the steps matters.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { DropdownMenu } from './DropdownMenu';

afterEach(cleanup);

it('opens, takes actions by keyboard, and closes once on a press outside', async () => {
  const user = userEvent.setup();
  const onVisibilityChange = vi.fn();
  const onRename = vi.fn();
  const onWake = vi.fn();
  const onRowClick = vi.fn();
  render(
    <>
      {/* biome-ignore lint/a11y: the row behind the menu */}
      <div onClick={onRowClick}>
        <DropdownMenu
          title="Actions"
          stopClickEventPropagation
          onVisibilityChange={onVisibilityChange}
          groups={[
            {
              title: 'Access point',
              items: [
                { title: 'Wake up', isDisabled: true, onClick: onWake },
                { title: 'Rename', onClick: onRename },
              ],
            },
          ]}
        />
      </div>
      <p>Elsewhere</p>
    </>,
  );
  const title = screen.getByRole('button', { name: 'Actions' });
  await user.click(title);
  expect(screen.getByTestId('Actions-dropdown-visible')).toBeTruthy();

  // Both items are pressed, but the disabled one must not run its action.
  await user.keyboard('{ArrowDown}{Enter}{ArrowDown}{Enter}');
  expect([onWake.mock.calls.length, onRename.mock.calls.length]).toEqual([0, 1]);

  await user.click(title);
  await user.click(title);
  await user.click(screen.getByText('Elsewhere'));
  expect(screen.getByTestId('Actions-dropdown-hidden')).toBeTruthy();
  // Open, closed by the title, open again, closed from outside: one report for each change, with
  // no second `false`.
  expect(onVisibilityChange.mock.calls).toEqual([[true], [false], [true], [false]]);
  expect(onRowClick).not.toHaveBeenCalled();
});
