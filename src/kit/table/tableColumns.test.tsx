/*
 * Tests what a person or the table's owner can do to columns: remove, resize, move, hide and
 * rename them. The tests draw the whole `Table` and find its parts by role and name, as assistive
 * technology does. Where the pointer is involved, they send the events themselves and stub the
 * browser functions that a drag needs.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { expect, it, vi } from 'vitest';
import {
  columns,
  names,
  type Port,
  person,
  port,
  ports,
  sortBy,
} from '../../../tests/support/portTable';
import type { Column } from './column';
import { Table } from './Table';
import type { TableHandle } from './useTableHandle';

// A filter and a sort order must go with their column, or rows would stay hidden or moved with
// nothing left on screen to explain it.
it('shows all rows as they came when the column that filters and sorts them is removed', async () => {
  render(
    <Table aria-label="Ports" columns={columns} data={ports} columnActions={['DELETE_COLUMN']} />,
  );
  await person.type(screen.getByRole('textbox', { name: 'Filter by Port' }), '1');
  await sortBy('Port');
  await person.click(screen.getByRole('button', { name: 'Edit the column Port' }));
  await person.click(screen.getByText('Remove column'));
  // `queryByRole` gives null where `getByRole` would throw, so it can show that something is
  // absent.
  expect(screen.queryByRole('columnheader', { name: /Port/ })).toBeNull();
  const states = screen.getAllByRole('gridcell', { name: /Up|Down/ });
  expect(states.map((cell) => cell.textContent)).toEqual(['Up', 'Down', 'Up']);
});

it('gives columns the widths back that somebody has chosen and stored', async () => {
  const store = vi.fn<(arranged: Column<Port>[]) => undefined>();
  const widths = () => screen.getAllByRole('columnheader').map(({ style }) => style.width);
  render(<Table aria-label="Ports" columns={columns} data={ports} onColumnsChange={store} />);
  screen.getByRole('columnheader', { name: 'Port' });
  screen.getByRole('separator', { name: 'Width of Port' }).focus();
  await person.keyboard('{ArrowLeft}{ArrowLeft}');
  const chosen = widths();
  // Without this the first table would still be on screen, and `widths` would read the titles of
  // both.
  cleanup();

  // The last call holds the columns as they are after both key presses.
  const stored = store.mock.lastCall?.[0] ?? [];
  render(<Table aria-label="Ports" columns={stored} data={ports} />);
  expect(widths()).toEqual(chosen);
});

it('drops a chosen width with the columns it was chosen for, or when its owner says so', async () => {
  const ref = createRef<TableHandle>();
  const width = () => screen.getByRole('columnheader', { name: /Port/ }).style.width;
  // The ids stay the same, but the column objects and titles are new.
  const renamed = columns.map((column) => ({ ...column, title: `${column.title}s` }));
  const widen = async () => {
    screen.getByRole('separator', { name: /Width of Port/ }).focus();
    await person.keyboard('{ArrowRight}');
  };
  const draw = (shown: Column<Port>[], autoResetResize?: boolean) => (
    <Table {...{ ref, autoResetResize }} aria-label="Ports" columns={shown} data={ports} />
  );
  const { rerender } = render(draw(columns));
  const declared = width();
  await widen();
  const chosen = width();
  // Makes sure that the key did something; otherwise the comparisons below would prove nothing.
  expect(chosen).not.toBe(declared);
  rerender(draw(renamed, false));
  expect(width()).toBe(chosen);
  // Leaving `autoResetResize` out lets the new columns drop the chosen width.
  rerender(draw(renamed));
  expect(width()).toBe(declared);
  // The width is back at the declared one, so it has to be changed again before the handle can
  // reset it.
  await widen();
  // The handle is called outside any React event, so `act` is needed to have the update drawn
  // before the next line.
  act(() => ref.current?.resetResizing());
  expect(width()).toBe(declared);
});

it('leaves out hidden columns and what is switched off for all, and shows the row it is told', () => {
  const ref = createRef<TableHandle>();
  const many = Array.from({ length: 1000 }, (_, at) => port(at, 10, 'Up'));
  const [name, speed, state] = columns as [Column<Port>, Column<Port>, Column<Port>];
  render(
    <Table
      ref={ref}
      aria-label="Ports"
      columns={[name, { ...speed, isVisible: false }, { ...state, disableResizing: true }]}
      data={many}
      disableSortBy
      disableFilters
    />,
  );
  const titles = screen.getAllByRole('columnheader');
  expect(titles.map(({ textContent }) => textContent)).toEqual(['Port', 'State']);
  expect(screen.queryAllByRole('textbox')).toEqual([]);
  expect(screen.queryAllByRole('button')).toEqual([]);
  // Speed is hidden and State can't be resized, which leaves the edge of Port.
  expect(screen.getAllByRole('separator')).toHaveLength(1);

  ref.current?.scrollTo(500, 2, { rowOptions: { align: 'start' } });
  // The scroll event is sent by hand, so the test doesn't depend on the test DOM sending one.
  fireEvent.scroll(screen.getByRole('grid'));
  expect(names()).toContain('Port 505');
  // With row 500 at the top, `rowsToDraw` starts six rows earlier, at 494. Even for a view without
  // height it reaches 505.
  expect(names()).not.toContain('Port 490');
});

const order = () => screen.getAllByRole('columnheader').map(({ textContent }) => textContent);

/**
 * The events bubble because React listens at the root of the tree, not on the title itself.
 */
const pointer = (type: string, clientX: number) =>
  new PointerEvent(type, { bubbles: true, isPrimary: true, clientX });

// Both cases make the same moves; only the last event decides whether the column is dropped or
// stays.
it.each([
  ['puts a column where it is dropped', 'pointerup', ['Speed', 'State', 'Port']],
  ['leaves it where it is when a swipe scrolls', 'pointercancel', ['Port', 'Speed', 'State']],
])('%s', (_, end, expected) => {
  render(<Table aria-label="Ports" columns={columns} data={ports} isDragEnabled />);
  const [title, , other] = screen.getAllByRole('columnheader') as HTMLElement[];
  Object.assign(title as HTMLElement, { setPointerCapture() {} });
  // Whatever the coordinates, the pointer counts as being over the third title.
  Object.assign(document, { elementsFromPoint: () => [other] });
  act(() => {
    title?.dispatchEvent(pointer('pointerdown', 0));
    title?.dispatchEvent(pointer('pointermove', 90));
    title?.dispatchEvent(pointer(end, 90));
  });
  expect(order()).toEqual(expected);
});

it('Escape ends a drag, and leaves a column as wide as it was and where it was', () => {
  const onColumnsChange = vi.fn();
  render(
    <Table
      aria-label="Ports"
      columns={columns}
      data={ports}
      isDragEnabled
      onColumnsChange={onColumnsChange}
    />,
  );
  const [title, , other] = screen.getAllByRole('columnheader') as HTMLElement[];
  const edge = screen.getByRole('separator', { name: 'Width of Port' });
  const width = () => edge.getAttribute('aria-valuenow');
  const before = width();
  Object.assign(document, { elementsFromPoint: () => [other] });
  // The edge resizes and the title moves the column; Escape has to end both kinds of drag.
  for (const handle of [edge, title as HTMLElement]) {
    Object.assign(handle, { setPointerCapture() {} });
    fireEvent(handle, pointer('pointerdown', 0));
    fireEvent(handle, pointer('pointermove', 90));
    // Shows that the drag was under way, so that the width after Escape is one that was put back.
    if (handle === edge) expect(width()).not.toBe(before);
    fireEvent.keyDown(document.body, { key: 'Escape' });
    // Moving on and letting go after Escape must not take the drag up again.
    fireEvent(handle, pointer('pointermove', 120));
    fireEvent(handle, pointer('pointerup', 120));
  }
  expect(width()).toBe(before);
  expect(order()).toEqual(['Port', 'Speed', 'State']);
  // A drag that was given up leaves nothing for the owner to store.
  expect(onColumnsChange).not.toHaveBeenCalled();
});

it('keeps a column in its place while keys change its width', async () => {
  render(<Table aria-label="Ports" columns={columns} data={ports} isDragEnabled />);
  screen.getByRole('separator', { name: 'Width of Port' }).focus();
  // The same keys mean different things by focus: on the edge they change the width, on the title
  // they move the column one place.
  await person.keyboard('{Shift>}{ArrowRight}{/Shift}');
  expect(order()).toEqual(['Port', 'Speed', 'State']);
  screen.getByRole('button', { name: 'Port' }).focus();
  await person.keyboard('{Shift>}{ArrowRight}{/Shift}');
  expect(order()).toEqual(['Speed', 'Port', 'State']);
});

it('tells that the name of a column is too long or empty instead of swallowing letters', async () => {
  render(
    <Table aria-label="Ports" columns={columns} data={ports} columnActions={['RENAME_COLUMN']} />,
  );
  await sortBy('Port');
  await person.click(screen.getByRole('button', { name: 'Edit the column Port' }));
  await person.click(screen.getByText('Rename column'));
  // "Port" has 4 letters, and 252 more make 256, one above the limit.
  await person.type(screen.getByTestId('rename-column-textfield'), 'x'.repeat(252));
  // `getByText` throws if the text is missing, so it needs no `expect` around it.
  screen.getByText('Use at most 255 characters');
  await person.clear(screen.getByTestId('rename-column-textfield'));
  // Two spaces count as an empty name.
  await person.type(screen.getByTestId('rename-column-textfield'), '  ');
  screen.getByText('Give the column a name');
});
