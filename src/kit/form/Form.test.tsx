/*
 * Renders three small forms in a DOM and works them as a user would, with typing, clicks, tab and
 * Enter. The checks cover when a field says what is wrong, when a submit gets through, and what is
 * handed to the service. Values live in `useFormValues` inside each form, so the tests see them
 * only through the inputs and the mocked callbacks. Rendered forms are removed after each test,
 * while one `user` serves all of them.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { Input } from '../Input';
import { Field } from './Field';
import { Form, type FormProps } from './Form';
import { PasswordInput } from './PasswordInput';
import { TickField } from './TickField';
import { useFormValues } from './useFormValues';

afterEach(cleanup);

const user = userEvent.setup();
/**
 * Finds an input by its label and throws unless exactly one matches. Inside the components below,
 * a local `field` hides this one.
 */
const field = (name: string) => screen.getByLabelText<HTMLInputElement>(name);
/**
 * The problems now on the screen, in document order; an empty list when there are none.
 */
const said = () =>
  screen.queryAllByText(/Required Field|complete address/).map((one) => one.textContent);
const send = () => user.click(screen.getByRole('button', { name: 'Save' }));

/**
 * The props come last on the form, so a test can replace `onSubmit` or add `isReady`.
 */
function SiteForm(props: Partial<FormProps>) {
  const { values, field } = useFormValues({ name: '', email: '', isAgreed: false });
  // Worked out at every render, so an empty address has this problem from the start; whether it is
  // shown is decided elsewhere.
  const problem = values.email.includes('@') ? undefined : 'Enter a complete address';
  return (
    <Form submitText="Save" failed="ERROR" onSubmit={async () => {}} {...props}>
      <Field label="Name" required {...field('name')}>
        {(control) => <Input {...control} />}
      </Field>
      <Field label="E-mail" required problem={problem} {...field('email')}>
        {(control) => <Input {...control} />}
      </Field>
      <TickField label="We agree" required {...field('isAgreed')} />
    </Form>
  );
}

it('says at a field what is wrong once it was left, until it is right', async () => {
  render(<SiteForm />);
  await user.type(field('E-mail'), 'anna');
  expect(said()).toEqual([]);
  await user.tab();
  expect(said()).toEqual(['Enter a complete address']);
  expect(field('E-mail').getAttribute('aria-invalid')).toBe('true');
  // Typing goes on at the end: "anna" becomes "anna@", which is enough for the check in
  // `SiteForm`.
  await user.type(field('E-mail'), '@');
  // The tab went on to the tick field, and coming back leaves that one too, so another message may
  // stand here. Only this one has to be gone.
  expect(said()).not.toContain('Enter a complete address');
});

it('is sent once everything is right; before that the first wrong field gets the focus', async () => {
  const onSubmit = vi.fn(async () => {});
  const onSaved = vi.fn();
  render(<SiteForm onSubmit={onSubmit} onSaved={onSaved} />);
  await user.type(field('Name'), 'Riverside Office');
  await send();
  expect(document.activeElement).toBe(field('E-mail'));
  // The e-mail field is empty and required as well, yet its own problem is said instead of
  // "Required Field", which here belongs to the tick field.
  expect(said()).toEqual(['Enter a complete address', 'Required Field']);
  expect(onSubmit).not.toHaveBeenCalled();

  await user.type(field('E-mail'), 'anna@alder.example');
  await user.click(field('We agree'));
  await user.type(field('E-mail'), '{Enter}');
  expect(onSubmit).toHaveBeenCalledOnce();
  expect(onSaved).toHaveBeenCalledOnce();
});

it('stays as it is when the service refuses, and says so', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // Does nothing until `onSubmit` has run and put its `reject` here; from then on the form stays
  // busy until the test calls it.
  let refuse = () => {};
  const onSubmit = vi.fn(
    () => new Promise<void>((_, reject) => (refuse = () => reject(new Error('refused')))),
  );
  const onSaved = vi.fn();
  render(<SiteForm onSubmit={onSubmit} onSaved={onSaved} />);
  await user.type(field('Name'), 'Riverside Office');
  await user.type(field('E-mail'), 'anna@alder.example');
  await user.click(field('We agree'));
  await send();
  // A second Enter while the first request is still open must not send again.
  await user.type(field('Name'), '{Enter}');
  expect(onSubmit).toHaveBeenCalledOnce();

  expect(field('Name').closest('[inert]')).toBeTruthy();
  refuse();
  // The rejection is handled asynchronously, so the alert has to be waited for.
  expect((await screen.findByRole('alert')).textContent).toContain('Something went wrong');
  expect(field('Name').closest('[inert]')).toBeNull();
  expect(field('Name').value).toBe('Riverside Office');
  expect(onSaved).not.toHaveBeenCalled();
});

it('says while typing what is wrong where it can only be sent when all is right', async () => {
  const onSubmit = vi.fn(async () => {});
  // Giving `isReady` at all makes the fields check while typing; its being false also holds back
  // every submit.
  render(<SiteForm onSubmit={onSubmit} isReady={false} />);
  expect(said()).toEqual([]);
  await user.type(field('E-mail'), 'a');
  // The untouched name and tick field are required too, but say nothing yet.
  expect(said()).toEqual(['Enter a complete address']);
  await user.keyboard('{Enter}');
  expect(onSubmit).not.toHaveBeenCalled();
});

function SiteName({ send }: { send: (changes: object) => Promise<void> }) {
  const { field, sendChanges } = useFormValues({ name: 'Mill', tags: 'north new' });
  // `split` makes a new array at each call, so the unchanged tags stay out of what is sent only if
  // they are compared by content.
  const toSent = ({ name, tags }: { name: string; tags: string }) => ({
    custom_name: name.trim(),
    tags: tags.split(' '),
  });
  return (
    <Form submitText="Save" failed="ERROR" onSubmit={() => sendChanges(toSent, send)}>
      <Field label="Name" {...field('name')}>
        {(control) => <Input {...control} />}
      </Field>
    </Form>
  );
}

it('sends only what differs from how it opened, or from what it has saved since', async () => {
  const send = vi.fn(async (_changes: object) => {});
  render(<SiteName send={send} />);
  // "Mill " is trimmed to "Mill", the same as at the start, so there is nothing to send.
  await user.type(field('Name'), ' {Enter}');
  expect(send).not.toHaveBeenCalled();
  await user.type(field('Name'), 's{Enter}');
  await user.clear(field('Name'));
  // Equal to how the form opened, but "Mill s" has been saved since, so it counts as a change.
  await user.type(field('Name'), 'Mill{Enter}');
  expect(send.mock.calls.map(([changes]) => changes)).toEqual([
    { custom_name: 'Mill s' },
    { custom_name: 'Mill' },
  ]);
});

it('says that a text is as long as it may be: browsers cut off the rest', async () => {
  render(<SiteForm />);
  await user.click(field('Name'));
  await user.paste('x'.repeat(254));
  expect(screen.queryByText(/255/)).toBeNull();
  // Only one of the two characters still fits: 254 + 1 = 255, and the note appears.
  await user.paste('yz');
  screen.getByText('255 / 255');
});

function SecretForm({ onSubmit }: { onSubmit: (secret: string) => Promise<void> }) {
  const { values, field } = useFormValues({ secret: '' });
  return (
    <Form submitText="Save" failed="ERROR" onSubmit={() => onSubmit(values.secret)}>
      <Field label="Password of the switch" {...field('secret')}>
        {(control) => <PasswordInput {...control} />}
      </Field>
    </Form>
  );
}

it('a password that a browser fills in by itself does not become the secret of a device', async () => {
  const onSubmit = vi.fn(async () => {});
  render(<SecretForm onSubmit={onSubmit} />);
  const filled = field('Password of the switch');
  // React watches `value` through a property on the element itself. Calling the setter of the
  // prototype goes round that and fires no event, so the text stands in the input while the state
  // knows nothing of it.
  Reflect.set(HTMLInputElement.prototype, 'value', 'password of the account', filled);
  await send();
  expect(onSubmit).toHaveBeenCalledWith('');
});
