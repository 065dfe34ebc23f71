/*
 * Renders small components and checks what a user reads and presses, mostly by role and text.
 * Where a component has to react to new props, the same tree is drawn again with `rerender`, so
 * its state lives on between the two checks.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, expect, it, vi } from 'vitest';
import { ErrorPlaceholder } from './ErrorPlaceholder';
import { NoResultPlaceholder } from './NoResultPlaceholder';
import { ShowMore } from './ShowMore';
import { StatusFilterBar } from './StatusFilterBar';

// Takes the drawn trees off the page, or a query by role could find what an earlier test left
// there.
afterEach(cleanup);

it('says that a search found nothing only while there is a search', () => {
  // Three blanks count as no search, so nothing is drawn although `show` is set.
  const { container, rerender } = render(<NoResultPlaceholder show searchText="   " />);
  expect(container.textContent).toBe('');
  // The tags have to come out as letters; put in as markup, they would be missing from the text.
  rerender(<NoResultPlaceholder show searchText="<b>pinter</b>" />);
  expect(screen.getByRole('status').textContent).toContain('Nothing matches "<b>pinter</b>".');
});

it('offers to repeat a failed request', async () => {
  const tryAgain = vi.fn();
  render(<ErrorPlaceholder show onTryAgainClickCallback={tryAgain} />);
  await userEvent.click(screen.getByRole('button', { name: 'Try again' }));
  expect(tryAgain).toHaveBeenCalledOnce();
});

it('folds a text that is longer than allowed', async () => {
  // Ten characters just fit. The next text has eleven with its blank, so it is cut after the
  // tenth.
  const { container, rerender } = render(<ShowMore maxChar={10}>0123456789</ShowMore>);
  expect(container.textContent).toBe('0123456789');
  rerender(<ShowMore maxChar={10}>0123456 89a</ShowMore>);
  expect(container.textContent).toBe('0123456 89...Show more');
  await userEvent.click(screen.getByRole('button', { name: 'Show more' }));
  expect(container.textContent).toBe('0123456 89aShow less');
});

const devices = [{ isOnline: true }, { isOnline: true }, { isOnline: false }];

/**
 * Plays the screen around the bar: a report of another filter changes the state here, which draws
 * the bar again with new lists and functions. A repeated report sets an equal string, at which
 * React stops.
 */
function Devices({ values }: { values: string[] }) {
  const [active, setActive] = useState('');
  return (
    <>
      <StatusFilterBar
        // New lists with each drawing, as screens hand them over.
        data={[...devices]}
        filterProperties={values.map((value) => ({
          value,
          label: value,
          // Of the three devices "All" keeps three, "Online" two and "Offline" one.
          filterFn: ({ isOnline }) => value === 'All' || isOnline === (value === 'Online'),
        }))}
        onFilterClick={({ activeStatusFilter }) => setActive(`${activeStatusFilter.value} is on`)}
      />
      <output>{active}</output>
    </>
  );
}

it('reports the filter that is on: the first, the chosen, and the first again when that one goes', async () => {
  const { rerender } = render(<Devices values={['All', 'Online', 'Offline']} />);
  // An `output` element has the role "status" by itself. The text is there before any click, so
  // the bar must report its first filter unasked.
  expect(screen.getByRole('status').textContent).toBe('All is on');
  await userEvent.click(screen.getByRole('button', { name: 'Online' }));
  expect(screen.getByRole('status').textContent).toBe('Online is on');
  // The 2 is the count of online devices, which follows the label without a space.
  expect(screen.getByRole('button', { pressed: true }).textContent).toBe('Online2');
  // The chosen "Online" is no longer offered, so the bar has to go back to "All" and report it
  // without a click.
  rerender(<Devices values={['All', 'Offline']} />);
  expect(screen.getByRole('status').textContent).toBe('All is on');
});
