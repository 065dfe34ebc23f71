/*
 * Opens the question for a text in a real `Layers` and answers it as a user would. `stored` plays
 * what the service holds, and the test changes it between two saves.
 */
import { cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { Layers } from '../layers/Layers';
import { askForText } from './askForText';

const user = userEvent.setup();
const save = () => user.click(screen.getByRole('button', { name: 'Save' }));
const answers = { title: 'Rename', label: 'Name', submitText: 'Save', failed: 'ERROR' } as const;

afterEach(cleanup);

it('says what a colleague has stored meanwhile, and then replaces it; an unchanged text is not sent', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  render(<Layers />);
  const rename = vi.fn(async (_name: string) => {});
  let stored: string | undefined = 'Mill';
  const ask = () => {
    const question = askForText({
      ...answers,
      text: 'Mill',
      async onSubmit(name, compare) {
        // Has to throw to stop the save, as `rename` follows directly.
        compare(stored);
        await rename(name);
      },
    });
    return question.closed;
  };

  const unchanged = ask();
  await screen.findByLabelText('Name');
  await save();
  await unchanged;
  expect(rename).not.toHaveBeenCalled();

  const closed = ask();
  await user.type(await screen.findByLabelText('Name'), ' Road');
  stored = 'Old mill';
  await save();
  await screen.findByText('Stored now: Old mill');
  // Nothing stored stands for deleted, which is told instead of saved.
  stored = undefined;
  await save();
  await screen.findByText(/has been deleted/);
  expect(rename).not.toHaveBeenCalled();
  // "Old mill" has been told before, so this save goes through and replaces it.
  stored = 'Old mill';
  await save();
  await closed;
  expect(rename).toHaveBeenCalledExactlyOnceWith('Mill Road');
  // The dialog may outlast `closed` a little.
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
});
