import { act, cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeAll, beforeEach, expect, it } from 'vitest';
import '@/kit/kit.texts';
import { ignoreSecondPresses, noteOpening } from './doublePress';
import { Layers } from './Layers';
import { openLayers } from './openLayer';
import { tvxPopup } from './tvxPopup';

const user = userEvent.setup();
let presses = 0;
let arrive = () => {};

const ask = () => tvxPopup.confirm({ title: 'Delete?', forceOpening: true });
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

it('a second press neither closes what the first one has opened, nor opens it again', async () => {
  await user.dblClick(button('Delete'));
  expect(screen.getAllByRole('dialog')).toHaveLength(1);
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
