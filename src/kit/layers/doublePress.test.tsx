/*
 * Presses buttons twice by mouse, finger and key, and checks which second presses get through once
 * ignoreSecondPresses listens. The clock of the events stands still until `pass` moves it, so two
 * presses have the same time unless a test lets some go by. Some tests change the count of
 * noteOpening between the presses, others put another control in the place of the first. The
 * listeners and what they remember outlive a test, while the page and the counters start afresh.
 */
import { act, cleanup, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { ignoreSecondPresses, noteOpening } from './doublePress';
import { keepFocusIn } from './focusedPlace';
import { Layers } from './Layers';
import { openLayers } from './openLayer';
import { tvxPopup } from './tvxPopup';

const user = userEvent.setup();
let moment = 0;
/**
 * Replaces the time stamp of all events by `moment`, so the real speed of the machine doesn't
 * matter.
 */
const pass = (time: number) => {
  moment += time;
  vi.spyOn(Event.prototype, 'timeStamp', 'get').mockReturnValue(moment);
};
let presses = 0;
let answered = 0;
let arrive = () => {};

async function ask(): Promise<void> {
  if (await tvxPopup.confirm({ title: 'Delete?', forceOpening: true })) answered++;
}
/**
 * noteOpening comes before the wait: a second press is dropped although no dialog is there yet.
 */
async function askLater() {
  noteOpening();
  await new Promise<void>((resolve) => {
    arrive = resolve;
  });
  void ask();
}

beforeAll(() => ignoreSecondPresses(document));
beforeEach(() => {
  presses = 0;
  answered = 0;
  // A busy machine takes longer between two presses than people do, and less between two tests.
  pass(1000);
  render(
    <>
      <button type="button" onClick={() => void ask()}>
        Delete
      </button>
      <button type="button" onClick={() => void askLater()}>
        Edit
      </button>
      <button type="button" onClick={() => presses++}>
        More
      </button>
      <Layers />
    </>,
  );
});
afterEach(() => {
  act(() => openLayers.closeAll());
  cleanup();
});

const button = (name: string) => screen.getByRole('button', { name });

/**
 * Events made by fireEvent don't count clicks, so `detail` gives the number. The click is sent
 * even if the mousedown was ignored, so it has to be stopped as well.
 */
function press(element: Element, detail: number, pointerType = 'mouse'): void {
  fireEvent.pointerDown(element, { pointerType });
  fireEvent.mouseDown(element, { detail });
  fireEvent.click(element, { detail });
}
/** Browsers count the clicks of a mouse; each tap of a finger is a first one. */
const tap = (element: Element) => press(element, 1, 'touch');

it.each([
  ['click', () => user.dblClick(button('Delete'))],
  [
    'tap',
    async () => {
      // Both taps have a `detail` of 1, so only the pointer events can tell that the second
      // belongs to the first.
      tap(button('Delete'));
      tap(button('Delete'));
    },
  ],
  [
    'Enter',
    async () => {
      button('Delete').focus();
      await user.keyboard('{Enter}{Enter}');
    },
  ],
])(
  'a second %s neither answers what the first one has opened, nor opens it again',
  async (_, press) => {
    await press();
    expect(screen.getAllByRole('dialog')).toHaveLength(1);
    expect(answered).toBe(0);
  },
);

it('a question is answered by Enter once another key was pressed', async () => {
  button('Delete').focus();
  await user.keyboard('{Shift}{Enter}');
  await screen.findByRole('dialog');
  // Shift makes passKey forget the Enter before it. Without it this Enter would come 0 ms after
  // the first, with a dialog opened in between, and be ignored.
  await user.keyboard('{Shift}{Enter}');
  await waitFor(() => expect(answered).toBe(1));
});

it('what waits for its script opens once', async () => {
  await user.dblClick(button('Edit'));
  await act(async () => arrive());
  expect(await screen.findAllByRole('dialog')).toHaveLength(1);
});

it('what opens nothing takes each press', async () => {
  // The clicks count up to 3 within 0 ms, but nothing has opened and the button is the same, so
  // they all pass.
  await user.tripleClick(button('More'));
  expect(presses).toBe(3);
});

it('whoever goes on pressing gets on, though not with each press', () => {
  button('More').addEventListener('click', noteOpening);
  // The presses come at 0, 300, 600, 900 and 1200 ms. Those at 300 and 900 fall within 500 ms of
  // the last one that counted and are dropped; an ignored press doesn't renew that time, so 600
  // and 1200 count again: three in all.
  for (const detail of [1, 2, 3, 4, 5]) {
    press(button('More'), detail);
    pass(300);
  }
  expect(presses).toBe(3);
});

it('a press after a turn of the wheel is a first one, whatever the press before has opened', () => {
  button('More').addEventListener('click', noteOpening);
  press(button('More'), 1);
  // The wheel makes followPointer take the next pointerdown for a first one. That stores the
  // present number of changes, so the opening before it no longer holds the press back, even with
  // a `detail` of 2.
  fireEvent.wheel(button('More'));
  press(button('More'), 2);
  expect(presses).toBe(2);
});

/** Each row can be deleted; the same button leads from page to page, and each page draws its own. */
function Rows() {
  const [rows, setRows] = useState(['Attic', 'Bakery', 'Cellar']);
  const [page, setPage] = useState(1);
  return (
    <main>
      <ul ref={keepFocusIn}>
        {rows.map((row) => (
          <li key={row}>
            <button type="button" onClick={() => setRows(rows.filter((one) => one !== row))}>
              Delete {row}
            </button>
          </li>
        ))}
      </ul>
      <button type="button" key={page} onClick={() => setPage(page + 1)}>
        Next page
      </button>
      <p>Page {page}</p>
      <label htmlFor="all">All sites</label>
      <input id="all" type="checkbox" />
    </main>
  );
}

async function pressKeyTwice(key: string, at: () => HTMLElement) {
  at().focus();
  await user.keyboard(key);
  // The row goes with its button, and keepFocusIn moves the focus to the next row only when its
  // observer runs. A key sent before that would miss the button.
  await waitFor(() => expect(document.activeElement).toBe(at()));
  await user.keyboard(key);
}

it.each([
  [
    'click',
    (at: () => Element) => {
      press(at(), 1);
      press(at(), 2);
    },
  ],
  [
    'tap',
    (at: () => Element) => {
      tap(at());
      tap(at());
    },
  ],
  ['Enter', (at: () => HTMLElement) => pressKeyTwice('{Enter}', at)],
  ['space bar', (at: () => HTMLElement) => pressKeyTwice(' ', at)],
])('a second %s does not delete the row that has moved up', async (_, pressTwice) => {
  render(<Rows />);
  // The pattern wants something after "Delete ", which leaves out the plain Delete button that
  // beforeEach has drawn. The function looks anew for each press, so the second one meets the row
  // that is first by then.
  await pressTwice(() => screen.getAllByRole('button', { name: /^Delete ./ })[0] as HTMLElement);
  expect(screen.getAllByRole('listitem')).toHaveLength(2);
});

it('a button that each press draws anew takes each of them, and so do a label and its field', () => {
  render(<Rows />);
  for (const detail of [1, 2, 3]) press(button('Next page'), detail);
  expect(screen.getByText('Page 4')).toBeDefined();
  const field = screen.getByRole<HTMLInputElement>('checkbox');
  press(screen.getByText('All sites'), 1);
  expect(field.checked).toBe(true);
  press(field, 2);
  expect(field.checked).toBe(false);
});

it('a finger presses one thing right after the other where nothing moves', () => {
  render(<Rows />);
  const field = screen.getByRole<HTMLInputElement>('checkbox');
  tap(field);
  tap(button('Next page'));
  expect(field.checked).toBe(true);
  expect(screen.getByText('Page 2')).toBeDefined();
});

it('a finger that taps twice to close a menu presses nothing below', () => {
  // Other tests have tapped there.
  fireEvent.pointerCancel(document.body);
  fireEvent.pointerDown(document.body, { pointerType: 'touch' });
  // The touch closes it, and the browser makes no click of that.
  noteOpening();
  // Comes 0 ms after the touch, with a change noted in between, so it is the second tap of a pair.
  tap(button('More'));
  expect(presses).toBe(0);
  // 600 ms is more than the 500 of a double tap, so the next touch starts a new pair.
  pass(600);
  tap(button('More'));
  expect(presses).toBe(1);
});

it('a finger that has scrolled what was opened presses there right after', async () => {
  tap(button('Delete'));
  const dialog = await screen.findByRole('dialog');
  // This touch alone would still belong to the tap on Delete. The cancel that follows, as browsers
  // send it when scrolling starts, makes the tap on OK a first one.
  fireEvent.pointerDown(dialog, { pointerType: 'touch' });
  fireEvent.pointerCancel(dialog, { pointerType: 'touch' });
  tap(within(dialog).getByRole('button', { name: 'OK' }));
  await waitFor(() => expect(answered).toBe(1));
});
