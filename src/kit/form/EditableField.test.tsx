/*
 * Checks when an EditableField saves, closes and gives the focus back. `draw` keeps the value at
 * "Reception" whatever is saved, so the closed field can be found by the same name each time.
 */
import { act, cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { registerServices } from '@/platform/injector';
import { EditableField } from './EditableField';

// Replaces the message banners with a service that shows nothing.
registerServices({ messageBannerListService: () => ({ pushMessage: () => {} }) as never });
afterEach(cleanup);

const user = userEvent.setup();
const shown = () => screen.getByRole('button', { name: 'Location: Reception' });
const edit = () => user.click(shown());
/**
 * Gives null when there is no editor, where `shown` would throw, so tests can ask whether it is
 * closed.
 */
const editor = () => screen.queryByRole<HTMLInputElement>('textbox', { name: 'Location' });

function draw(onSave: (text: string) => Promise<unknown>) {
  render(
    <EditableField
      label="Location"
      placeholder="Add a location"
      value="Reception"
      findProblem={(text) => (text ? undefined : 'Every device stands somewhere')}
      onSave={onSave}
      failed="ERROR"
    />,
  );
}

it('saves with Enter what is right and new, and nothing with Escape', async () => {
  const onSave = vi.fn(async () => {});
  draw(onSave);
  await edit();
  // One Backspace empties the whole field, so its text is selected when it opens. Enter then saves
  // nothing, because empty text has a problem.
  await user.keyboard('{Backspace}{Enter}');
  expect(screen.getByText('Every device stands somewhere')).toBeTruthy();
  await user.keyboard('Lobby{Escape}');
  expect(editor()).toBeNull();
  expect(document.activeElement).toBe(shown());
  await edit();
  // Unchanged text closes the editor without a call to `onSave`.
  await user.keyboard('{Enter}');
  expect(editor()).toBeNull();
  expect(onSave).not.toHaveBeenCalled();

  await edit();
  await user.keyboard('Lobby{Enter}');
  expect(onSave.mock.calls).toEqual([['Lobby']]);
  expect(document.activeElement).toBe(shown());
  expect(editor()).toBeNull();
});

it('stays open with what was typed when the service refuses', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // Gets its real function once `onSave` is called, so the test decides when the answer comes.
  let refuse = () => {};
  draw(() => new Promise((_, reject) => (refuse = () => reject(new Error('refused')))));
  await edit();
  // The part after Enter is typed while the field is read-only, so it is not taken up.
  await user.keyboard('Lobby{Enter}, 1st floor');
  refuse();
  expect(await screen.findByText(/Something went wrong/)).toBeTruthy();
  expect(editor()?.value).toBe('Lobby');
});

it('leaves what is typed next when a change that was given up is saved after all', async () => {
  let accept = () => {};
  draw(() => new Promise<void>((resolve) => (accept = resolve)));
  await edit();
  // Escape closes the editor while its save is still under way. The next one is a new editor, and
  // the late answer finds its own form gone, so it closes nothing and "Hall" stays.
  await user.keyboard('Lobby{Enter}{Escape}');
  await edit();
  await user.keyboard('Hall');
  await act(async () => accept());
  expect(editor()?.value).toBe('Hall');
});
