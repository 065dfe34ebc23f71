import { cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { ApiFailure } from '@/api/failure';
import { Input } from '../Input';
import { Field } from './Field';
import { Form } from './Form';
import { useFormValues } from './useFormValues';

const user = userEvent.setup();
const OPENED = { name: 'Mill', note: 'Ring' };
let stored = OPENED;

function SiteForm({ answers }: { answers: number[] }) {
  const { field, sendChanges } = useFormValues(OPENED);
  async function send(changes: Partial<typeof OPENED>, compare: (now: typeof OPENED) => void) {
    compare(stored);
    const status = answers.shift() ?? 200;
    if (status !== 400) stored = { ...stored, ...changes };
    if (status !== 200) throw new ApiFailure('PUT', 'http://service.test/site', status);
  }
  return (
    <Form submitText="Save" failed="ERROR" onSubmit={() => sendChanges((same) => same, send)}>
      <Field label="Name" {...field('name')}>
        {(control) => <Input {...control} />}
      </Field>
      <Field label="Note" {...field('note')}>
        {(control) => <Input {...control} />}
      </Field>
    </Form>
  );
}

beforeEach(() => {
  stored = OPENED;
  vi.spyOn(console, 'error').mockReturnValue();
});

afterEach(cleanup);

async function save(text: string): Promise<void> {
  const field = screen.getByLabelText('Name');
  await user.clear(field);
  await user.type(field, `${text}{Enter}`);
  await waitFor(() => expect(field.closest('[inert]')).toBeNull());
}
const told = () => screen.queryAllByText(/^Stored now/).map(({ textContent }) => textContent);

it('what a colleague stores after a refusal is theirs, though it is the same text', async () => {
  render(<SiteForm answers={[400]} />);
  await save('Mill Road');
  stored = { ...stored, name: 'Mill Road' };
  await save('Old Mill');
  expect(told()).toEqual(['Stored now: Mill Road']);
  expect(stored.name).toBe('Mill Road');
});

it('an earlier value that a colleague puts back after a save is theirs', async () => {
  render(<SiteForm answers={[]} />);
  await save('Mill Road');
  stored = OPENED;
  await save('Old Mill');
  expect(told()).toEqual(['Stored now: Mill']);
  expect(stored.name).toBe('Mill');
  await save('Old Mill');
  expect(told()).toEqual([]);
  expect(stored.name).toBe('Old Mill');
});

it.each(['Old Mill', 'Mill'])(
  'what was stored without an answer is told once, and then replaced by %s',
  async (next) => {
    render(<SiteForm answers={[504]} />);
    await save('Mill Road');
    await save(next);
    expect(told()).toEqual(['Stored now: Mill Road']);
    await save(next);
    expect(stored.name).toBe(next);
  },
);
