/*
 * Renders popups and drives them with simulated keys and clicks, checking which callbacks run, in
 * what order and how often. The Enter cases depend on where the focus is and whether the primary
 * button accepts a click. The later cases cover the ways to close, the first focus, the accessible
 * name and the fallback texts of an alert.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactNode } from 'react';
import { afterEach, describe, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { Button } from '../Button';
import { Checkbox } from '../Checkbox';
import { TextField } from '../TextField';
import { Popup } from './Popup';

const user = userEvent.setup();
afterEach(cleanup);

describe('Enter in a popup', () => {
  const onClick = vi.fn();
  // The rows share one mock, so without this the click counted in the first row would be added to
  // the second.
  afterEach(() => onClick.mockClear());

  it.each([
    ['presses the primary button', {}, undefined, 1],
    ['does so from a field', {}, 'Name', 1],
    ['leaves a text area alone', {}, 'Note', 0],
    ['leaves a focused button alone', {}, 'Cancel', 0],
    ['leaves a focused link alone', {}, 'User guide', 0],
    ['does not press a disabled button', { disabled: true }, undefined, 0],
    ['does not press a loading button', { loading: true }, undefined, 0],
  ])('%s', async (_, state, focused, clicks) => {
    render(
      <Popup.Confirm
        show
        onCloseClick={vi.fn()}
        primaryButton={
          <Button {...state} onClick={onClick}>
            Rename
          </Button>
        }
      >
        <input aria-label="Name" />
        <textarea aria-label="Note" />
        <a href="#guide">User guide</a>
      </Popup.Confirm>,
    );
    // The field and the text area are found by their label, "Cancel" and "User guide" by their
    // text. Undefined leaves the focus where the popup put it.
    if (focused) (screen.queryByLabelText(focused) ?? screen.getByText(focused)).focus();
    await user.keyboard('{Enter}');
    expect(onClick).toHaveBeenCalledTimes(clicks);
  });

  it('does nothing in an alert', async () => {
    const onCloseClick = vi.fn();
    render(<Popup.Alert show onCloseClick={onCloseClick} title="Site added" />);
    await user.keyboard('{Enter}');
    expect(onCloseClick).not.toHaveBeenCalled();
  });
});

it.each([
  ['Escape and a click beside it', false, 2],
  ['Escape alone, with blockDropdownClick', true, 1],
])('asks to be closed by %s', async (_, blockDropdownClick, times) => {
  // One list for both callbacks, so that their order is checked as well as their number.
  const asked: string[] = [];
  render(
    <Popup.Config
      show
      title="Columns"
      blockDropdownClick={blockDropdownClick}
      onEscapeKeyDown={() => asked.push('escape')}
      onCloseClick={() => asked.push('close')}
      primaryButton={<Button>Save</Button>}
    />,
  );
  await user.keyboard('{Escape}');
  expect(asked).toEqual(['escape', 'close']);
  // `show` stays true, so the popup is still there after Escape. A click on the dialog element
  // itself counts as one beside the card: it makes the second "close", or none when blocked.
  await user.click(screen.getByRole('dialog'));
  expect(asked.filter((one) => one === 'close')).toHaveLength(times);
});

it('starts with the first field of its form, and a question with itself', async () => {
  const draw = (form: ReactNode) => (
    <Popup.Confirm show title="Rename" onCloseClick={vi.fn()} primaryButton={<Button>Save</Button>}>
      {form}
    </Popup.Confirm>
  );
  const { unmount } = render(
    draw(
      <>
        <Checkbox aria-label="Tell the people on site" />
        <TextField label="Name" />
      </>,
    ),
  );
  // The checkbox comes first in the form, yet the text field gets the focus.
  expect(document.activeElement).toBe(screen.getByLabelText('Name'));
  unmount();
  render(draw(<Checkbox />));
  expect(document.activeElement).toBe(screen.getByRole('dialog'));
});

it('is named by its message when it has no title', () => {
  render(<Popup.Alert show onCloseClick={vi.fn()} message="The backup is ready" />);
  // Without a title the whole card is the name, button text included, hence a pattern instead of
  // the exact message.
  expect(screen.getByRole('alertdialog', { name: /The backup is ready/ })).toBeTruthy();
});

it('reports the usual failure when a negative alert has no text', async () => {
  const onCloseClick = vi.fn();
  render(<Popup.Alert show variant="negative" onCloseClick={onCloseClick} />);
  expect(screen.getByRole('alertdialog', { name: 'Something is not right' }).textContent).toContain(
    'Something went wrong',
  );
  await user.click(screen.getByRole('button', { name: 'Close' }));
  // Called with no arguments: the default button doesn't pass its click event on.
  expect(onCloseClick).toHaveBeenCalledExactlyOnceWith();
});
