import { cleanup, render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import '../../../tests/support/kitTexts';
import type { Column } from './column';
import { Table } from './Table';

interface Port {
  id: number;
  name: string;
  speed: number | undefined;
  state: string;
}

const port = (id: number, speed: number | undefined, state: string): Port => ({
  id,
  name: `Port ${id}`,
  speed,
  state,
});
const ports = [port(10, 100, 'Up'), port(9, undefined, 'Down'), port(2, 1000, 'Up')];

const columns: Column<Port>[] = [
  { id: 'name', title: 'Port', value: ({ name }) => name, filter: 'text' },
  {
    id: 'speed',
    title: 'Speed',
    value: ({ speed }) => speed,
    text: ({ speed }) => (speed ? `${speed} Mb/s` : ''),
  },
  { id: 'state', title: 'State', value: ({ state }) => state, filter: 'choice' },
];

const person = userEvent.setup();
const names = () =>
  screen
    .getAllByRole('gridcell')
    .map((cell) => cell.textContent ?? '')
    .filter((text) => text.startsWith('Port '));
const sortBy = (title: string) =>
  person.click(
    within(screen.getByRole('columnheader', { name: RegExp(title) })).getByRole('button'),
  );

beforeEach(() => {
  vi.spyOn(HTMLElement.prototype, 'clientHeight', 'get').mockReturnValue(500);
  vi.spyOn(HTMLElement.prototype, 'clientWidth', 'get').mockReturnValue(800);
});
afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

it('sorts upwards, downwards and no longer, with rows that have no value last', async () => {
  render(<Table aria-label="Ports" columns={columns} data={ports} />);
  await sortBy('Port');
  expect(names()).toEqual(['Port 2', 'Port 9', 'Port 10']);
  await sortBy('Speed');
  expect(names()).toEqual(['Port 10', 'Port 2', 'Port 9']);
  await sortBy('Speed');
  expect(names()).toEqual(['Port 2', 'Port 10', 'Port 9']);
  await sortBy('Speed');
  expect(names()).toEqual(['Port 10', 'Port 9', 'Port 2']);
});

it('keeps its titles and filters when the filters leave no row', async () => {
  render(<Table aria-label="Ports" columns={columns} data={ports} />);
  await person.type(screen.getByRole('textbox', { name: 'Filter by Port' }), '1');
  expect(names()).toEqual(['Port 10']);
  await person.click(screen.getByRole('button', { name: 'State: All' }));
  await person.click(screen.getByLabelText('Down'));
  screen.getByText('2 filters leave no row');
  expect(screen.getByRole('status').textContent).toBe('0 of 3 rows');
  await person.click(screen.getByRole('button', { name: 'Clear the filter Port' }));
  expect(names()).toEqual(['Port 9']);
});
