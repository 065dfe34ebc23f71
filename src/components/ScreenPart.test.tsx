/*
 * Checks what ScreenPart shows when its script fails to load, with and without isExtra.
 */
import { render, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { ScreenPart } from './ScreenPart';

/**
 * Makes a new loader at each call: ScreenPart keeps one component per loader, so a shared one
 * would carry PartMissing into the second render.
 */
const lost = () => async () => {
  throw new TypeError('Failed to fetch');
};

it('says that it did not come, or is left out where the screen is as good without it', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  render(<ScreenPart load={lost()} />);
  await screen.findByText('This part could not be loaded');

  const { container } = render(<ScreenPart load={lost()} fallback="On its way" isExtra />);
  expect(container.textContent).toBe('On its way');
  await waitFor(() => expect(container.textContent).toBe(''));
});
