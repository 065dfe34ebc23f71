import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { ignoreSecondPresses, noteOpening } from './doublePress';
import { Layers } from './Layers';
import { openLayers } from './openLayer';
import { tvxPopup } from './tvxPopup';

const user = userEvent.setup();
let presses = 0;
let answered = 0;
let arrive = () => {};

async function ask(): Promise<void> {
  if (await tvxPopup.confirm({ title: 'Delete?', forceOpening: true })) answered++;
}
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
  // A busy machine takes longer between two presses than people do.
  vi.spyOn(Event.prototype, 'timeStamp', 'get').mockReturnValue(1);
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

/** Browsers count the clicks of a mouse; each tap of a finger is a first one. */
function tap(element: Element): void {
  fireEvent.pointerDown(element, { pointerType: 'touch' });
  fireEvent.click(element, { detail: 1 });
}

it.each([
  ['click', () => user.dblClick(button('Delete'))],
  [
    'tap',
    async () => {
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
  await user.keyboard('{Shift}{Enter}');
  await waitFor(() => expect(answered).toBe(1));
});

it('what waits for its script opens once', async () => {
  await user.dblClick(button('Edit'));
  await act(async () => arrive());
  expect(await screen.findAllByRole('dialog')).toHaveLength(1);
});

it('what opens nothing takes each press', async () => {
  await user.tripleClick(button('More'));
  expect(presses).toBe(3);
});
