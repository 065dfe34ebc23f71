/*
 * Folds and opens a box first on its own state, then with `open` set by the owner. One mock
 * collects the reports of both halves.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { ResizableBox, useResizableBoxToggle } from './ResizableBox';

afterEach(cleanup);

function Content() {
  const { isOpen, toggleBox } = useResizableBoxToggle();
  return (
    <button type="button" onClick={toggleBox}>
      {isOpen ? 'Fold the map' : 'Show the map'}
    </button>
  );
}

it('folds by its button and from inside, unless its owner decides', async () => {
  const onToggleBox = vi.fn();
  const { rerender } = render(
    <ResizableBox onToggleBox={onToggleBox}>
      <Content />
    </ResizableBox>,
  );
  await userEvent.click(screen.getByTestId('toggle-resize-box'));
  // 50 is the default `collapsedWidth`; an open box has no limit, nor does a collapsed one given
  // null.
  expect(screen.getByTestId('resizable-box-collapsed').style.maxWidth).toBe('50px');
  await userEvent.click(screen.getByText('Show the map'));
  expect(screen.getByTestId('resizable-box-expanded').style.maxWidth).toBe('');

  rerender(
    <ResizableBox open={false} collapsedWidth={null} onToggleBox={onToggleBox}>
      {(isCollapsed) => (isCollapsed ? 'Small' : 'Large')}
    </ResizableBox>,
  );
  await userEvent.click(screen.getByTestId('toggle-resize-box'));
  expect(screen.getByTestId('resizable-box-collapsed').style.maxWidth).toBe('');
  expect(screen.getByText('Small')).toBeDefined();
  // The button folds (false), the content opens (true). Then `open` stays false, so the last click
  // asks for true again and changes nothing itself.
  expect(onToggleBox.mock.calls).toEqual([[false], [true], [true]]);
});
