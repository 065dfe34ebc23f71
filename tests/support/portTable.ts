/*
 * Sets up a small table of ports for tests, with its rows, columns and helpers that read and sort
 * it as a user would. Importing it also registers the hooks below, which give elements a size
 * before each test and clean up after it.
 */
import { cleanup, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, vi } from 'vitest';
import '@/kit/kit.texts';
import type { Column } from '@/kit/table/column';

export interface Port {
  id: number;
  name: string;
  speed: number | undefined;
  state: string;
  networks?: string[];
}

export const port = (id: number, speed: number | undefined, state: string): Port => ({
  id,
  name: `Port ${id}`,
  speed,
  state,
});
/**
 * Neither names nor numbers are in order: as plain text `Port 10` comes before `Port 2`, by number
 * after it. One speed is missing.
 */
export const ports = [port(10, 100, 'Up'), port(9, undefined, 'Down'), port(2, 1000, 'Up')];

export const columns: Column<Port>[] = [
  { id: 'name', title: 'Port', value: ({ name }) => name, filter: 'text' },
  {
    id: 'speed',
    title: 'Speed',
    // The raw number is kept apart from the text shown, where a missing speed is blank.
    value: ({ speed }) => speed,
    text: ({ speed }) => (speed ? `${speed} Mb/s` : ''),
  },
  { id: 'state', title: 'State', value: ({ state }) => state, filter: 'choice' },
];

export const person = userEvent.setup();
export const names = () =>
  screen
    .getAllByRole('gridcell')
    .map((cell) => cell.textContent ?? '')
    .filter((text) => text.startsWith('Port '));
export const sortBy = (title: string) =>
  person.click(
    within(screen.getByRole('columnheader', { name: RegExp(title) })).getByRole('button'),
  );

/** Only what is in view is drawn, and a test has no view by itself. */
beforeEach(() => {
  vi.spyOn(HTMLElement.prototype, 'clientHeight', 'get').mockReturnValue(500);
  vi.spyOn(HTMLElement.prototype, 'clientWidth', 'get').mockReturnValue(800);
});
afterEach(() => {
  cleanup();
  // Takes back the sizes, so that they do not leak into other tests.
  vi.restoreAllMocks();
});
