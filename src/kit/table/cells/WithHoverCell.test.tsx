/*
 * Checks when a hover cell shows its offer and which clicks count as a press. The first two tests
 * draw it in a table, whose cells tell it about the focus; the last one draws it alone and plays
 * the mouse events one by one.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { type Port, person, ports } from '../../../../tests/support/portTable';
import type { Column } from '../column';
import { Table } from '../Table';
import { WithHoverCell } from './WithHoverCell';

const offering: Column<Port>[] = [
  {
    id: 'name',
    title: 'Port',
    cell: ({ name }) => (
      <WithHoverCell hideWhenClicked hoverButton="Edit">
        {name}
      </WithHoverCell>
    ),
  },
];

afterEach(cleanup);

it('a cell whose offer goes with the click makes it again to who comes back', async () => {
  render(<Table aria-label="Ports" columns={offering} data={ports} />);
  const cell = screen.getByText(/Port 9/);
  await person.hover(cell);
  expect(cell.textContent).toBe('Port 9Edit');
  await person.click(cell);
  expect(cell.textContent).toBe('Port 9');
  // The offer comes back only after pointer and focus have both left the cell, and pressing
  // another cell moves both.
  await person.click(screen.getByText(/Port 2/));
  await person.hover(cell);
  expect(cell.textContent).toBe('Port 9Edit');
});

it('a window that is closed under the pointer leaves no offer behind', async () => {
  render(<Table aria-label="Ports" columns={offering} data={ports} />);
  const cell = screen.getByText(/Port 9/);
  await person.hover(cell);
  expect(cell.textContent).toBe('Port 9Edit');
  // The listener for this is added when the pointer enters, so the hover has to come first.
  fireEvent(window, new Event('pagehide'));
  expect(cell.textContent).toBe('Port 9');
});

it('marking its text is no press, but a key is one whatever is marked, and so is a press on the mark', () => {
  const onClick = vi.fn();
  render(<WithHoverCell onClick={onClick}>192.168.4.11</WithHoverCell>);
  const cell = screen.getByText('192.168.4.11');
  fireEvent.mouseDown(cell);
  getSelection()?.selectAllChildren(cell);
  fireEvent.click(cell, { detail: 1 });
  expect(onClick).not.toHaveBeenCalled();
  // Without `detail` the click carries 0, as one from the keyboard does, so the marked text
  // doesn't hold it back.
  fireEvent.click(cell);
  expect(onClick).toHaveBeenCalledOnce();
  // This time the mark was there before the mouse went down.
  fireEvent.mouseDown(cell);
  fireEvent.click(cell, { detail: 1 });
  expect(onClick).toHaveBeenCalledTimes(2);
});
