/*
 * Draws the classic fields and uses them as a person would, with clicks, keys and a dropped file.
 * Most fields get a mock as their handler and keep the value they were given, so the tests look at
 * the calls; a small wrapper with state stands in where typing has to come back as a new value.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { ArrowSelector } from './ArrowSelector';
import { TvxField } from './TvxField';
import { TvxFile } from './TvxFile';
import { TvxSearchInput } from './TvxSearchInput';

afterEach(cleanup);

it('keeps a stored secret until another one is typed, and never shows it', async () => {
  const user = userEvent.setup();
  const onChange = vi.fn();
  const draw = (value: string, displayPwdEye = false) => (
    <TvxField
      fieldLabel="Community"
      fieldType="password"
      fieldRequired
      obfuscatedPlaceholderValue="(stored)"
      displayPwdEye={displayPwdEye}
      value={value}
      onChange={onChange}
    />
  );
  const { rerender } = render(draw(''));
  // Looked up anew each time, because the eye swaps one input component for another and an element
  // kept from before could be detached.
  const input = () => screen.getByLabelText<HTMLInputElement>('Community');
  expect(input().placeholder).toBe('(stored)');
  await user.click(input());
  await user.tab();
  // Visiting the field must not report the placeholder as a value, nor complain that a required
  // field is empty, since a secret is stored already.
  expect(onChange).not.toHaveBeenCalled();
  expect(screen.queryByText('Required Field')).toBeNull();

  expect(screen.queryByRole('button')).toBeNull();
  expect(input().autocomplete).toBe('one-time-code');

  rerender(draw('pine', true));
  expect(input().autocomplete).toBe('one-time-code');
  const eye = screen.getByRole('button', { name: /show/ });
  // The button is pressed and released in two steps, as the password can be read only while it is
  // held.
  await user.pointer({ keys: '[MouseLeft>]', target: eye });
  expect(input().type).toBe('text');
  await user.pointer({ keys: '[/MouseLeft]', target: eye });
  expect(input().type).toBe('password');
});

it('empties a search without a press on the list behind it', async () => {
  const onChange = vi.fn();
  const onPress = vi.fn();
  render(
    // biome-ignore lint/a11y: stands for the row of a list
    <div onClick={onPress}>
      <TvxSearchInput searchContext="sites" value="nas" onChange={onChange} />
    </div>,
  );
  await userEvent.click(screen.getByRole('button', { name: 'Clear the search' }));
  // Exactly one call, with an empty text. It is waited for, as it may come after the click is
  // done.
  await vi.waitFor(() => expect(onChange.mock.calls).toEqual([['']]));
  expect(document.activeElement).toBe(screen.getByRole('searchbox'));
  expect(onPress).not.toHaveBeenCalled();
});

it('leads into a search each time that its screen wants it', async () => {
  const draw = (focusOn: boolean) => (
    <TvxSearchInput searchContext="sites" value="" onChange={() => {}} focusOn={focusOn} />
  );
  const { rerender } = render(draw(false));
  const input = screen.getByRole('searchbox');
  // The second round shows that the focus follows each change to true, not just the first. Without
  // the blur it would pass on the focus left from the round before.
  for (const _ of ['once', 'again']) {
    rerender(draw(true));
    // The focus comes after a delay of 300 ms, so it can't be expected right after the render.
    await vi.waitFor(() => expect(document.activeElement).toBe(input));
    rerender(draw(false));
    input.blur();
  }
});

// Only the limit in the direction of the step counts: 20 goes down to 15 although the upper limit
// is 12. Limits themselves can be reached, as in 5 - 5 = 0, and an emptied field, NaN, steps from
// 0 to 5.
it.each([
  [10, 'Next', { upperLimit: 12 }, []],
  [10, 'Next', {}, [[15]]],
  [3, 'Previous', { bottomLimit: 0 }, []],
  [20, 'Previous', { upperLimit: 12 }, [[15]]],
  [Number.NaN, 'Next', {}, [[5]]],
  [5, 'Previous', { bottomLimit: 0 }, [[0]]],
])('steps from %i with "%s" within %o: %j', async (value, button, limits, changes) => {
  const onChange = vi.fn();
  render(<ArrowSelector label="Retries" step={5} value={value} onChange={onChange} {...limits} />);
  await userEvent.click(screen.getByRole('button', { name: `${button} value` }));
  expect(onChange.mock.calls).toEqual(changes);
});

/**
 * Repeats the value in the label, which shows the number that reached the parent and not just the
 * text in the input.
 */
function Share() {
  const [value, setValue] = useState(7);
  return <ArrowSelector label={`Share ${value}`} step={1} value={value} onChange={setValue} />;
}

// On the way to 1.05 the text `1.0` is worth just 1. Were the input redrawn from that number, the
// zero would be lost and the result would be 1.5.
it('takes a figure as it is typed, with a zero behind its point', async () => {
  render(<Share />);
  await userEvent.clear(screen.getByRole('textbox'));
  await userEvent.type(screen.getByRole('textbox'), '1.05');
  expect(screen.getByLabelText('Share 1.05')).toBeTruthy();
});

it('takes a file that is dropped on another part of the page, and keeps the page from it elsewhere', () => {
  const onChange = vi.fn();
  const texts = { label: 'Choose', dropLabel: 'or drop', dropHereLabel: 'Here' };
  render(
    <>
      <p id="backups">Backups</p>
      <p>Elsewhere</p>
      <TvxFile {...texts} dropAreaId="backups" onChangeCallback={onChange} />
    </>,
  );
  const drop = (text: string, files: File[]) => {
    // A plain event that gets its `dataTransfer` by hand. It has to bubble to reach listeners
    // further up, and to be cancelable, or `defaultPrevented` would stay false.
    const event = new Event('drop', { bubbles: true, cancelable: true });
    screen
      .getByText(text)
      .dispatchEvent(Object.assign(event, { dataTransfer: { types: ['Files'], files } }));
    return event.defaultPrevented;
  };
  const files = ['a.cfg', 'b.cfg'].map((name) => new File(['x'], name));
  expect(drop('Elsewhere', files)).toBe(true);
  expect(onChange).not.toHaveBeenCalled();
  drop('Backups', files);
  // One call with one argument, a list that holds the first of the two files.
  expect(onChange.mock.calls).toEqual([[[files[0]]]]);
});
