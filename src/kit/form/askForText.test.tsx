import { cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { ApiFailure } from '@/api/failure';
import { Layers } from '../layers/Layers';
import { askForText } from './askForText';

const user = userEvent.setup();
const save = () => user.click(screen.getByRole('button', { name: 'Save' }));
const answers = { title: 'Rename', label: 'Name', submitText: 'Save', failed: 'ERROR' } as const;

afterEach(cleanup);

it('takes what it has sent itself for known, though the answer was lost', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  render(<Layers />);
  let stored = 'Mill';
  let isLost = true;
  const question = askForText({
    ...answers,
    text: 'Mill',
    async onSubmit(name, compare) {
      compare(stored);
      stored = name;
      if (isLost) throw new ApiFailure('PUT', 'http://service.test/site', 504);
    },
  });
  const field = await screen.findByLabelText('Name');
  await user.type(field, ' Rood ');
  await save();
  await screen.findByRole('alert');
  expect(stored).toBe('Mill Rood');
  await user.clear(field);
  await user.type(field, 'Mill Road');
  await save();
  await waitFor(() => expect(stored).toBe('Mill Road'));

  // Going back to the first text is a change by now.
  isLost = false;
  await user.clear(field);
  await user.type(field, 'Mill');
  await save();
  await question.closed;
  expect(stored).toBe('Mill');
});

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
  stored = undefined;
  await save();
  await screen.findByText(/has been deleted/);
  expect(rename).not.toHaveBeenCalled();
  stored = 'Old mill';
  await save();
  await closed;
  expect(rename).toHaveBeenCalledExactlyOnceWith('Mill Road');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
});
