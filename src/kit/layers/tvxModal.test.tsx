/*
 * Opens a modal from outside any component and closes it in two ways: by its own button and by the
 * `closeModal` that its content receives. Either way the caller must hear of it exactly once.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { Layers } from './Layers';
import { tvxModal } from './tvxModal';

afterEach(cleanup);

it.each([
  ['its own button', 'Close'],
  ['its content', 'Create connection'],
])('closes by %s and tells its caller once', async (_, button) => {
  const onClose = vi.fn();
  render(<Layers />);
  const modal = tvxModal.new({
    title: 'New connection',
    onClose,
    contentTemplate: ({ closeModal }) => (
      <button type="button" onClick={closeModal}>
        Create connection
      </button>
    ),
  });
  const pressed = await screen.findByRole('button', { name: button });
  // The id is a random whole number from 0 to 999, so it has one to three digits.
  expect(screen.getByRole('dialog').id).toMatch(/^\d{1,3}$/);
  await userEvent.click(pressed);
  // Closes a second time what the press has closed already; `onClose` must not run again.
  await modal.hide();
  expect(onClose).toHaveBeenCalledOnce();
  expect(screen.queryByRole('dialog')).toBeNull();
});
